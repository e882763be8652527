/*
 * Holds the numbers of a fighting art and turns them into character bonuses and descriptions. The
 * stored rates are those at mastery; the current ones are computed from them and the level on each
 * read. Sect, family and Enhance improvements all end in Improve, which overwrites the stored
 * numbers.
 */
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

    public override void AttachToCharacter(Character character)
    {
        base.AttachToCharacter(character);
        // Attack is granted only by a mastered art. It is added to what Statu already holds, not
        // set.
        if (!IsDne) return;
        character.Statu.gongfaNeiAtt += neiAtt;
        character.Statu.gongfaWaiAtt += waiAtt;
    }

    public override string GetFirstDes()
    {
        // Has to come before the rates are read, as a family improvement changes them and the text
        // would otherwise show the old ones.
        ApplyFamilyImproveIfNeeded();
        return $"造成外伤{waiRate.ToPercent()}% (<color={MasteryColor}>{currentWaiFixRate.ToPercent()}%</color>)," +
            $"造成内伤{neiRate.ToPercent()}% (<color={MasteryColor}>{currentNeiFixRate.ToPercent()}%</color>)";
    }

    public override string GetDes()
    {
        ApplyFamilyImproveIfNeeded();
        var element = ColorMgr.Package(Localization.GetStr($"{elementAttack}"), ColorMgr.GetAttColor(elementAttack));
        var relies = atts.Select(att =>
            $"<color={TextColor.Slate}>{att.effective.ToPercent()}%</color>{Localization.GetStr($"{att.attId}")}");
        return $"运转效果:在战斗中有几率释放.\n攻击属性 [{element}]\n" +
            $"依赖属性为{string.Concat(relies)}.{damageModleData.GetDes()}\n" +
            $"(<color={MasteryColor}>修炼大成后增加{waiAtt}外功发挥,{neiAtt}内功发挥</color>)";
    }

    public override void Enhance(float factor)
    {
        base.Enhance(factor);
        Improve(factor, factor);
    }

    /// <summary>
    /// A sect raises attack more than the shares; a family raises both alike.
    /// </summary>
    protected override void SectImprove() => Improve(1.5f, 1.2f);
    protected override void FamilyImprove() => Improve(1.2f, 1.2f);

    /// <summary>
    /// Multiplies in place, so repeated calls compound: two with shares at 1.2 make 1.44 times the
    /// rate.
    /// </summary>
    void Improve(float attack, float shares)
    {
        neiAtt = Raised(neiAtt, attack);
        waiAtt = Raised(waiAtt, attack);
        neiRate *= shares;
        waiRate *= shares;
    }

    /// <summary>
    /// Starts at 30% of the rate and gains a tenth of the other 70% with each level. A rate of 2
    /// gives 0.6 at level 0, 1.3 at level 5 and the full 2 at level 10.
    /// </summary>
    float AtLevel(float rate) => rate * 0.3f + (rate - rate * 0.3f) / 10 * Level;
}
