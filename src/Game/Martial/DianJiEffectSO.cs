namespace Canglan.Game.Martial;

/// <summary>What the classics of a category give the player, and from how many points on.</summary>
public sealed class DianJiEffectSO
{
    public string targetSkill = "";
    public List<DianJiEffectData> allDatas = [];
}
