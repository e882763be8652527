namespace Canglan.Game.Martial;

/// <summary>The bonuses of classics, by category.</summary>
public sealed class DianJiSoMgr : MonoSingleton<DianJiSoMgr>
{
    public readonly OrderedDictionary<string, DianJiEffectSO> dic = [];

    protected override void Awake()
    {
        base.Awake();
        foreach (var effect in Host.Current.Content.Assets<DianJiEffectSO>("DianJiEffectSO", effect => effect.targetSkill))
        {
            effect.targetSkill = BookJiYiAliasHelper.NormalizeTargetSkill(effect.targetSkill, "");
            dic.Add(effect.targetSkill, effect);
        }
    }
}
