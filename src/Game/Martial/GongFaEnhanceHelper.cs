namespace Canglan.Game.Martial;

/// <summary>Makes an art stronger than its grade.</summary>
public static class GongFaEnhanceHelper
{
    public static void ApplyPercentEnhance(GongFaData gongFa, float percent) => throw new NotImplementedException();
}
