using Canglan.Game.GameFlow.CanglanTable;

namespace Canglan.Game.GameFlow;

/// <summary>The designers' tables, read when the first of them is needed.</summary>
public static class Cfg
{
    public static Tables Instance => Host.Current.The(() => new Tables());
}
