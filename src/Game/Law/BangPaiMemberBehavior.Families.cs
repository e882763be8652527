namespace Canglan.Game.Law;

/// How the law takes the people of a gang that a martial family has for an enemy, and how both thank the player.
partial class BangPaiMemberBehavior
{
    const int MaxFamilyEnYi = 100;
    const string PoliceThanksType = "衙役致谢_世家恩义", Constable = "衙役";

    /// <summary>Whom the last victory over this member has pleased.</summary>
    MartialFamilyData? gratefulFamily;

    /// <summary>Hands the beaten member over, if a family is after the gang. Then nobody dies, and nobody else is betrayed.</summary>
    bool TryHandleMartialFamilyEnemyBangPaiWin()
    {
        gratefulFamily = GameData.World.martialFamilies.Find(family => family.enemyBangPaiId == Gang.bangPaiID);
        if (gratefulFamily == null) return false;
        if (GameData.I.CurrentFollowMission == this) GameData.I.CurrentFollowMission = null;
        member.Note(BangPaiMember.HasLost);
        GameData.World.SendNpcToPrison(this);
        ref var favour = ref gratefulFamily.relation.enqing;
        favour = (short)Math.Clamp(favour + GetFamilyEnYiAdd(member.type), 0, MaxFamilyEnYi);
        return true;
    }

    async Task ShowPoliceThanksTalk()
    {
        if (gratefulFamily is not { } family) return;
        var gain = GetFamilyEnYiAdd(member.type);
        var thanks = TalkTable.I.Find(PoliceThanksType, "一般", isMale: true, isToMale: GameData.Player.gender)
            ?? "多谢侠士出手，替地方除去一患。此番功劳，衙门记下了。";
        thanks = thanks.Replace("{世家}", family.familyName).Replace("{恩义}", $"{gain}");
        await TalkMgr.I.Say(SpriteMgr.GetSprite(Constable), Constable, thanks, isLeft: false);
        MessageUI.Tell($"世家恩义 +{gain}（{family.familyName}：{family.relation.enqing}/{MaxFamilyEnYi}）");
    }

    static int GetFamilyEnYiAdd(BangPaiCharacterType rank) => rank switch
    {
        BangPaiCharacterType.Leader => 10,
        BangPaiCharacterType.ZeiShou => 5,
        BangPaiCharacterType.TouMu => 2,
        _ => 1,
    };
}
