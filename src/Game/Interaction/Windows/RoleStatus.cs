/*
 * Builds a row of plaques for a character, anew at each Show: alignment, dealing and, only for
 * those with a rank, a title looked up by their place.
 */
namespace Canglan.Game.Interaction;

/// <summary>What the world says of a person, on small plaques: their nature, how they deal, and their place among the best.</summary>
public sealed class RoleStatus : Row
{
    public RoleStatus() => Gap = 14;

    public void Show(Character character)
    {
        Clear();
        this.With(AlignmentOf(character), DealingOf(character));
        if (CharacterMgr.Instance.TryGetRankIndex(character, out var place))
            Add(new Sign(Localization.GetStr($"排行头衔_{place}"), Palette.Gold));
    }

    static Sign AlignmentOf(Character character) => character.alignmentType switch
    {
        AlignmentType.Justice => new("正道", Palette.Azurite),
        AlignmentType.Evil => new("邪道", Palette.Cinnabar),
        _ => new("中立", Palette.HeavyInk),
    };

    /// <summary>
    /// Only the first style in the list counts. An empty list falls back to Easygoing, which ends
    /// in the last case, as does any style not named here.
    /// </summary>
    static Sign DealingOf(Character character) => character.dealStyles.FirstOrDefault(DealStyle.Easygoing) switch
    {
        DealStyle.KeepPromise => new("一诺千金", Palette.Gold),
        DealStyle.BreakPromise => new("背信弃义", Palette.Cinnabar),
        DealStyle.ProfitFirst => new("唯利是图", ColorMgr.Instance.SanPin),
        _ => new("不拘小节", Palette.Azurite),
    };
}
