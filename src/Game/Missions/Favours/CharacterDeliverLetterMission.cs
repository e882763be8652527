/*
 * Creates a letter errand from a giver to a distant friend and ends it once the receiver has been
 * spoken to. TryGenerate fixes the receiver's name, the distance and the pay when the letter is
 * written, while GetLoc follows the receiver as they move. Session.I.LetterReceivers is shared
 * state: ids are added here, and whoever is in it is not picked. DeliverToReceiver plays both
 * lines, marks the letter as delivered and only then completes the mission.
 */
namespace Canglan.Game.Missions;

/// <summary>A letter to a friend of the giver, who lives far away. It pays by the distance.</summary>
[MessagePackObject(true)]
public sealed class CharacterDeliverLetterMission : CharacterMission
{
    /// <summary>
    /// The distance must be above the threshold, so 40 is refused and 41 is the nearest that
    /// counts, paying 41 × 50 = 2050.
    /// </summary>
    const int RelationDistanceThreshold = 40, RewardPerDistance = 50, DefaultExistTime = 24;

    static readonly string[] MissionDescTemplates =
    [
        "请替我把信送给{收信人}，此事切勿耽误。", "这封信务必交到{收信人}手上，劳烦你走一趟。", "有要紧事要告知{收信人}，请你代为送信。",
    ];

    static readonly string[] ReceiverTalks =
        ["原来是{委托人}的信，多谢你特地送来。", "信件已收到，请代我向{委托人}问候。", "{委托人}托你送信？辛苦了，这份心意我记下。"];

    static readonly string[] PlayerReplyTalks = ["信已送到，若无他事，我先告辞。", "这是{委托人}的信，请收好。", "交付完毕，告辞。"];

    static readonly string[] RewardReasonTemplates =
        ["因{委托人}与{收信人}相距{距离}里，特此加奖。", "远距离送信（{距离}里），故予奖励。", "跨区代送信件（{距离}里），奖励更丰。"];

    public string receiverNpcId = "", receiverNpcName = "";

    /// From the giver to the receiver, when the letter was written.
    public int distance;
    public bool isDelivered;

    [IgnoreMember] public override string TalkKey => "送信";
    [IgnoreMember] public override string TargetId => receiverNpcId;

    string GiverName => Giver?.GetName() ?? "委托人";
    string ReceiverName => receiverNpcName == "" ? "收信人" : receiverNpcName;

    /// <summary>Nobody gets two letters at a time, or letters from two people in a month.</summary>
    public static CharacterDeliverLetterMission? TryGenerate(CharacterBehavior giver)
    {
        var held = GameData.I.currentMissions.OfType<CharacterDeliverLetterMission>().ToArray();
        if (Array.Exists(held, letter => letter.targetCharacterSnc == giver.character.characterId)) return null;
        // Receivers of letters still held are barred as well as those in the session's set, so a
        // held letter counts even if the set doesn't list its receiver.
        var expecting = held.Select(letter => letter.receiverNpcId).Concat(Session.I.LetterReceivers).ToHashSet();
        // Find gives null for those no longer living, and OfType drops these nulls.
        var friends = giver.character.allRelations.Except(expecting).Select(Find).OfType<CharacterBehavior>();
        var receiver = friends.Where(CanReceive).ToArray().Random();
        if (receiver == null) return null;

        var (id, name) = (receiver.character.characterId, receiver.GetName());
        // Recorded only once a receiver is found, so an attempt that fails bars nobody.
        Session.I.LetterReceivers.Add(id);
        var errand = Ask(giver, new CharacterDeliverLetterMission
        {
            receiverNpcId = id, receiverNpcName = name, targetLoc = receiver.currentPos, distance = DistanceTo(receiver),
            missionReward = RewardPerDistance * DistanceTo(receiver),
        }, "代送书信", MissionDescTemplates.Random().Replace("{收信人}", name));
        // Replaces the lifetime that Ask has just drawn, so it has to come after that call.
        errand.exsitTime = DefaultExistTime;
        return errand;

        bool CanReceive(CharacterBehavior friend) => DistanceTo(friend) > RelationDistanceThreshold
            && !friend.IsInPrison() && !FunctionalCharacterHelper.IsFunctional(friend.character);
        int DistanceTo(CharacterBehavior friend) => Loc.Dictence(giver.currentPos, friend.currentPos);
    }

    public override bool HasRenQing() => false;
    public override Sprite? GetIcon() => SpriteMgr.GetSprite("世界图标_送信") ?? base.GetIcon();
    /// <summary>
    /// Follows the receiver, into prison too. If they no longer live, the place where they were at
    /// the time of writing is used.
    /// </summary>
    public override Loc GetLoc() => WhereIs(receiverNpcId) ?? targetLoc;
    public override bool HasDistance() => GetLoc() != default;
    public override string GetSubdes() => $"送信对象：{ReceiverName}{(distance < 1 ? "" : $"，距离{distance}里")}";
    public override string GetDes() => $"{missionDes}\r\n委托人：{GiverName}\r\n收信人：{ReceiverName}";

    public override string GetRewardPanelContent() =>
        $"[已完成{missionName}]\r\n{Fill(RewardReasonTemplates)}{(missionReward > 0 ? $"\r\n获得{missionReward}文钱" : "")}";

    /// <summary>A word from each, and the letter is delivered.</summary>
    public async Task DeliverToReceiver(CharacterBehavior receiver)
    {
        // After delivery a further call ends here, before any talk or reward.
        if (isDelivered) return;
        await receiver.Talk(Fill(ReceiverTalks));
        await TalkMgr.I.Say(GameData.Player, Fill(PlayerReplyTalks), isLeft: true);
        // Set before completion, so that whatever completion triggers already sees the letter as
        // delivered.
        isDelivered = true;
        MissionComplet();
    }

    /// <summary>
    /// One line is drawn and all three placeholders are tried on it; those it lacks change nothing.
    /// </summary>
    string Fill(string[] lines) =>
        lines.Line().Replace("{委托人}", GiverName).Replace("{收信人}", ReceiverName).Replace("{距离}", $"{distance}");
}
