namespace Canglan.Game.Martial;

/// <summary>What the classics of a category give the player, and from how many points on.</summary>
public sealed class DianJiEffectSO
{
    public string targetSkill = "";
    public List<DianJiEffectData> allDatas = [];
}

public sealed class DianJiEffectData
{
    public int unLock;

    /// 气血, 攻击, 防御, 会心 or 命中.
    public string type = "";
    public float amount;
    public string Des = "";
}
