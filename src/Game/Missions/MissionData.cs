/*
 * Adds a title, a grade of difficulty and an optional reward item to a mission, and derives
 * training points, a danger check and reward texts from them. Completion pays the coins and takes
 * the mission off the player's list, then gives training and the item, then calls Thank, and only
 * afterwards shows the panel. Subclasses override Thank for their words; giving up goes through
 * Fail and pays nothing.
 */
namespace Canglan.Game.Missions;

/// <summary>A mission from the board of a town or village.</summary>
[MessagePackObject(true)]
public abstract class MissionData : MissionBase
{
    /// Who can hope to manage it.
    public string currentTitle = "";
    public MissionReward? reward;
    public MissionDiffcultType diffcultType;
    public string miss_Type = "";

    /// <summary>The training points that it brings.</summary>
    [IgnoreMember] public virtual (int Min, int Max) LiLianRange
    {
        get
        {
            // A title at index 0 gives 5500, so share is 1100: Easy 1375 to 2200, Normal 1925 to
            // 3025, Hard 2475 to 3575. None yields (0, 0).
            var share = LiLianHelper.GetLiLianByTiTle(currentTitle) / 5;
            return diffcultType switch
            {
                MissionDiffcultType.Easy => ((int)(share * 1.25f), share * 2),
                MissionDiffcultType.Normal => ((int)(share * 1.75f), (int)(share * 2.75f)),
                MissionDiffcultType.Hard => ((int)(share * 2.25f), (int)(share * 3.25f)),
                _ => default,
            };
        }
    }

    protected string ColouredTitle => ColorMgr.Package(currentTitle, CharacterTypeMgr.Instance.GetColor(currentTitle));

    public override bool IsDangerous() => !CharacterTypeMgr.Instance.IsBigger(GameData.Player.title, currentTitle);

    /// <summary>The law forgives something to whoever makes himself useful.</summary>
    public override void MissionComplet()
    {
        // Not base.MissionComplet, which would show the reward panel before Thank has been called.
        CompleteBaseMission();
        var deeds = GameData.I.characterEvent;
        if (deeds.BadFrame > 1) MessageUI.Tell("你的通缉减少了");
        deeds.badFrame--;
        deeds.missionCount++;
        AchivementData.I.mission++;
        var (min, max) = LiLianRange;
        // The upper bound is exclusive; Math.Max keeps it above min, so (0, 0) draws 0.
        GameData.Player.AddLiLian(Host.Current.Random.Next(min, Math.Max(min + 1, max)));
        if (reward != null) Steps.Run("a mission's reward", reward.OnComplet);
        Thank();
        ShowRewardPanelIfNeeded();
    }

    public void GiveUp() => Fail();

    public override IEnumerable<string> GetRewardLines()
    {
        if (LiLianRange is var (min, max) && max > 0) yield return $"历练 {min}≈{max}";
        foreach (var line in base.GetRewardLines()) yield return line;
        if (reward != null) yield return $"奖励 {reward.ResultDes()}";
    }

    public override IEnumerable<ViewData> BuildRewardViewDatas() =>
        reward == null ? base.BuildRewardViewDatas() : base.BuildRewardViewDatas().Append(reward.GetReward());

    /// <summary>What somebody has to say to that, before the player sees the reward.</summary>
    protected virtual void Thank() { }
}
