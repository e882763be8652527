namespace Canglan.Game.Martial;

/// <summary>An art to fight with.</summary>
[MessagePackObject(true)]
public sealed class WuGongData : GongFaData
{
    /// What the mastered art adds to attack.
    public int neiAtt, waiAtt;

    /// It is among those that its owner fights with.
    public bool equip;
    public EleAtt elementAttack;

    /// The shares of damage within and without at mastery.
    public float neiRate, waiRate;
    public List<RelyAtt> atts = [];
    public DamageModleData damageModleData;

    [IgnoreMember] public float currentNeiFixRate => AtLevel(neiRate);
    [IgnoreMember] public float currentWaiFixRate => AtLevel(waiRate);

    public override string GetFirstDes() => throw new NotImplementedException();
    public override string GetDes() => throw new NotImplementedException();

    protected override void SectImprove() => throw new NotImplementedException();
    protected override void FamilyImprove() => throw new NotImplementedException();

    float AtLevel(float rate) => rate * 0.3f + (rate - rate * 0.3f) / 10 * Level;
}
