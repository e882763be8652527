namespace Canglan.Game.Characters;

/// <summary>What an injured part takes from its bearer, as shares at the worst injury.</summary>
[Kinds(typeof(ShangBingAssets), typeof(XinShangbing), typeof(FeiShangBing), typeof(GanShangBing))]
public class ShangBingAssets
{
    public BodyPart part;
    public DamageType damageType;
    public float damageLevel;
    public float waiAtt, neiAtt, waiDef, neiDef, hpRedece, speed;
}

/// <summary>Also hurts at the end of each round of a fight.</summary>
public sealed class XinShangbing : ShangBingAssets;

/// <summary>Also hurts before each skill.</summary>
public sealed class FeiShangBing : ShangBingAssets;

/// <summary>Also hurts at each hit.</summary>
public sealed class GanShangBing : ShangBingAssets;
