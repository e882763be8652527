namespace Canglan.Game.Law;

/// <summary>
/// Makes the constables, who live only for one arrest. They come from the title ladder; what the law wants beyond its top makes
/// them stronger as a whole.
/// </summary>
public static class MingBuTeamBuilder
{
    const string Portrait = "cha_名捕";
    const int MaxTitleWuXue = 9000;
    const float OverflowCap = 3, OverflowFullWuXueMultiplier = 5f / 3, OverflowEasePower = 2;

    public static List<Character> Build(float badFrame, int baseWuXue)
    {
        var profile = MingBuWantedLevelProfile.Create(badFrame);
        var wanted = (int)MathF.Round(profile.StrengthMultiplier * Math.Max(baseWuXue, 0));
        var step = ResolveDiffcultByWuXue(Math.Min(wanted, MaxTitleWuXue));
        var scale = CalculateOverflowBattleScale(wanted, MaxTitleWuXue);
        return [.. Enumerable.Range(0, profile.MemberCount).Select(_ => CreateMingBuMember(step, scale, profile.DisplayName))];
    }

    /// <summary>Rises from 1 to its cap, faster at first.</summary>
    public static float CalculateOverflowBattleScale(int rawTargetWuXue, int maxWuXue)
    {
        if (maxWuXue < 1 || rawTargetWuXue <= maxWuXue) return 1;
        var full = MathF.Round(maxWuXue * OverflowFullWuXueMultiplier);
        var share = Math.Clamp((rawTargetWuXue - maxWuXue) / (full - maxWuXue), 0, 1);
        return 1 + (OverflowCap - 1) * (1 - MathF.Pow(1 - share, OverflowEasePower));
    }

    /// <summary>The step of the ladder that the score reaches, counted from 1.</summary>
    public static int ResolveDiffcultByWuXue(int wuXue)
    {
        var ladder = CharacterTypeMgr.Instance;
        return 1 + ladder.GetIndex(ladder.GetTitle(wuXue));
    }

    static Character CreateMingBuMember(int diffcult, float overflowBattleScale, string name)
    {
        var member = CharacterMgr.Instance.GenerateCharacter(diffcult, () =>
        {
            var enemy = new EnemyCharacter();
            enemy.SetBattleStatMultiplier(overflowBattleScale);
            return enemy;
        });
        (member.gender, member.iconID, member.cNamhe) = (true, Portrait, name);
        return member;
    }
}
