namespace Canglan.Game.Martial;

/// <summary>How far a person has come in one craft skill.</summary>
[MessagePackObject(true)]
public sealed class JiYiData
{
    public const string TRADE = "买卖", NEIXIU = "内修", LIANTI = "炼体", SHENFA = "身法", LIANWU = "练武", YISHU = "医术",
        ZHIZUO = "制作", JIANREN = "坚韧", XUESHI = "学识", SHENGCUN = "生存", JINGMIAO = "精妙", JIAOCHENG = "脚程",
        SHOUYI = "手艺", KOUCAI = "口才", KANTAN = "勘探";

    public string id = "";

    /// 0 to 100; set it through <see cref="Level"/>.
    public int level;

    /// Gathered towards the next level.
    public float exp;

    [IgnoreMember] public int Level
    {
        get => level;
        set => level = Math.Clamp(value, 0, 100);
    }

    /// <summary>The experience that it takes to leave this level.</summary>
    public float GetNextLevel() => 10 * MathF.Pow(level + 1, 0.95f);

    public bool CheckUpgrade() => exp >= GetNextLevel();

    /// <summary>Spends the experience on as many levels as it pays for.</summary>
    public void UpGrade()
    {
        do
        {
            exp -= GetNextLevel();
            Level++;
        }
        while (CheckUpgrade());
        exp = Math.Max(0, exp);
    }

    /// <summary>
    /// What a level of the skill is good for; empty at level 0. For 制作 and 勘探 it tells what the player has from them, whoever is
    /// asked about.
    /// </summary>
    public static string GetDes(string id, int level)
    {
        if (level == 0) return "";
        return id switch
        {
            TRADE => $"提高物品的({Percent(0.05f, 0.65f)})售价",
            NEIXIU => $"增加({Blue($"{40 * MathF.Pow(level, 1.05f):0}")})资质上限",
            LIANTI => $"增加({Percent(0.05f, 0.65f)})防御效率",
            SHENFA => $"增加({Percent(0.02f, 0.7f)})速度",
            LIANWU => $"增加({Percent(0.015f, 0.65f)})攻击能力",
            YISHU => $"增加({Percent(0.075f, 0.65f)})医治伤病增量",
            ZHIZUO => $"增加({Blue($"{(int)MathF.Pow(GameData.Player.GetJiYiLevel(ZHIZUO), 1.05f)}")})制作品质",
            JIANREN => $"减少({Percent(0.05f, 0.55f)})受到伤病的几率",
            XUESHI => $"增加({Percent(0.05f, 0.82f)})技艺经验",
            SHENGCUN => $"增加({Percent(0.05f, 0.4f)})点石成金几率,与所见最高等级{Blue(Localization.GetStr($"{Gathering.BestGrade(level)}"))}",
            JINGMIAO => $"增加({Percent(0.05f, 0.75f)})拆招伤害",
            JIAOCHENG => $"减少({Percent(0.01f, 0.88f)})移动消耗时节,增加{2 * level}背包重量上限",
            SHOUYI => "增加手艺活的成功率与悄无声息的几率",
            KOUCAI => $"增加({Percent(0.03f, 0.6f)})口才辩解成功率",
            KANTAN => $"增加({Blue($"{(int)(2 * MathF.Sqrt(GameData.Player.GetJiYiLevel(KANTAN)))}%")})精力",
            _ => "",
        };

        string Percent(float first, float growth) => Blue((first * MathF.Pow(level, growth)).ToPercent() + "%");
        static string Blue(string number) => $"<color={TextColor.InkBlue}>{number}</color>";
    }
}
