namespace Canglan.Game.Characters;

/// <summary>What the sect manuals that a person has learned add to the attributes, as fractions: 0.02 is 2 % more.</summary>
[MessagePackObject(true)]
public record struct AddtionGongFa
{
    public float hpFix, neiAtt, waiAtt, neiDef, waiDef;
    public float gengu, lingmin, wuxing, meili, qili, conghui;
    public float jin, mu, shui, huo, tu;
}
