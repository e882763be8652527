namespace Canglan.Game.GameFlow;

/// <summary>Makes the world around a new player: places first, then people with their families, then manuals, and towns that sell them.</summary>
public static class NewWorld
{
    public static void Fill()
    {
        GameData.World.Init();
        CharacterMgr.Instance.GenerateCharacters();
        GongFaGenerate.Instance.Generate();
        CityGenerate.Generate();
    }
}
