namespace Canglan.Game.Missions;

/// <summary>An errand for somebody, who will like the player better for it and mostly owe a favour.</summary>
[MessagePackObject(true)]
public abstract class CharacterMission : MissionBase
{
    const int RelationImproveValue = 5, MostRenQing = 10;

    /// What its end adds to the giver's liking.
    public int relationShipImpove;

    /// The id of the giver.
    public string targetCharacterSnc = "";

    /// What its end has brought: liking and favour.
    public int relationRewardAmount, renQingRewardAmount;

    /// <summary>What the giver speaks of while the player is about it; empty when there are no words for this errand.</summary>
    [IgnoreMember] public virtual string TalkKey => "";

    /// <summary>The id of whoever it is about, besides the giver.</summary>
    [IgnoreMember] public virtual string TargetId => "";

    protected CharacterBehavior? Giver => Find(targetCharacterSnc);

    /// <summary>What is said when all is done, by the player unless somebody else speaks.</summary>
    protected virtual string LastWords => "";
    protected virtual Character Speaker => GameData.Player;

    public override bool HasRenQing() => true;
    public override string GetDes() => missionDes;

    public override IEnumerable<string> GetRewardLines()
    {
        yield return $"好感+{relationShipImpove}";
        if (HasRenQing()) yield return "人情+1";
        if (missionReward > 0) yield return $"{missionReward}文钱";
    }

    public bool IsAbout(string characterId) => targetCharacterSnc == characterId || TargetId == characterId;

    public string GetReward() => string.Join("\r\n", GetRewardLines());

    /// <summary>Whoever gave it may have died meanwhile; then only coins are left.</summary>
    public override void MissionComplet()
    {
        if (HasRenQing()) RewardRenQing(1);
        CompleteBaseMission();
        GameData.I.characterEvent.characterMissionCount++;
        if (Giver?.character is { } giver)
        {
            giver.relationWithPlayer += relationRewardAmount = relationShipImpove;
            MessageUI.Tell($"你与{giver.cNamhe}的好感上升为{Liking.Number(giver.RelationWithPlayer)}");
            giver.AddNpcMemory(NpcMemorySourceType.Player, (int)PlayerMemoryActionType.MissionComplete);
        }
        ShowRewardPanelIfNeeded();
        if (LastWords is not "" and var words) Speak("last words", () =>
        {
            TalkMgr.I.Show(Speaker, words, isLeft: Speaker.IsPlayer, interaction: false);
            return Task.CompletedTask;
        });
    }

    public void RewardRenQing(int amount)
    {
        if (Giver?.character is not { } giver) return;
        renQingRewardAmount = amount;
        giver.renQingToPlayer = Math.Min(giver.renQingToPlayer + amount, MostRenQing);
        if (giver.renQingToPlayer == MostRenQing) MessageUI.Tell($"人情最多拥有{MostRenQing}点");
        MessageUI.Tell($"你拥有{ColorMgr.Package(giver.cNamhe, ColorMgr.GetRarityColor(Rarity.LiuPin))}{giver.renQingToPlayer}点人情");
    }

    public override IEnumerable<ViewData> BuildRewardViewDatas()
    {
        foreach (var card in base.BuildRewardViewDatas()) yield return card;
        if (relationRewardAmount > 0) yield return CreateRewardViewData("关系", relationRewardAmount, "icon_关系");
        if (renQingRewardAmount > 0) yield return CreateRewardViewData("人情", renQingRewardAmount, "icon_人情");
    }

    /// <summary>Makes an errand somebody's.</summary>
    protected static T Ask<T>(CharacterBehavior giver, T errand, string name, string words) where T : CharacterMission
    {
        (errand.sncCode, errand.targetCharacterSnc) = (Helper.GetSNCCode(), giver.character.characterId);
        (errand.missionName, errand.missionDes, errand.relationShipImpove) = (name, words, RelationImproveValue);
        (errand.baseLoc, errand.range, errand.exsitTime) = (giver.currentPos, Helper.Between(6, 9), Helper.Between(12, 17));
        return errand;
    }

    /// <summary>Null for whoever doesn't live any more.</summary>
    protected static CharacterBehavior? Find(string id) =>
        CharacterMgr.Instance.GetCharacterById(id) is { IsInWorld: true } person ? person : null;

    /// <summary>Where somebody is to be found, also in prison; null if nowhere.</summary>
    protected static Loc? WhereIs(string id) => Find(id) is not { } person ? null
        : GameData.World.cityDatas.GetValueOrDefault(person.GetPrisonCityId())?.loc ?? person.currentPos;
}
