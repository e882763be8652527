/*
 * Lists the player's unlocked manuals of the highest grade and turns the chosen ones into points
 * for the sect. Show rebuilds the cards and empties the selection; each CangJingSelect then
 * reports its toggles to Choose, which keeps the list and the sum in step. After the confirmation
 * the manuals are destroyed, this window closes, and CangJingWindow refreshes and plays the
 * brooding.
 */
namespace Canglan.Game.Factions;

/// <summary>The player chooses manuals of the highest grade to be destroyed for the sect.</summary>
public sealed class DrinkMijiWindow : WindowInstance<DrinkMijiWindow>
{
    readonly List<MiJiItem> currentSelect = [];
    readonly Grid root = new() { Columns = 6, Cell = new(150, 206), Gap = new(12, 20) };
    readonly Text currentAmount = new("", new(46, Palette.BurntInk, 1.2f) { IsBold = true });
    readonly Text none = new("行囊里没有未上锁的一品秘籍", TextStyle.Lead.In(Palette.HeavyInk));
    Sect sect = new();

    public DrinkMijiWindow()
    {
        exitButton = new CloseButton();
        this.With(new Veil(), new Sheet("吸取秘籍") { Width = 1060, Height = 820 }.With(
            none, new ScrollArea { Grow = 1, Padding = (6, 12) }.With(root), new Rule(),
            new Row { Along = Align.Stretch }.With(
                new Row { Gap = 24 }.With(currentAmount, new Text("秘籍将被销毁", TextStyle.Button.In(Palette.Cinnabar))),
                new PushButton("吸取", OnClick) { IsMain = true, Shortcut = Key.Space, Width = 220 }),
            exitButton));
    }

    public void Show(Sect shown)
    {
        sect = shown;
        // Emptied together with the cards, since new cards start unchosen and a leftover manual
        // would be destroyed unseen.
        currentSelect.Clear();
        root.Clear();
        foreach (var manual in SectLibrary.Absorbable) root.Add(new CangJingSelect(manual, isChosen => Choose(manual, isChosen)));
        none.SetActive(root.Children.Count == 0);
        Refresh();
        Open();
    }

    void Choose(MiJiItem manual, bool isChosen)
    {
        if (isChosen) currentSelect.Add(manual);
        else currentSelect.Remove(manual);
        Refresh();
    }

    /// <summary>
    /// A preview of what Absorb will pay: three manuals show 3 * 12 = 36.
    /// </summary>
    void Refresh() => currentAmount.Content = $"{currentSelect.Count * SectLibrary.WorthOfManual}经法点";

    void OnClick()
    {
        if (currentSelect.Count == 0) WarningWindow.Tell("还未选择任何秘籍");
        else FuntionWindows.I.Show("是否将以上秘籍吸取", "秘籍将被销毁", () =>
        {
            // The list itself is handed over, so it must stay as it is until here. Absorb pays for
            // the manuals that it really removes from the player's.
            SectLibrary.Absorb(sect, currentSelect);
            Close();
            // Started on the other window, because this one has just closed and the overlay and
            // the points to refresh are over there.
            CangJingWindow.I.Start(() => CangJingWindow.I.Ponder("吸取中"));
        });
    }
}

/// <summary>A manual that can be chosen.</summary>
sealed class CangJingSelect : Clickable
{
    const float Side = 124;

    readonly Slot slot;
    readonly Seal chooseSign = new("选", 40) { IgnoresLayout = true, Right = 4, Top = 0 };
    readonly string label;

    public CangJingSelect(MiJiItem manual, Action<bool> choose)
    {
        var face = ThingFace.Of(manual.gongFaData);
        label = face.Name;
        slot = new(face.Icon, face.Grade, Side) { Name = "", IsGhost = true };
        Along = Align.Centre;
        chooseSign.SetActive(false);
        this.With(new Column { Across = Align.Centre, Gap = 4, Padding = new(0, 10, 0, 0) }.With(
            slot, new Text(face.Name, TextStyle.Body with { IsBold = true }) { Color = face.Grade, MaxLines = 1 },
            new Text(manual.gongFaData.gongfaType, TextStyle.Note)), chooseSign);
        // The slot holds the only record of the choice. It is flipped first, so that the sign and
        // the callback both get the new state.
        Clicked += () =>
        {
            slot.IsChosen = !slot.IsChosen;
            chooseSign.SetActive(slot.IsChosen);
            choose(slot.IsChosen);
        };
    }

    public override string Label => label;

    protected override void Draw(Painter painter)
    {
        var ground = slot.IsChosen ? Palette.Gold : Palette.ClearInk;
        // Gold marks a chosen card, and a card that is merely lit gets the ink colour; others have
        // no ground.
        if (slot.IsChosen || IsLit) Patch.Seal.Draw(painter, SKRect.Create(Size), ground, 0.22f);
    }
}
