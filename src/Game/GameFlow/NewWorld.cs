namespace Canglan.Game.GameFlow;

/// <summary>
/// Makes the world around a new player: places first, then people with their families, then manuals, and towns that
/// sell them, and last the gangs.
/// </summary>
public static class NewWorld
{
    /// <summary>In this order. Between two of them the game may show a frame.</summary>
    public static readonly IReadOnlyList<Action> Steps =
    [
        () => GameData.World.EnsureVillains(),
        () => GameData.World.Init(),
        () => CharacterMgr.Instance.GenerateCharacters(),
        () => GongFaGenerate.Instance.Generate(),
        CityGenerate.Generate,
        () => GameData.I.InitBangPaiAfterWorldReady(),
    ];

    public static void Fill()
    {
        foreach (var step in Steps) step();
    }
}
