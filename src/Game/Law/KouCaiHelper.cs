namespace Canglan.Game.Law;

/// <summary>Talking one's way out of trouble with the law.</summary>
public static class KouCaiHelper
{
    const int Least = 10, Most = 90;

    /// <summary>The chance, in percent, that a town's guards let a wanted person pass.</summary>
    public static int CalculateCityGuardPassChance(float badFrame, int level) =>
        Math.Clamp((int)MathF.Round(60 + 0.8f * level - 1.1f * badFrame), Least, Most);

    /// <summary>The chance, in percent, that constables let themselves be talked round.</summary>
    public static int CalculateMingBuPersuadeChance(float badFrame, int level) =>
        Math.Clamp((int)MathF.Round(25 + 0.7f * level - 0.8f * badFrame), 5, 60);

    /// <summary>The chance, in percent, that somebody who has caught a thief believes them.</summary>
    /// <param name="playerAtt">What the thief argues with, and the victim judges by.</param>
    public static int CalculateStealArgumentChance(int level, int playerAtt, int npcAtt)
    {
        var ratio = npcAtt < 1 ? 1 : Math.Clamp((float)playerAtt / npcAtt, 0, 1);
        return Math.Clamp((int)MathF.Round((0.6f * Math.Clamp(level / 100f, 0, 1) + 0.4f * ratio) * 50 + 10), 5, 60);
    }

    public static int GetPlayerKouCaiLevel() => GameData.Player.GetJiYiLevel(JiYiData.KOUCAI);
    public static void AddPlayerKouCaiExp(bool success) => GameData.Player.OnGianJiYiExp(JiYiData.KOUCAI, success ? 2 : 1);
}
