namespace Canglan.Game.Combat;

/// What comes of two attributes that meet, the attacker's always first. Whoever has nothing gains nothing.
partial class AttributeHelper
{
    /// <summary>The chance of a critical blow.</summary>
    public static float CalculateCritical(int huixin, int chaiZhao) => Math.Min(0.6f, Power(huixin, chaiZhao, 1.15f) * 0.13f);

    /// <summary>The chance that a blow misses. The evader stands first here.</summary>
    public static float CalculateEvade(int shanbi, int mingzhong) =>
        mingzhong < 1 ? 0.65f : Math.Min(0.65f, Power(shanbi, mingzhong, 1.25f) * 0.15f);

    /// <summary>The share of the defence that a blow goes through.</summary>
    public static float CalculateAntiArmor(int chuanjia, int huajie) => Math.Min(0.7f, Power(chuanjia, huajie, 1.15f) * 0.2f);

    /// <summary>What is made of the damage of an art with an element.</summary>
    public static float CalaulteElementAtt(int att, int def) =>
        att <= 0 && def <= 0 ? 1 : Math.Clamp(Power(att, def, 0.65f), 0.45f, 2.2f);

    public static int GetEleAtt(EleAtt element, Character character) => element switch
    {
        EleAtt.RanShao => character.Statu.ranshao,
        EleAtt.HanBing => character.Statu.hanbing,
        EleAtt.LeiDian => character.Statu.leidian,
        EleAtt.DaDi => character.Statu.dadi,
        EleAtt.KongQi => character.Statu.kongqi,
        _ => 0,
    };

    public static int GetObEleAtt(EleAtt element, Character character) => element switch
    {
        EleAtt.RanShao => character.Statu.ranshaoDef,
        EleAtt.HanBing => character.Statu.hanbingDef,
        EleAtt.LeiDian => character.Statu.leidianDef,
        EleAtt.DaDi => character.Statu.dadiDef,
        EleAtt.KongQi => character.Statu.kongqiDef,
        _ => 0,
    };

    /// <summary>The name of the element in the names of attributes.</summary>
    public static string Tranfer(EleAtt element) => element switch
    {
        EleAtt.RanShao => "炎阳",
        EleAtt.HanBing => "阴寒",
        EleAtt.LeiDian => "筋韧",
        EleAtt.DaDi => "击骨",
        EleAtt.KongQi => "脉络",
        _ => "",
    };

    /// Against nothing, any value is endlessly many times as large.
    static float Power(int value, int against, float exponent) =>
        value <= 0 ? 0 : against <= 0 ? float.PositiveInfinity : MathF.Pow((float)value / against, exponent);
}
