/*
 * Holds the full health, defence and attribute gains of a body art and hands a character the part
 * that its level has earned. AtLevel scales health and defence for both the character and the
 * text, while the attributes wait for IsDne. Enhance and the sect and family improvements raise
 * the stored full amounts, so the scaled ones follow.
 */
namespace Canglan.Game.Martial;

/// <summary>An art that hardens the body.</summary>
[MessagePackObject(true)]
public sealed class LianTiData : GongFaData
{
    public int hpAddtional, defAddtional;

    /// They count only at mastery.
    public List<AttAmount> attAmounts = [];

    [IgnoreMember] public int hpAddtionFix => AtLevel(hpAddtional);
    [IgnoreMember] public int defAddtionalFix => AtLevel(defAddtional);

    /// <summary>The attribute that it hardens most, as names and pictures have it.</summary>
    public string GetMainAttributeLabel() => attAmounts.OrderByDescending(more => more.addAmount).FirstOrDefault().att switch
    {
        Attributes.GenGu => "根骨",
        Attributes.Liqi => "气力",
        Attributes.Congying => "聪颖",
        Attributes.Wuxing => "悟性",
        Attributes.LingMin => "灵敏",
        Attributes.MeiLi => "魅力",
        _ => "体魄",
    };

    /// <summary>
    /// The label is part of the sprite's name, so a changed label needs a picture to match.
    /// </summary>
    public Sprite? GetMainAttributeIcon() => SpriteMgr.GetSprite($"icon_炼体_{GetMainAttributeLabel()}");

    /// <summary>
    /// Adds to what Statu holds, so a second call on the same one counts twice. The one defence
    /// amount goes to both gongfaWaiDef and gongfaNeiDef.
    /// </summary>
    public override void AttachToCharacter(Character character)
    {
        base.AttachToCharacter(character);
        character.Statu.hpAddtional += hpAddtionFix;
        character.Statu.gongfaWaiDef += defAddtionalFix;
        character.Statu.gongfaNeiDef += defAddtionalFix;
        if (IsDne) attAmounts.ForEach(more => character.Statu.addtional.Add(more.att, more.addAmount));
    }

    public override string GetFirstDes() => "体术，被动发挥";

    public override string GetDes()
    {
        // Comes first, because it can raise the amounts that the text reads.
        ApplyFamilyImproveIfNeeded();
        var attributes = string.Join(',', attAmounts.Select(more => $"{more.addAmount}{Localization.GetStr($"{more.att}")}"));
        return $"运转效果:增加<color={TextColor.Blue}>{hpAddtionFix}</color>/{hpAddtional}气血," +
            $"增加<color={TextColor.Blue}>{defAddtionalFix}</color>/{defAddtional}内伤/外伤抵御. \n" +
            $"(<color={MasteryColor}>修炼大成后增加{attributes}</color>)";
    }

    public override void Enhance(float factor)
    {
        base.Enhance(factor);
        Improve(factor);
    }

    /// <summary>
    /// Leaves the attributes alone, unlike FamilyImprove; 85 health becomes 127.
    /// </summary>
    protected override void SectImprove()
    {
        hpAddtional = (int)(hpAddtional * 1.5f);
        defAddtional = (int)(defAddtional * 1.5f);
    }

    protected override void FamilyImprove() => Improve(1.7f);

    void Improve(float factor)
    {
        hpAddtional = Raised(hpAddtional, factor);
        defAddtional = Raised(defAddtional, factor);
        attAmounts = [.. attAmounts.Select(more => more with { addAmount = Raised(more.addAmount, factor) })];
    }

    /// <summary>
    /// Level 0 gives a tenth and level 9 already the whole; 85 at level 4 is 42.5, cut to 42.
    /// </summary>
    int AtLevel(int amount) => Level > 9 ? amount : (int)((Level + 1) / 10f * amount);
}
