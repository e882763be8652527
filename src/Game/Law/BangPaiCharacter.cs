namespace Canglan.Game.Law;

/// <summary>A member of a gang.</summary>
[MessagePackObject(true)]
public sealed class BangPaiCharacter : Character
{
    public string bangPaiName = "", bangPaiTitle = "";
    public BangPaiCharacterType bangPaiType = BangPaiCharacterType.Member;

    /// <summary>The player knows what they are. Everybody else in a gang passes for an ordinary person.</summary>
    [IgnoreMember] public bool IsRevealed => type == CharacterType.BangPaiMember;

    public static string GetBangPaiTitleText(BangPaiCharacterType rank) => rank switch
    {
        BangPaiCharacterType.Leader => "帮主",
        BangPaiCharacterType.ZeiShou => "贼首",
        BangPaiCharacterType.TouMu => "头目",
        _ => "成员",
    };

    public void ApplyBangPaiInfo(BangPaiData? gang, BangPaiMember? member)
    {
        type = CharacterType.BangPaiMember;
        if (gang != null) bangPaiName = gang.bangPaiName;
        if (member != null) bangPaiType = member.type;
        bangPaiTitle = GetBangPaiTitleText(bangPaiType);
    }
}
