namespace Canglan.Game.Martial;

/// <summary>One bonus for the readers of a category.</summary>
public sealed class DianJiEffectData
{
    public int unLock;

    /// 气血, 攻击, 防御, 会心 or 命中.
    public string type = "";
    public float amount;
    public string Des = "";
}
