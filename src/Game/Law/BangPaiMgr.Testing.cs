/*
 * Offers commands that move gang members to the player or report on the gangs as text. Both moving
 * commands go through BringToPlayer for each chosen member and refresh the map signs once at the
 * end, when everybody is in place.
 */
namespace Canglan.Game.Law;

/// For whoever tries the gangs out: the play tool's "get" calls these, and prints what they answer.
partial class BangPaiMgr
{
    const int PickedFrom = 5;

    /// <summary>Brings one of the five highest to the player, who then knows them.</summary>
    public static string SpawnRandomMemberNearPlayer()
    {
        // Sorting by weight puts leaders (100) before 贼首 (75) and 头目 (50), so with three leaders
        // out, only two places are left for lower ranks.
        var highest = AllMembers.Where(member => member is { hasDead: false, hasSpawnedInWorld: true })
            .OrderByDescending(member => BangPaiData.GetTypeWeight(member.type)).Take(PickedFrom).ToArray();
        if (highest.Random() is not { } member) return "[帮派系统] 没有已解锁的存活成员（需要先消灭部分 Member 来解锁 TouMu 等）";
        BringToPlayer(member, Helper.Between(2, 5));
        RefreshSigns();
        return Describe(member);
    }

    public static string SpawnAllAliveMembersNearPlayer()
    {
        // Unlike the method above, this also takes members whose hasSpawnedInWorld is false.
        BangPaiMember[] alive = [.. AllMembers.Where(member => !member.hasDead)];
        foreach (var member in alive) BringToPlayer(member, Helper.Between(3, 7));
        RefreshSigns();
        return $"[帮派系统] 已将 {alive.Length} 个存活成员刷新到玩家附近";
    }

    public static string ShowBangPaiUnlockStatus() => string.Join('\n',
        allBangPai.Select(gang => $"=== 帮派: {gang.bangPaiName} (ID: {gang.bangPaiID}) === {gang.GetUnlockStatusDesc()}"));

    public static string ShowAllMemberPositions() =>
        $"=== 所有帮派成员位置 ===\n{string.Join('\n', AllMembers.Select(Describe))}\n玩家位置: {GameData.I.currentPos}";

    static void BringToPlayer(BangPaiMember member, int radius)
    {
        // The character is made before the member is marked as found, so that EnsureRevealed has a
        // person whose type and icon it can set.
        BangPaiWorldSpawner.CreateCharacterForMember(member);
        HandleMemberFound(member);
        // The new round is drawn from this cell and begins with it, so index 0 matches where the
        // member stands.
        member.currentLocation = BangPaiWorldSpawner.AddRandomOffset(GameData.I.currentPos, radius);
        (member.patrolPoints, member.patrolIndex) = (BangPaiWorldSpawner.GenerateRandomPath(member.currentLocation), 0);
    }

    static string Describe(BangPaiMember member) => $"  {member.bangPaiData.bangPaiName} - {member.memberName} ({member.type}): "
        + $"位置={member.currentLocation}, 生成={member.hasSpawnedInWorld}, 已发现={member.hasFound}, 死亡={member.hasDead}";
}
