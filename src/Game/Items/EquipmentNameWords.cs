/*
 * Supplies EquipmentNameGenerator with front words for a grade and back words for a kind, grouped
 * by length so that it can pick pairs of a fitting total. The tables are built once by Words and
 * only read afterwards.
 */
namespace Canglan.Game.Items;

/// <summary>The words that names of equipment are made of, by their length.</summary>
static class EquipmentNameWords
{
    /// <summary>
    /// The index is the grade, 0 to 6. A repeated word is drawn more often: 曜 fills 3 of the 12
    /// places at grade 5.
    /// </summary>
    static readonly ILookup<int, string>[] byRarity =
    [
        Words("凡 朴 旧 素 灰 浅 寒 薄 简 微 朦 旧"),
        Words("素 清 淡 简 轻 稳 幽 净 韵 宁 青 雅"),
        Words("良 秀 青 雅 清 明 润 韵 怡 端 和 正"),
        Words("优 玄 灵 曜 霜 凌 映 澄 辉 华 锐 凝"),
        Words("精 玄 灵 曜 霜 锐 耀 凌 凝 辉 澄 映"),
        Words("绝 凌 圣 神 天 玄 曜 煌 烈 曜 极 曜"),
        Words("传 圣 龙 帝 天极 神曜 皇赐 圣曜 龙魂 天霄 帝曜 神威"),
    ];

    static readonly ILookup<int, string> ofNoRarity = Words("凡 素 清 灵 玄");

    /// <summary>
    /// From grade 3 a name wants 4 or 5 characters, so a front of one needs a back of at least
    /// three.
    /// </summary>
    static readonly Dictionary<string, ILookup<int, string>> bySubType = new()
    {
        ["剑"] = Words("霜剑 秋水剑 断浪剑 青锋剑 流光剑 飞雪剑 苍影剑 鸣雷剑 寒星剑 孤月剑 逐风剑 绝影剑 破霄剑 映雪剑 清晖剑"),
        ["刀"] = Words("破军刀 寒月刀 裂风刀 追影刀 飞虹刀 断潮刀 长夜刀 天罡刀 霜魄刀 赤焰刀 孤狼刀 青霜刀 玄雷刀 覆雪刀"),
        ["拳套"] = Words("碎岳拳 裂影拳 破风拳 踏云拳 凌空拳 雷霆拳 疾影拳 刚魄拳 惊涛拳 落星拳 青罡拳 寒霜拳"),
        ["飞镖"] = Words("夺魂镖 追星镖 流影镖 裂空镖 寒芒镖 飞雨镖 破影镖 断月镖 穿云镖 夜行镖"),
        ["扇"] = Words("清风扇 寒云扇 流霞扇 飞雪扇 暮烟扇 落星扇 逐月扇 青霞扇 映雪扇 凌波扇"),
        ["鞭"] = Words("流电鞭 裂风鞭 惊雷鞭 寒霜鞭 追影鞭 破空鞭 天罡鞭 青藤鞭 断潮鞭 玄影鞭"),
        ["帽"] = Words("青纹帽 护心帽 凝霜帽 云影帽 寒玉帽 玄丝帽 夜行帽 轻羽帽"),
        ["胸甲"] = Words("玄甲 龙鳞甲 山纹甲 寒铁甲 重岳甲 霜影甲 云纹甲 碧鳞甲 玄铁甲 青罡甲"),
        ["鞋"] = Words("疾风鞋 踏云鞋 夜行鞋 追月鞋 轻羽鞋 落影鞋 凌波鞋 逐风鞋 寒星鞋 清影鞋"),
        ["手镯"] = Words("寒玉镯 星纹镯 流光镯 青藤镯 云纹镯 碧影镯 清辉镯 霜魂镯"),
        ["玉佩"] = Words("凝月佩 龙纹佩 清辉佩 玄玉佩 雪影佩 霜魂佩 碧霞佩 流云佩"),
        ["物件"] = Words("灵珠 玄石 青符 古木 寒玉 灵木 星石 金符 幽石 霜珠"),
    };

    public static ILookup<int, string> Fronts(int rarity) =>
        rarity >= 0 && rarity < byRarity.Length ? byRarity[rarity] : ofNoRarity;

    /// <summary>A kind without words of its own goes by its unit; what isn't made here, such as a mount, is a 器.</summary>
    public static ILookup<int, string> Backs(string subType) => bySubType.GetValueOrDefault(subType)
        ?? Words(EquipmentFactory.GetItemUnit(subType) is { Length: > 0 } unit ? unit : "器");

    /// <summary>
    /// Words must be parted by exactly one space: two would make an empty word of length 0, and the
    /// generator reads a back word's first character.
    /// </summary>
    static ILookup<int, string> Words(string words) => words.Split(' ').ToLookup(word => word.Length);
}
