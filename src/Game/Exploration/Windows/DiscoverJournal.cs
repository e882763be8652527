namespace Canglan.Game.Exploration;

/// <summary>What has happened in a maze, line by line, with the latest in view.</summary>
public sealed class DiscoverJournal : ScrollArea
{
    int shown;

    public DiscoverJournal() => (Grow, Gap) = (1, 8);

    public void Refresh(DiscoverMap map)
    {
        if (shown == map.Contents.Count) return;
        if (shown > map.Contents.Count)     // another maze
        {
            Clear();
            shown = 0;
        }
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
