namespace Canglan.Game.World;

/// <summary>A place that is there while something goes on, such as a fair. Its months are counted there.</summary>
[MessagePackObject(true)]
public abstract class WorldActivityData : InteractionData
{
    public string activityName = "", placeName = "";
    public Loc targetLoc;

    /// The months in which it is announced, begins and ends.
    public int prepareStartRound, startRound, endRound;
    public string markerId = "", encounterDetail = "";

    /// Ids of the people who come.
    public List<string> participantIds = [];

    /// <summary>It has been announced, and now it has begun.</summary>
    [IgnoreMember] public abstract bool IsOpen { get; }

    [IgnoreMember] public override int EnterCostRound => 0;

    public override Sprite? GetSprite() => SpriteMgr.GetSprite("advSign_世界活动");
    public override void OnRoundPass() { }
    [IgnoreMember] public override Action? OnClickEnter => () => MessageUI.Tell("该世界活动暂未开放");
    public override string GetName() => activityName;
    public override string GetDes() => BuildDetail();
    public override string GetDes_Second() => " ";
    public override string GetTimeLeftText() => roundLeft < 1 ? "即将结束" : base.GetTimeLeftText();

    public virtual string GetSignSubTitle() => placeName;

    public virtual void EnsureIdentity()
    {
        if (markerId == "") markerId = Guid.NewGuid().ToString("N");
        if (sncCode == "") sncCode = markerId;
        if (advType == "") advType = TYPE_WORLD_ACTIVITY;
    }

    public virtual void SyncCurrentPos() => currentPos = targetLoc;
    public virtual void UpdateRoundLeft(int currentRound) => roundLeft = Math.Max(0, endRound - currentRound);
    public abstract string BuildDetail();
}
