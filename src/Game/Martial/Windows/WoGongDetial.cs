/*
 * Shows one learned art and carries out what the player decides about it. Show sets the current
 * art and derives the state of every button from it and from whose sheet is open. Training goes
 * from OnTrain through a confirmation to OnXiuXing; equipping and abolishing go through
 * GongFaTraining too. After training or equipping, ShowAgain refreshes the character sheet and
 * then this window, while abolishing closes it.
 */
namespace Canglan.Game.Martial;

/// <summary>All about a learned art. The player trains it here, chooses it for fights, or gives it up.</summary>
public sealed class WoGongDetial : DetialWindow<WoGongDetial>
{
    const float ButtonWidth = 138, TrainingTime = 0.2f;
    const string Missing = "历练不足";

    /// Each time it shows an art of the player's.
    public readonly TriggerAction onOpenPlayerTrigger = new();

    /// An art was taken into fights, or left out.
    public readonly TriggerAction equipWugong = new();

    readonly GongFaLeaf leaf;
    readonly XiuLianProgressUI xiuLianProgressUi = new();
    readonly PushButton deleteBtn, equipBtn;
    readonly Text equipText = new("", TextStyle.Note), price = new("", TextStyle.Note);

    /// <summary>
    /// The base class needs the leaf at construction and this class keeps it as well, so it is made
    /// here and passed on once.
    /// </summary>
    public WoGongDetial() : this(new()) { }

    WoGongDetial(GongFaLeaf leaf) : base(leaf)
    {
        this.leaf = leaf;
        learnBtn = new("", OnTrain) { IsMain = true };
        deleteBtn = new("废功", OnAbolish) { Tooltip = "忘掉这门功法，腾出它占的资质" };
        equipBtn = new("", Equip) { Name = "装备武功" };
        foreach (var button in new[] { learnBtn, deleteBtn, equipBtn }) (button.Width, button.Padding) = (ButtonWidth, (16, 0));
        leaf.Foot.Gap = 22;
        leaf.Foot.With(learnBtn, deleteBtn, equipText, equipBtn);
        // Each insertion takes the body's place and moves the body down. The calls therefore stand
        // in reading order: progress, price, rule, then the body.
        leaf.Insert(leaf.Body.SiblingIndex, xiuLianProgressUi);
        leaf.Insert(leaf.Body.SiblingIndex, price);
        leaf.Insert(leaf.Body.SiblingIndex, new Rule());
    }

    /// <summary>Trains the art.</summary>
    public PushButton learnBtn { get; }

    /// <summary>The art shown.</summary>
    public GongFaData? current { get; private set; }

    public void Show(GongFaData art)
    {
        current = art;
        Open();
        leaf.Show(art, ThingFace.Of(art), $"资质 {art.ziZhiCost}");
        xiuLianProgressUi.Show(art.Level);
        // Another person's art can be looked at, but the buttons, the price and the equipment line
        // are hidden.
        var isOwn = CharacterInfoViewUI.isPlayerInfo;
        learnBtn.SetActive(isOwn);
        deleteBtn.SetActive(isOwn);
        learnBtn.Text = GongFaTraining.HasEnoughLiLian(art) ? "精进" : Missing;
        // The caption set just above doubles as the test for too little 历练, so the two lines must
        // keep their order. A mastered art is vain however much the player has.
        learnBtn.IsVain = art.IsDne || learnBtn.Text == Missing;
        learnBtn.IsMain = !learnBtn.IsVain;
        // Space trains only while training can succeed.
        learnBtn.Shortcut = learnBtn.IsMain ? Key.Space : Key.None;
        price.SetActive(isOwn && !art.IsDne);
        price.Content = $"修习一阶要{GongFaTraining.GetLilianNeed(art)}历练，现有{GameData.Player.liLian}";
        // The cast gives null for body and movement arts, which hides the equipment controls just
        // as for another person's art.
        ShowEquipped(isOwn ? art as WuGongData : null);
        if (isOwn) onOpenPlayerTrigger.OnTrigger();
    }

    /// <summary>Only arts to fight with can be chosen for it.</summary>
    void ShowEquipped(WuGongData? art)
    {
        equipBtn.SetActive(art != null);
        equipText.SetActive(art != null);
        (leaf.Mark, equipText.Content, equipText.Color, equipBtn.Text) = art?.equip == true
            ? ("佩", "已装备", Palette.Malachite, "卸下")
            : ("", "装备功法", Palette.HeavyInk, "装备");
    }

    void OnTrain()
    {
        var art = current!;
        var (need, next) = (GongFaTraining.GetLilianNeed(art), GongFaData.GetLevelDes(art.Level + 1));
        var points = $"历练(<color={TextColor.Slate}>{GameData.Player.liLian}</color>/<color={TextColor.Amber}>{need}</color>)";
        // Mastery is tested first, so a finished art gets its own message even when 历练 is short
        // too.
        if (art.IsDne) WarningWindow.Tell($"{art.dataName}已修炼大成,无需继续修习");
        else if (!GongFaTraining.HasEnoughLiLian(art)) MessageUI.I.Show(Missing);
        else FuntionWindows.I.Show($"修习{art.dataName}至({next})", $"花费{need}点历练\n{points}", () => OnXiuXing(art, next));
    }

    void OnXiuXing(GongFaData art, string next)
    {
        // Checked again because this runs only after the player confirms, and the amount may have
        // changed since the question was put.
        if (!GongFaTraining.HasEnoughLiLian(art))
        {
            MessageUI.I.Show(Missing);
            return;
        }
        GongFaTraining.Train(art);
        StatuCanvas.I.Show("修行中", TrainingTime);
        MessageUI.I.Show($"已将{art.dataName}修习至{next}");
        ShowAgain(art);
        // Comes after ShowAgain, so that the cells already show the new level when the reached one
        // jumps. It needs a level from 1 to 10.
        xiuLianProgressUi.Celebrate(art.Level);
    }

    void Equip()
    {
        // The cast holds because ShowEquipped shows this button only for a WuGongData.
        var art = (WuGongData)current!;
        // A null result means that it worked; otherwise it is the reason to tell the player, and
        // neither the trigger nor the redraw follows.
        if (GongFaTraining.Equip(art) is { } refusal)
        {
            WarningWindow.Tell(refusal);
            return;
        }
        equipWugong.OnTrigger();
        ShowAgain(art);
    }

    void OnAbolish()
    {
        // Held in a local, so the confirmation abolishes the art that was asked about even if
        // current has changed meanwhile.
        var art = current!;
        // An equipped art has to be taken off first.
        if (art is WuGongData { equip: true }) WarningWindow.Tell("已装备的武功不可遗忘");
        else FuntionWindows.I.Show("废除武功将不可逆", $"确定废除武功并释放{art.ziZhiCost}点资质吗", () =>
        {
            GongFaTraining.Abolish(art);
            Close();
            CharacterInfoViewUI.I.Refresh();
        });
    }

    void ShowAgain(GongFaData art)
    {
        CharacterInfoViewUI.I.Refresh();
        Show(art);
    }
}
