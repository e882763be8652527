/*
 * Shows the portrait, name, titles, signs, elements and main numbers of a character. Show fills in
 * everything and ends with RefreshNumbers, which can also be called alone when only health,
 * aptitude, training or money changed. The character isn't kept, so each call has to bring it.
 * Some parts depend on who it is: the martial arts button is for the player, and standing takes
 * the place of training for those who have a title in a revealed gang.
 */
namespace Canglan.Game.Characters;

/// <summary>The upper half of the sheet's left page: who this is, and how they are.</summary>
public sealed class SheetHead : Panel
{
    static readonly TextStyle number = new(23, Palette.BurntInk, 1.3f) { IsBold = true };

    readonly Picture portrait = new((Sprite?)null) { Left = 0, Top = 0, Width = 214, Height = 267 };
    readonly Text nameC = new("", TextStyle.Title) { Markup = false, MaxLines = 2 };
    readonly Text paiBie = new("", TextStyle.Button with { IsBold = true }) { MaxLines = 1 };
    readonly Sign menPai = new(color: Palette.Azurite), shijiaSign = new(color: Palette.Ochre);
    readonly PushButton wuXue = Small("武学", "武学离下一个名号还有多远", () => WuXueView.I.Open());
    readonly PushButton wuXing = Small("五行", "五行的强弱，以及它们是相生还是相克", () => WuXingWindow.I.Open());
    readonly Picture mainWuXing = new((Sprite?)null) { Right = 36, Top = 4, Width = 84, Height = 84 };
    readonly Picture second_WuXing = new((Sprite?)null) { Right = 0, Top = 62, Width = 50, Height = 50 };
    readonly Bar hpProgress = new(Palette.Cinnabar) { Grow = 1, Height = 26 };
    readonly Text hpText = new("", number), ziZhi = new("", number), money = new("", number);
    readonly Text liLian = new("", number), rank = new("", number);
    /// <summary>
    /// Kept as fields because Show switches between them; the other pairs stay as they are built.
    /// </summary>
    readonly Row training, standing;

    public SheetHead()
    {
        Height = 350;
        (training, standing) = (Pair("历练", liLian), Pair("地位", rank));
        this.With(
            portrait,
            new Column { Left = 232, Top = 0, Width = 250, Gap = 8 }.With(nameC, paiBie),
            new Row { Left = 232, Top = 124, Gap = 10 }.With(menPai, shijiaSign),
            new Row { Left = 232, Top = 184, Gap = 30 }.With(wuXue, wuXing),
            mainWuXing,
            second_WuXing,
            new Row { Name = "气血", Left = 0, Right = 0, Top = 276, Gap = 20 }.With(Named("气血"), hpProgress, hpText),
            new Row { Left = 0, Right = 0, Top = 322, Along = Align.Stretch }.With(
                Pair("资质", ziZhi), training, standing, Pair("银钱", money)));
    }

    public void Show(Character character)
    {
        portrait.Sprite = CharacterPortraitResolver.ResolvePortrait(character);
        nameC.Content = character.cNamhe + (character is BangPaiCharacter { IsRevealed: true, bangPaiName: var gang } ? $" ({gang})" : "");
        // Shrinks long names to fit a width of 250, within 28 to 60. Five characters give 50,
        // three would give 83 and are held at 60, and ten would give 25 and are raised to 28. The
        // length includes the gang's name, so the content must be set first; Math.Max keeps an
        // empty name from dividing by zero.
        nameC.Style = TextStyle.Title with { Size = Math.Clamp(250 / Math.Max(1, nameC.Content.Length), 28, 60) };
        paiBie.Content = CharacterTitleDisplayHelper.GetCombinedTitle(character);
        paiBie.Color = CharacterTypeMgr.Instance.GetColor(CharacterTitleDisplayHelper.GetColorTitle(character));
        // A character without a known sect gets an empty text here.
        menPai.Text = GameData.World.GetSectById(character.menPaiID)?.sectName ?? "";
        shijiaSign.Text = FamilyCharacterHelper.GetFamilyName(character);
        wuXue.SetActive(character.IsPlayer);
        // Only a revealed gang member with a title has a rank. The next two lines rely on this
        // text, so that exactly one of standing and training shows.
        rank.Content = character is BangPaiCharacter { IsRevealed: true, bangPaiTitle: var title } ? title : "";
        standing.SetActive(rank.Content != "");
        training.SetActive(!standing.ActiveSelf);
        ShowElements(character);
        RefreshNumbers(character);
    }

    /// <summary>The family on the sign, or an empty text without a sign.</summary>
    public string Family => shijiaSign.ActiveSelf ? shijiaSign.Text : "";

    public void RefreshNumbers(Character character)
    {
        var statu = character.Statu;
        hpText.Content = $"{statu.currentHp}/{statu.hpLimit}";
        // A limit below 1 gives an empty bar instead of a division by zero. Otherwise 30 of 120
        // gives 0.25, and the clamp holds 150 of 120 at 1.
        hpProgress.Value = statu.hpLimit < 1 ? 0 : Math.Clamp((float)statu.currentHp / statu.hpLimit, 0, 1);
        ziZhi.Content = $"{character.ziZhi} / {character.maxZiZhi}";
        liLian.Content = $"{character.liLian}";
        money.Content = $"{character.money}文";
    }

    /// <summary>Elements in chaos have one sign instead of two.</summary>
    void ShowElements(Character character)
    {
        // In chaos the main sign shows HunDun in place of the character's main element. The second
        // sprite is set all the same, but hidden.
        var isChaos = character.currentEffect == Character.WuXingEffect.HunDun;
        mainWuXing.Sprite = SpriteMgr.GetSprite($"{(isChaos ? WuXingXiangXing.HunDun : character.MainWuXing)}");
        second_WuXing.Sprite = SpriteMgr.GetSprite($"{character.SecondWuXing}");
        second_WuXing.SetActive(!isChaos);
    }

    static PushButton Small(string word, string meaning, Action click) =>
        new(word, click, TextStyle.Body) { Width = 112, Height = 48, Tooltip = meaning };

    static Text Named(string words) => new(words, TextStyle.Body.In(Palette.HeavyInk));

    /// <summary>
    /// The name serves three times: as the label, as the row's Name and as the key to its
    /// explanation.
    /// </summary>
    static Row Pair(string name, Text value) =>
        new Row { Name = name, Gap = 18, TakesPointer = true, Tooltip = Localization.Explain(name) }.With(Named(name), value);
}
