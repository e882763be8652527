using Canglan.Game.GameFlow;
using Canglan.Stage.Tests;

namespace Canglan.Game.Tests;

/// <summary>The game's rules on its real content, without any scene.</summary>
public abstract class GameTest : StageTest
{
    protected GameTest() => GameData.I = null!;     // what an earlier test played is no part of this one
}
