/*
 * Shows the first record of BattleLogManager.RecentLogs, which BattleLogText turns into overview
 * lines, damage shares and boxes of events. Show empties and rebuilds all three areas each time,
 * so nothing has to be kept up to date between calls. Each box becomes a group that is indented on
 * the side opposite its text and draws its own wash.
 */
namespace Canglan.Game.Combat;

/// <summary>
/// The log of the latest fight: what it came to, what each of the player's arts did, and everything that happened. The player's
/// deeds stand at the left, those of others at the right.
/// </summary>
public sealed class CombatDeitalWindow : WindowInstance<CombatDeitalWindow>
{
    static readonly TextStyle heading = TextStyle.Lead with { IsBold = true };

    readonly Column overview = new() { Grow = 5, Gap = 4 }, shares = new() { Grow = 6, Gap = 4 };
    readonly ScrollArea contentRoot = new() { Grow = 1, Gap = 14 };

    public CombatDeitalWindow()
    {
        exitButton = new CloseButton();
        Add(new Veil());
        Add(new Sheet { Width = 1600, Height = 980 }.With(
            new Row { Across = Align.Start, Gap = 40 }.With(overview, shares),
            new Rule(),
            new Text("【战斗条目】", heading),
            contentRoot,
            exitButton));
    }

    public void Show()
    {
        Open();
        // Cleared before the check below, so that the notice never stands among lines of an
        // earlier fight.
        foreach (var part in new Control[] { overview, shares, contentRoot }) part.Clear();
        // A missing list and an empty one both fail the pattern and lead to the notice.
        if (BattleLogManager.RecentLogs is not [var record, ..])
        {
            overview.Add(new Text("暂无战斗日志记录。"));
            return;
        }
        var text = new BattleLogText(record, GameData.Player.cNamhe);
        overview.Add(new Text("【总览】", heading));
        foreach (var line in text.Overview()) overview.Add(new Text(line));

        shares.Add(new Text("【技能伤害占比】", heading));
        var arts = text.Shares();
        if (arts.Count == 0) shares.Add(new Text("暂无技能伤害数据。"));
        foreach (var (line, share) in arts)
        {
            var bar = new Bar(ColorMgr.GetRarityColor(Rarity.SiPin), share);
            shares.Add(new Row { Gap = 20 }.With(new Text(line) { Grow = 1 }, bar));
        }

        foreach (var box in text.Boxes()) contentRoot.Add(new CombatDetialContentGroup(box));
        contentRoot.ScrollTo(0);
    }
}

/// <summary>Lines of one actor on one wash.</summary>
public sealed class CombatDetialContentGroup : Column
{
    const float Indent = 240;

    readonly SKColor? bg;

    public CombatDetialContentGroup(BattleLogBox box)
    {
        // Lines without an actor get no wash.
        bg = box.Actor == "" ? null : box.IsPlayers ? Palette.Malachite : Palette.Ochre;
        Padding = box.IsPlayers ? new(16, 8, Indent, 8) : new(Indent, 8, 16, 8);
        foreach (var line in box.Lines) Add(new Text(line) { Along = box.IsPlayers ? Align.Start : Align.End });
    }

    protected override void Draw(Painter painter)
    {
        if (bg is not { } color) return;
        var place = SKRect.Create(Size);
        // The padding tells whose box it is: the player's has 16 at the left, others have 240. The
        // wash ends 16 beyond the text area: in a player's box 1000 wide, text may reach 760 and
        // the wash 776.
        if (Padding.Left < Indent) place.Right -= Indent - 16;
        else place.Left += Indent - 16;
        painter.Fill(place, color.Thin(0.13f));
    }
}
