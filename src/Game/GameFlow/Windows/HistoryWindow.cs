namespace Canglan.Game.GameFlow;

/// <summary>What has happened in the world, with its dates.</summary>
public sealed class HistoryWindow : WindowInstance<HistoryWindow>
{
    public void Show() => throw new NotImplementedException();
}
