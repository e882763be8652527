/*
 * Holds plain numbers that the steps of a combat refresh fill from gear, sect and skills. Setting
 * a block to default makes each number 0, which is how a refresh empties it. Assigning a block
 * copies it, so code that means to change one in place takes it by ref.
 */
namespace Canglan.Game.Characters;

/// <summary>
/// One block of attribute values; a person has three. Saves hold them by position: add new ones only at the end.
/// </summary>
[MessagePackObject]
public partial record struct AttInfos
{
    [Key(0)] public int jin;
    [Key(1)] public int mu;
    [Key(2)] public int shui;
    [Key(3)] public int huo;
    [Key(4)] public int tu;
    /// <summary>
    /// These six don't follow the order of the Attributes enum: lingMin comes before wuxing here.
    /// Go through Get and Add instead of counting positions.
    /// </summary>
    [Key(5)] public int gengu;
    [Key(6)] public int qili;
    [Key(7)] public int congHui;
    [Key(8)] public int lingMin;
    [Key(9)] public int wuxing;
    [Key(10)] public int meili;
    [Key(11)] public int waiAtt;
    [Key(12)] public int neiAtt;
    [Key(13)] public int waiDef;
    [Key(14)] public int neiDef;
    [Key(15)] public int speed;
    [Key(16)] public int evade;
    [Key(17)] public int critical;
    [Key(18)] public float criticalDamage;
    [Key(19)] public int huixin;
    [Key(20)] public int huixinDam;
    [Key(21)] public int chaizhao;
    [Key(22)] public int shanbi;
    [Key(23)] public int mingzhong;
    [Key(24)] public int chuanjia;
    [Key(25)] public int huajie;
    /// <summary>
    /// Forged 炎阳, 阴寒, 筋韧, 击骨 and 脉络 go into these five in this order, and their resistances into
    /// the five Def fields below.
    /// </summary>
    [Key(26)] public int ranshao;
    [Key(27)] public int hanbing;
    [Key(28)] public int leidian;
    [Key(29)] public int dadi;
    [Key(30)] public int kongqi;
    [Key(31)] public int huajieDef;
    [Key(32)] public int ranshaoDef;
    [Key(33)] public int hanbingDef;
    [Key(34)] public int leidianDef;
    [Key(35)] public int dadiDef;
    [Key(36)] public int kongqiDef;
    [Key(37)] public float quanfa;
    [Key(38)] public float daofa;
    [Key(39)] public float jiuliu;
    [Key(40)] public float qimen;
    [Key(41)] public float neiFinalAttFix;
    [Key(42)] public float waiFinalAttFix;
    /// <summary>
    /// The skill LIANTI lowers these two, whereas LIANWU raises the two above.
    /// </summary>
    [Key(43)] public float neiDamageDefFix;
    [Key(44)] public float waiDamageDefFix;
    [Key(45)] public float finalNeiHurtFix;
    [Key(46)] public float finalWaiHurtFix;
    [Key(47)] public float neiDefIgnore;
    [Key(48)] public float waiDefIgnore;
    [Key(49)] public float waishangShangbingRate;
    [Key(50)] public float neishangShangbingRate;
    [Key(51)] public float speedFix;
}
