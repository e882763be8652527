namespace Canglan.Game.Law;

/// Who stands where.
partial class BangPaiMgr
{
    /// <summary>Everybody in the world, by cell, also those who have no face yet.</summary>
    public static ILookup<Loc, BangPaiMember> MembersByLocation =>
        AllMembers.Where(member => member.IsAbout).ToLookup(member => member.currentLocation);

    public static IEnumerable<BangPaiMember> GetBangPaiMembersAtLocation(Loc loc) =>
        AllMembers.Where(member => member.currentLocation == loc && member.IsAbout);

    /// <summary>Whom the player can meet on a cell.</summary>
    public static IEnumerable<CharacterBehavior> GetBangPaiMemberBehaviorsAtLocation(Loc loc) =>
        GetBangPaiMembersAtLocation(loc).Select(member => member.Behavior).OfType<CharacterBehavior>();

    /// <summary>Whoever came back from the dead shows a new face when the player comes, but only one at a time.</summary>
    public static void OnPlayerMove(Loc loc)
    {
        if (GetBangPaiMembersAtLocation(loc).FirstOrDefault() is { } member) BangPaiWorldSpawner.CreateCharacterForMember(member);
    }
}
