namespace Canglan.Game.Law;

/// <summary>Talking one's way out of trouble with the law.</summary>
public static class KouCaiHelper
{
    const int Least = 10, Most = 90;

    /// <summary>The chance, in percent, that a town's guards let a wanted person pass.</summary>
    public static int CalculateCityGuardPassChance(float badFrame, int level) =>
        Math.Clamp((int)MathF.Round(60 + 0.8f * level - 1.1f * badFrame), Least, Most);

    public static int GetPlayerKouCaiLevel() => GameData.Player.GetJiYiLevel(JiYiData.KOUCAI);
    public static void AddPlayerKouCaiExp(bool success) => GameData.Player.OnGianJiYiExp(JiYiData.KOUCAI, success ? 2 : 1);
}
