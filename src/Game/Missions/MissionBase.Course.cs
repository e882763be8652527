namespace Canglan.Game.Missions;

/// How a mission begins and ends.
partial class MissionBase
{
    /// <summary>
    /// The player holds it now. What it leads to is put on the map; without any ground for that it has failed.
    /// </summary>
    public virtual void OnAcectp()
    {
        if (IsRejectedByMainMissionDedup) return;
        if (!MissionPlaces.Put(this))
        {
            if (!isMainMission) Fail();
            return;
        }
        var game = GameData.I;
        if (game.currentTrack is not { } followed || followed.GetName() == "") game.CurrentFollowMission = this;
        AdventureSignManager.Instance.Refresh();
    }

    public virtual void RoundPass() => exsitTime--;

    /// <summary>Pays the player. The mission is over.</summary>
    public virtual void MissionComplet()
    {
        CompleteBaseMission();
        ShowRewardPanelIfNeeded();
    }

    /// <summary>It is over without any reward.</summary>
    public virtual void Fail()
    {
        Leave();
        MessageUI.Tell($"[任务失败]{missionName}");
    }

    /// <summary>The player holds and follows it no longer.</summary>
    public void Leave()
    {
        GameData.I.currentMissions.Remove(this);
        AdventureSignManager.Instance.CollectAdventureSign(sncCode);
        if (GameData.I.currentTrack?.GetSncCode() == sncCode) GameData.I.CurrentFollowMission = null;
    }

    public virtual string GetRewardPanelContent() =>
        missionReward > 0 ? $"[已完成{missionName}],获得{missionReward}文钱" : $"[已完成{missionName}]";

    /// <summary>What it has brought, as cards.</summary>
    public virtual IEnumerable<ViewData> BuildRewardViewDatas()
    {
        if (missionReward > 0) yield return CreateRewardViewData("文钱", missionReward, "奇遇奖励_金钱");
    }

    /// <summary>Once, and only if there is something to show.</summary>
    public void ShowRewardPanelIfNeeded()
    {
        if (rewardPanelShown) return;
        rewardPanelShown = true;
        ViewData[] rewards = [.. BuildRewardViewDatas()];
        if (rewards.Length > 0) RewardPanel.Present(GetRewardPanelContent(), rewards);
    }

    protected static ViewData CreateRewardViewData(string name, int amount, string icon) =>
        new(new DiscoverRewardViewData(name, amount, SpriteMgr.GetSprite(icon), Rarity.LiuPin), "奇遇奖励");

    /// <summary>Experience in learning from fights against people of that strength.</summary>
    protected static float LearnedFrom(int strength) => 0.9f * MathF.Pow(strength, 0.6f);

    protected void CompleteBaseMission()
    {
        const float Learned = 1.5f;
        var player = GameData.Player;
        player.OnGianJiYiExp(JiYiData.XUESHI, Learned);
        player.money += missionReward;
        if (missionReward > 0) MessageUI.Tell($"完成“{missionName}”，获得奖励{missionReward}文钱");
        Leave();
    }

    protected static void Speak(string scene, Func<Task> lines)
    {
        if (TalkMgr.IsReady) Session.I.Director.Play(scene, lines);
    }
}
