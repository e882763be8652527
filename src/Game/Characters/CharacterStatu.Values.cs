/*
 * Gives the effective value of each attribute by adding up the layers that the class stores.
 * Nothing is cached: a change in self, addtional or sect shows at the next read, while the fields
 * that Refresh fills wait for the next refresh. Elements and main attributes go through Whole,
 * which takes in the sect and the share from arts; the rest are plain sums of self and addtional.
 * The two Get methods pick a value by its enum member.
 */
namespace Canglan.Game.Characters;

partial class CharacterStatu
{
    /// <summary>
    /// The class is serialized by member name, so IgnoreMember keeps these computed values out of
    /// the saved data.
    /// </summary>
    [IgnoreMember] public int jin => Whole(addtionGongFa.jin, self.jin, addtional.jin, sect.jin);
    [IgnoreMember] public int mu => Whole(addtionGongFa.mu, self.mu, addtional.mu, sect.mu);
    [IgnoreMember] public int shui => Whole(addtionGongFa.shui, self.shui, addtional.shui, sect.shui);
    [IgnoreMember] public int huo => Whole(addtionGongFa.huo, self.huo, addtional.huo, sect.huo);
    [IgnoreMember] public int tu => Whole(addtionGongFa.tu, self.tu, addtional.tu, sect.tu);
    /// <summary>
    /// Refresh draws on these six for health, attack, defence and speed, so a change here moves
    /// several numbers at once.
    /// </summary>
    [IgnoreMember] public int gengu => Whole(addtionGongFa.gengu, self.gengu, addtional.gengu, sect.gengu);
    [IgnoreMember] public int qili => Whole(addtionGongFa.qili, self.qili, addtional.qili, sect.qili);
    [IgnoreMember] public int congHui => Whole(addtionGongFa.conghui, self.congHui, addtional.congHui, sect.congHui);
    [IgnoreMember] public int lingMin => Whole(addtionGongFa.lingmin, self.lingMin, addtional.lingMin, sect.lingMin);
    [IgnoreMember] public int wuxing => Whole(addtionGongFa.wuxing, self.wuxing, addtional.wuxing, sect.wuxing);
    [IgnoreMember] public int meili => Whole(addtionGongFa.meili, self.meili, addtional.meili, sect.meili);

    /// <summary>
    /// From here on neither the sect nor the share from arts counts.
    /// </summary>
    [IgnoreMember] public float quanfa => self.quanfa + addtional.quanfa;
    [IgnoreMember] public float daofa => self.daofa + addtional.daofa;
    [IgnoreMember] public float jiuliu => self.jiuliu + addtional.jiuliu;
    [IgnoreMember] public float qimen => self.qimen + addtional.qimen;
    [IgnoreMember] public float neishangRate => self.neishangShangbingRate + addtional.neishangShangbingRate;
    [IgnoreMember] public float waiShangRate => self.waishangShangbingRate + addtional.waishangShangbingRate;
    /// <summary>
    /// Life experiences raise the self half, the effect of the two strongest elements the addtional
    /// half.
    /// </summary>
    [IgnoreMember] public float neiAttFinalFix => self.neiFinalAttFix + addtional.neiFinalAttFix;
    [IgnoreMember] public float waiAttFinalFix => self.waiFinalAttFix + addtional.waiFinalAttFix;
    /// <summary>
    /// Defence from life experiences lowers the self half, so this sum can be negative.
    /// </summary>
    [IgnoreMember] public float neiDamageFinalFix => self.neiDamageDefFix + addtional.neiDamageDefFix;
    [IgnoreMember] public float waiDamageFinalFix => self.waiDamageDefFix + addtional.waiDamageDefFix;

    /// <summary>
    /// For huixin, chaizhao, shanbi, mingzhong, chuanjia and huajie, Refresh overwrites the
    /// addtional half from the elements. What is added there earlier is lost; the self half stays.
    /// </summary>
    [IgnoreMember] public int huixin => self.huixin + addtional.huixin;
    [IgnoreMember] public int chaizhao => self.chaizhao + addtional.chaizhao;
    [IgnoreMember] public int huixinDam => self.huixinDam + addtional.huixinDam;
    [IgnoreMember] public int shanbi => self.shanbi + addtional.shanbi;
    [IgnoreMember] public int mingzhong => self.mingzhong + addtional.mingzhong;
    [IgnoreMember] public int chuanjia => self.chuanjia + addtional.chuanjia;
    [IgnoreMember] public int huajie => self.huajie + addtional.huajie;
    /// <summary>
    /// Refresh doesn't write these ten, so what stands in addtional before it still counts after
    /// it.
    /// </summary>
    [IgnoreMember] public int ranshao => self.ranshao + addtional.ranshao;
    [IgnoreMember] public int hanbing => self.hanbing + addtional.hanbing;
    [IgnoreMember] public int leidian => self.leidian + addtional.leidian;
    [IgnoreMember] public int dadi => self.dadi + addtional.dadi;
    [IgnoreMember] public int kongqi => self.kongqi + addtional.kongqi;
    [IgnoreMember] public int ranshaoDef => self.ranshaoDef + addtional.ranshaoDef;
    [IgnoreMember] public int hanbingDef => self.hanbingDef + addtional.hanbingDef;
    [IgnoreMember] public int leidianDef => self.leidianDef + addtional.leidianDef;
    [IgnoreMember] public int dadiDef => self.dadiDef + addtional.dadiDef;
    [IgnoreMember] public int kongqiDef => self.kongqiDef + addtional.kongqiDef;

    /// <summary>
    /// Two members are spelled unlike their values: Liqi reads qili and Congying reads congHui. An
    /// unlisted member gives 0, which can't be told from a true zero.
    /// </summary>
    public int Get(Attributes attribute) => attribute switch
    {
        Attributes.GenGu => gengu,
        Attributes.Liqi => qili,
        Attributes.Congying => congHui,
        Attributes.Wuxing => wuxing,
        Attributes.LingMin => lingMin,
        Attributes.MeiLi => meili,
        _ => 0,
    };

    /// <summary>
    /// The value may be negative, and AddElements gives a negative element a meaning of its own.
    /// </summary>
    public int Get(WuXingXiangXing phase) => phase switch
    {
        WuXingXiangXing.Jin => jin,
        WuXingXiangXing.Mu => mu,
        WuXingXiangXing.Shui => shui,
        WuXingXiangXing.Huo => huo,
        WuXingXiangXing.Tu => tu,
        _ => 0,
    };

    /// <summary>
    /// The layers are summed before the share applies, and the result is cut towards zero: 10 + 5 +
    /// 3 with a share of 0.25 gives 22.
    /// </summary>
    static int Whole(float more, int self, int addtional, int sect) => More(more, self + addtional + sect);
}
