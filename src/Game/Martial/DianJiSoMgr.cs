/*
 * Loads the bonuses under the same category names as BookSOManager uses, so 手艺 is found as 巧工.
 */
namespace Canglan.Game.Martial;

/// <summary>The bonuses of classics, by category.</summary>
public sealed class DianJiSoMgr : MonoSingleton<DianJiSoMgr>
{
    public readonly OrderedDictionary<string, DianJiEffectSO> dic = Host.Current.Content.AssetsById(
        "DianJiEffectSO", (DianJiEffectSO effect) => BookJiYiAliasHelper.NormalizeTargetSkill(effect.targetSkill, ""));
}
