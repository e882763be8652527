namespace Canglan.Game.Martial;

/// <summary>The bonuses of classics, by category.</summary>
public sealed class DianJiSoMgr : MonoSingleton<DianJiSoMgr>
{
    public readonly OrderedDictionary<string, DianJiEffectSO> dic = [];
}
