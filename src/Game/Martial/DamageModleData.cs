/*
 * Holds the targets, ailment and further effect of a combat art as plain values: Random rolls them
 * and GetDes puts them into words.
 */
namespace Canglan.Game.Martial;

/// <summary>Whom a combat art hits, and what it does beside the damage.</summary>
[MessagePackObject]
public record struct DamageModleData
{
    /// 1 to 3 opponents.
    [Key(0)] public int targetAmount;
    [Key(1)] public BuffType buffType;

    /// How many of those hit suffer it.
    [Key(2)] public int bufftargets;
    [Key(3)] public EffectType effectType;
    [Key(4)] public EffectConditionType conditionType;

    /// <summary>The chances are rolled in this order, whatever comes of each.</summary>
    public static DamageModleData Random()
    {
        // Two wins over three, so three opponents need the second roll to fail: in percent, 50 for
        // two, 15 for three, 35 for one.
        var (three, two) = (Helper.GetChance(30), Helper.GetChance(50));
        var model = new DamageModleData { targetAmount = two ? 2 : three ? 3 : 1 };
        if (Helper.GetChance(30))
        {
            // The upper bound is exclusive: 1 to 3, so None is not drawn.
            model.buffType = (BuffType)Host.Current.Random.Next(1, 4);
            (two, three) = (Helper.GetChance(50), Helper.GetChance(30));
            // Here three wins over two, but no more can suffer than are hit: a three against two
            // opponents becomes 2.
            model.bufftargets = Math.Min(three ? 3 : two ? 2 : 1, model.targetAmount);
        }
        if (Helper.GetChance(30))
        {
            model.effectType = (EffectType)Host.Current.Random.Next(1, 3);
            // Without this roll the condition stays None, and the effect comes unconditionally.
            if (Helper.GetChance(80)) model.conditionType = (EffectConditionType)Host.Current.Random.Next(1, 4);
        }
        return model;
    }

    public readonly string GetDes()
    {
        // These shares are only text; nothing here reduces the damage.
        var share = targetAmount switch { 3 => "50.00%", 2 => "70.00%", _ => "100.00%" };
        var text = $"对敌方<color={TextColor.Blue}>{targetAmount}</color>个目标造成[目标数量伤害修正{share}]伤害";
        if (buffType != BuffType.None)
            text += $",并对其中<color={TextColor.Blue}>{bufftargets}</color>个目标造成<color={TextColor.Copper}>{Name(buffType)}</color>";
        // A condition means nothing without an effect, so it is not mentioned either.
        if (effectType == EffectType.None) return text;
        text += conditionType == EffectConditionType.None ? ",然后" : $",若<color={TextColor.Blue}>{Name(conditionType)}</color>,则";
        return text + $"<color={TextColor.Copper}>{(effectType == EffectType.Heal ? "回生" : "造成额外伤害")}</color>";
    }

    /// <summary>
    /// Everything else reads as poison, so None must be ruled out before the call.
    /// </summary>
    static string Name(BuffType buff) => buff switch
    {
        BuffType.Dizzy => "眩晕",
        BuffType.Bleed => "流血",
        _ => "中毒",
    };

    static string Name(EffectConditionType condition) => condition switch
    {
        EffectConditionType.XiangXingKeZhi => "我方主相性克制对方",
        EffectConditionType.WuXingYunZhuanZheng => "五行运转为正",
        _ => "五行运转为负",
    };
}
