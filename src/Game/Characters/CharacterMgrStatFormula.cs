/*
 * Derives each number as a factor times a power of the strength, where the factor is the value at
 * strength 1.
 */
namespace Canglan.Game.Characters;

/// <summary>The numbers of an opponent of a given strength.</summary>
public static class CharacterMgrStatFormula
{
    public static int CalculatePoint(int streath) => Power(8, 0.75f, streath);
    public static int CalculateAtt(int streath) => Power(18, 1.15f, streath);
    public static int CalculateDef(int streath) => Power(25, 1.35f, streath);
    public static int CalculateSecond_1(int streath) => Power(15, 0.85f, streath);
    public static int CalculateSecond_2(int streath) => Power(11, 0.85f, streath);
    public static int CalculateHp(int streath) => Power(280, 1.21f, streath);

    /// <summary>
    /// For CalculatePoint at strength 16 this is 8 * 16^0.75 = 64. Exact halves round to the even
    /// neighbour.
    /// </summary>
    static int Power(int one, float exponent, int streath) => (int)MathF.Round(one * MathF.Pow(streath, exponent));
}
