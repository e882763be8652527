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
    public void UpGrade() => throw new NotImplementedException();

    /// <summary>What a level of the skill is good for; empty at level 0.</summary>
    public static string GetDes(string id, int level) => throw new NotImplementedException();
}
