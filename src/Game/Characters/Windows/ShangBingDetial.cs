/*
 * Shows one injured part of the sheet's current character: its name, how bad it is and what it
 * costs the bearer. Show reads all of it from the character's rates and the asset of the part. The
 * button opens HealWindow for the same part and is offered only on the player's sheet. The two
 * windows keep together: a new part shown here is passed on to an open HealWindow, and closing
 * this window closes that one.
 */
namespace Canglan.Game.Characters;

/// <summary>What an injury does to its bearer, and for the player the way to treat it.</summary>
public sealed class ShangBingDetial : WindowInstance<ShangBingDetial>
{
    readonly Picture icon = new((Sprite?)null) { Width = 168, Height = 168 };
    readonly Text shangBingName = new("", TextStyle.Title), damageMode = new("", TextStyle.Button.In(Palette.HeavyInk));
    readonly Text rateText = new("", new(44, Palette.Cinnabar, 1.3f) { IsBold = true });
    readonly Text detial = new("", TextStyle.Lead with { LineHeight = 1.8f });
    /// <summary>
    /// A field initializer can't reach its own instance, so the part is read through I, and only at
    /// the click.
    /// </summary>
    readonly PushButton healBtn = new("医治", () => HealWindow.I.Show(I.current)) { IsMain = true };

    public ShangBingDetial()
    {
        exitButton = new CloseButton();
        Add(new LeafPlace(716)
        {
            new Sheet { Width = 560, Height = 976, Padding = (44, 46) }.With(
                new Row { Gap = 26 }.With(icon, new Column { Grow = 1 }.With(shangBingName, damageMode, rateText)),
                new Rule(),
                new ScrollArea { Grow = 1 }.With(detial),
                new Rule(),
                new Row { Height = 60 }.With(healBtn),
                exitButton),
        });
    }

    /// <summary>The part shown.</summary>
    public BodyPart current { get; private set; }

    /// <summary>An injury of whoever the sheet shows.</summary>
    public void Show(BodyPart part)
    {
        current = part;
        Open();
        var rate = CharacterInfoViewUI.I.current!.shangBingRate.GetValueOrDefault(part);
        // A part may have no asset; then the kind of damage and the penalties stay empty, while
        // name and rate still show.
        var (name, injury) = ($"{part}", ShangBingManager.Instance.GetAsset(part));
        icon.Sprite = SpriteMgr.GetSprite(name);
        (shangBingName.Content, rateText.Content) = (Localization.GetStr(name), $"{rate.ToPercent()}%");
        damageMode.Content = injury == null ? "" : Localization.GetStr($"{injury.damageType}");
        detial.Content = injury == null ? "" : Penalties(injury, rate);
        healBtn.SetActive(CharacterInfoViewUI.isPlayerInfo);
        if (HealWindow.I.OpenSelf) HealWindow.I.Show(part);
    }

    protected override void WindowClose() => HealWindow.I.Close();

    /// <summary>
    /// Each loss is its full share times the rate: a share of 0.4 at a rate of 0.5 costs 0.2,
    /// written as a percentage. Shares of 0 get no line.
    /// </summary>
    static string Penalties(ShangBingAssets injury, float rate)
    {
        (float Share, string Before, string After)[] losses =
        [
            (injury.waiAtt, "外功造成的伤害减少", ","), (injury.neiAtt, "内功造成的伤害减少", ","),
            (injury.waiDef, "额外受到", "外伤,"), (injury.neiDef, "额外受到", "内伤,"),
            (injury.hpRedece, "减少", "气血上限,"), (injury.speed, "减少", "速度,"),
        ];
        // These effects depend on the part alone and don't grow with the rate. For other parts the
        // empty text is still appended, so a list of losses then ends in a line break.
        var inFights = injury.part switch
        {
            BodyPart.XinZang => $"{Loss("攻心")},在战斗时每回合受到{Loss("反噬")}伤害,",
            BodyPart.Gan => $"{Loss("气繁")},在战斗时释放技能后受到{Loss("反噬")}伤害,",
            BodyPart.Fei => $"{Loss("寸断")},在战斗时每次受击受到{Loss("额外")}伤害,",
            _ => "",
        };
        return string.Join('\n', losses.Where(loss => loss.Share > 0)
            .Select(loss => loss.Before + Loss($"{(loss.Share * rate).ToPercent()}%") + loss.After).Append(inFights));
    }

    static string Loss(string words) => $"<color={TextColor.Red}>{words}</color>";
}
