namespace Canglan.Game.Law;

/// <summary>What a skilled hand is worth at a lock, and what it learns from failures. All chances are in percent.</summary>
public static class LockPickChanceHelper
{
    const int Master = 100;

    public static int CalculateBaseChanceByShouyi(int level, int minChance, int maxChance) =>
        Math.Clamp((int)MathF.Round(MathF.Sqrt(Math.Clamp(level / (float)Master, 0, 1)) * 9 + 1), minChance, maxChance);

    /// <summary>Each failure adds half of the base chance.</summary>
    public static int CalculateFinalChance(int baseChance, int failCount, int maxFinalChance) =>
        Math.Clamp((int)MathF.Round((1 + 0.5f * Math.Max(failCount, 0)) * Math.Max(baseChance, 1)), 1, maxFinalChance);
}
