namespace Canglan.Game.GameFlow;

static class OldSaves
{
    public static void Migrate(GameData game) { }
}
