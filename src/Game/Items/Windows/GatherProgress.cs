/*
 * Plays back a list of grabs that is already settled: Tell clears the last telling, then waits,
 * writes a line and moves the ring for each grab. It changes nothing but its own controls, and its
 * caller decides when the panel is visible.
 */
namespace Canglan.Game.Items;

/// <summary>A gathering while it runs: the ring that counts, and what was found, the newest on top.</summary>
sealed class GatherProgress : Panel
{
    readonly RadialFill ring = new(Palette.Malachite, side: 230) { Bottom = 60 };
    readonly Text currentIndex = new("", new(54, Palette.BurntInk, 1) { IsBold = true });
    readonly ScrollArea contentRoot = new() { Grow = 1 };
    readonly Strip blessing = new("神君显灵,采集双倍", "灵", Palette.Malachite) { Top = 44 };

    public GatherProgress()
    {
        Fill();
        this.With(
            ring.With(currentIndex),
            new Sheet { Right = 60, Top = 150, Width = 550, Height = 790 }.With(contentRoot),
            blessing);
    }

    public async Task Tell(IReadOnlyList<Grab> grabs, float seconds)
    {
        contentRoot.Clear();
        blessing.SetActive(false);
        for (var i = 0; i < grabs.Count; i++)
        {
            Count(i, grabs.Count);
            // The time is shared out, so the telling lasts about as long whatever the number of
            // grabs: 5 grabs in 1 second wait 0.2 seconds each.
            await Wait.Seconds(seconds / grabs.Count);
            // Lines go in at the top, so this one ends up below the numbered line of the same
            // grab.
            if (grabs[i].IsGolden) AddMsg("点石成金");
            AddMsg($"{ColorMgr.Package($"{i + 1}/{grabs.Count}", Palette.HeavyInk)} {grabs[i].Words}");
            if (grabs[i].Found == null) continue;
            // Once shown, the strip stays until the next Tell hides it; further finds just punch
            // it again.
            blessing.SetActive(true);
            _ = blessing.PunchScale();
        }
        // The loop counts before each wait, so 5 grabs run from 0/5 to 4/5, and this call brings
        // the ring to full.
        Count(grabs.Count, grabs.Count);
    }

    void Count(int done, int all) => (currentIndex.Content, ring.Value) = ($"{done}/{all}", (float)done / all);

    void AddMsg(string line) => contentRoot.Insert(0, new GatherContent(line));

    sealed class GatherContent : Column
    {
        public GatherContent(string content)
        {
            Padding = (0, 13);
            Add(new Text(content, TextStyle.Body));
        }

        protected override void Draw(Painter painter) => DrawHairline(painter, Size.Height - 1);
    }
}
