namespace Canglan.Game.GameFlow;

/// <summary>The land at a glance, on a scrap of paper. A click unfolds it.</summary>
public sealed class SmallMap : Clickable
{
    readonly Overview miniMap = new(324);
    (Loc Player, Loc? Goal, int Month) shown;

    public SmallMap() : base(() => MiniMap.I.OnOpenBigMap())
    {
        (Shortcut, Tooltip) = (Key.M, "苍岚全图（M）");
        Add(new Sheet { Padding = 8 }.With(miniMap));
    }

    public void Refresh()
    {
        var now = (GameData.I.currentPos, GameData.I.currentTrack?.GetLoc(), GameData.I.roundCount);
        if (now == shown) return;
        shown = now;
        miniMap.SetPlayerPos();
    }
}
