namespace Canglan.Game.Martial;

/// <summary>Makes an art stronger than its grade.</summary>
public static class GongFaEnhanceHelper
{
    /// <param name="percent">0.2 is a fifth more. Nothing happens at 0 or below.</param>
    public static void ApplyPercentEnhance(GongFaData gongFa, float percent)
    {
        if (percent > 0) gongFa.Enhance(1 + percent);
    }
}
