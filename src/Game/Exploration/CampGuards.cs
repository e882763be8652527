namespace Canglan.Game.Exploration;

/// <summary>Who comes when somebody is noticed in a camp: the more often, the stronger.</summary>
public static class CampGuards
{
    const int CampStageOneCount = 3, CampStageTwoCount = 2, MostGuards = 3;

    static readonly string[] names = ["营寨守卫", "营寨斥候", "营寨巡兵", "营寨弓手"];

    /// <summary>The grade of the guards in one of the fights of a visit, counted from 0.</summary>
    public static Rarity GradeIn(int fight, Rarity camp) => (Rarity)(int)((int)camp * fight switch
    {
        < CampStageOneCount => 0.5f,
        < CampStageOneCount + CampStageTwoCount => 0.75f,
        _ => 1,
    });

    public static List<Character> BuildEnemyCampTeam(int fight, Rarity camp)
    {
        var grade = GradeIn(fight, camp);
        var title = CharacterTypeMgr.Instance.allTitleAssets.FindAll(step => step.rarity == grade).Random().title;
        var range = LevelByAdventure.Instance.GetRange(title);
        return [.. Enumerable.Range(0, Helper.Between(1, MostGuards)).Select(_ => Guard(range))];
    }

    /// <summary>How much there is to be learned from them.</summary>
    public static float CalculateEnemyCampFinalFix(IEnumerable<Character> enemies) =>
        Math.Max(1, CharacterBehavior.GetTrainingFactor(enemies.Max(enemy => enemy.WuXue())));

    static Character Guard(RangeOfTitle range)
    {
        var least = Math.Max(1, range.min);
        var guard = CharacterMgr.Instance.GetCharacter(Host.Current.Random.Next(least, Math.Max(range.max, least + 1)));
        guard.cNamhe = names.Random();
        return guard;
    }
}
