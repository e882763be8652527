namespace Canglan.Game.Exploration;

/// <summary>What has happened in a maze, line by line, with the latest in view.</summary>
public sealed class DiscoverJournal : ScrollArea
{
    const string Advice = "点旁边的格子，或按方向键走过去。罗盘指着宝物那一头。";

    int shown;

    public DiscoverJournal() => (Grow, Gap) = (1, 8);

    public void Refresh(DiscoverMap map)
    {
        if (shown == map.Contents.Count && Children.Count > 0) return;
        if (shown > map.Contents.Count)     // another maze
        {
            Clear();
            shown = 0;
        }
        if (map.Contents.Count == 0)
        {
            Add(new Entry(Advice));
            return;
        }
        if (shown == 0) Clear();
        for (; shown < map.Contents.Count; shown++) Add(new Entry(map.Contents[shown]));
        CallLater("end", 0, () => ScrollTo(float.MaxValue, glide: true));    // once there is room for them
    }

    sealed class Entry : Column
    {
        public Entry(string text)
        {
            Padding = new(0, 0, 0, 8);
            Add(new Text(text, TextStyle.Body));
            this.Enter();
        }

        protected override void DrawOver(Painter painter) => DrawHairline(painter, Size.Height - 1);
    }
}
