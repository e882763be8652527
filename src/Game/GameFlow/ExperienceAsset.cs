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
    public void ConfigToDic(OrderedDictionary<string, float> sums) => throw new NotImplementedException();
    public string GenerateDes() => throw new NotImplementedException();
}
