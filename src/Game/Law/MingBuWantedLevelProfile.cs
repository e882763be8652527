namespace Canglan.Game.Law;

/// <summary>Who is sent for somebody as wanted as that.</summary>
/// <param name="StrengthMultiplier">How much of the player's martial score each of them has.</param>
/// <param name="DisplayName">Their rank, which is also their name.</param>
public sealed record MingBuWantedLevelProfile(int MemberCount, float StrengthMultiplier, string DisplayName)
{
    static readonly (int From, MingBuWantedLevelProfile Profile)[] levels =
    [
        (70, new(3, 2, "皇家名捕")),
        (60, new(3, 1.65f, "天下名捕")),
        (50, new(3, 1.55f, "名捕")),
        (40, new(3, 1.35f, "捕头")),
        (30, new(2, 1.35f, "捕头")),
        (20, new(1, 1.35f, "捕头")),
        (15, new(1, 1.25f, "捕头")),
        (10, new(1, 1.1f, "捕头")),
        (5, new(1, 1, "捕快")),
    ];

    static readonly MingBuWantedLevelProfile runner = new(1, 0.7f, "衙役");

    public static MingBuWantedLevelProfile Create(float badFrame) =>
        Array.Find(levels, level => badFrame >= level.From).Profile ?? runner;
}
