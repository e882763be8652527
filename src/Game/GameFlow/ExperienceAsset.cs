namespace Canglan.Game.GameFlow;

/// <summary>Something that made a person what they are: a short story and what it gave them.</summary>
public sealed class ExperienceAsset
{
    public string id = "", nAme = "", des = "";

    /// A person has at most one of a group; "0" is none.
    public string group = "";
    public Rarity rarity;

    /// The story and all that it gives, in words.
    public string desFinal = "";
    public int gengu, qili, lingMin, conghui, wuxing, meili;

    /// Shares: 0.05 is 5 %.
    public float quanFa, daoFa, jiuLiu, qiMen, qinggong, lianti;
    public int jin, mu, shui, huo, tu, allWuXing;
    public float allGongfa, neiAtt, neiDef, waiAtt, waiDef;

    /// Levels of craft skills.
    public int shengcun, zhizuo, jiaocheng, xueshi, maimai, lianwu, rennai, yishu, xiuxin, liantiJineng, shenfa, jingmiao;

    /// <summary>Adds everything that it gives to the sums, under the shown names.</summary>
    public void ConfigToDic(OrderedDictionary<string, float> sums)
    {
        foreach (var (name, amount) in Gifts()) sums[name] = sums.GetValueOrDefault(name) + amount;
    }

    public string GenerateDes() => des + string.Concat(GiftsInWords());

    /// <summary>What it gives, under the shown names.</summary>
    public IEnumerable<(string Name, float Amount)> Gifts() => AllGifts().Where(gift => gift.Amount != 0);

    public IEnumerable<string> GiftsInWords() => Gifts().Select(gift => Describe(gift.Name, gift.Amount));

    /// <summary>A gift in words, such as +2根骨, -1金 or +5%拳法发挥.</summary>
    public static string Describe(string name, float amount)
    {
        var isShare = name == "全部功法" || name.EndsWith("发挥") || name.EndsWith("抵御");
        return (amount > 0 ? "+" : "") + (isShare ? $"{amount * 100:0}%" : $"{amount}") + name;
    }

    (string Name, float Amount)[] AllGifts() =>
    [
        ("根骨", gengu), ("气力", qili), ("灵敏", lingMin), ("聪慧", conghui), ("悟性", wuxing), ("魅力", meili),
        ("金", jin), ("木", mu), ("水", shui), ("火", huo), ("土", tu), ("五行", allWuXing),
        ("全部功法", allGongfa), ("拳法发挥", quanFa), ("刀法发挥", daoFa), ("九流发挥", jiuLiu), ("奇门发挥", qiMen),
        ("轻功发挥", qinggong), ("炼体发挥", lianti), ("内功发挥", neiAtt), ("外功发挥", waiAtt), ("内功抵御", neiDef), ("外功抵御", waiDef),
        ("生存", shengcun), ("制作", zhizuo), ("脚程", jiaocheng), ("学识", xueshi), ("买卖", maimai), ("武术", lianwu), ("忍耐", rennai),
        ("医术", yishu), ("内修", xiuxin), ("炼体", liantiJineng), ("身法", shenfa), ("精妙", jingmiao),
    ];
}
