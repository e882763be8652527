namespace Canglan.Game.Characters;

/// <summary>What an injured part takes from its bearer, as shares at the worst injury.</summary>
[Kinds(typeof(ShangBingAssets), typeof(XinShangbing), typeof(FeiShangBing), typeof(GanShangBing))]
public class ShangBingAssets
{
    const float Bearable = 0.3f;

    public BodyPart part;
    public DamageType damageType;
    public float damageLevel;
    public float waiAtt, neiAtt, waiDef, neiDef, hpRedece, speed;

    /// When it also hurts in a fight.
    protected virtual ActionType Moment => ActionType.None;

    /// <summary>Hurts the bearer if it is bad enough and this is its moment. Returns how much.</summary>
    public int OnEffect(EntityUnit bearer, float rate, ActionType moment)
    {
        if (rate < Bearable || moment != Moment) return 0;
        var damage = (int)MathF.Round(MathF.Pow(rate, 0.9f) * 0.12f * bearer.current.Statu.hpLimit);
        bearer.OnHitDamage(DamageMode.Nei, damage, defenceEffect: 0, "无", hurtsInjuries: false);
        return damage;
    }
}

/// <summary>Hurts in each round.</summary>
public sealed class XinShangbing : ShangBingAssets
{
    protected override ActionType Moment => ActionType.RoundPass;
}

/// <summary>Hurts with each art that is used.</summary>
public sealed class FeiShangBing : ShangBingAssets
{
    protected override ActionType Moment => ActionType.BeforeSkill;
}

/// <summary>Hurts at each hit.</summary>
public sealed class GanShangBing : ShangBingAssets
{
    protected override ActionType Moment => ActionType.OnHit;
}
