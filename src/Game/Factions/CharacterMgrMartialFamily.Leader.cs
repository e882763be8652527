/*
 * Chooses a family's leader, records them in the family data and then strengthens them.
 * AssignFamilyLeader is the entry; it calls the two boosts, one for arts and manuals, one for
 * experiences. The members passed in must not be empty, and the one chosen must be a
 * FamilyCharacter.
 */
namespace Canglan.Game.Factions;

partial class CharacterMgrMartialFamily
{
    const float LeaderYiPinPercent = 0.3f;

    /// <summary>The highest on the ladder leads, and of several the best fighter. It makes them better still.</summary>
    static void AssignFamilyLeader(MartialFamilyData family, List<Character> members)
    {
        // Tuples compare from the left, so WuXue counts only between members whose titles have the
        // same index.
        var leader = members.MaxBy(member => (CharacterTypeMgr.Instance.GetIndex(member.originTitle), member.WuXue()))!;
        // The surname is put right before the name is copied into the family data below, so both
        // agree.
        if (!leader.cNamhe.StartsWith(family.surname))
            leader.cNamhe = NameMgr.Instance.GetNameWithSurname(family.surname, leader.gender);

        family.leaderCharacterId = leader.characterId;
        family.leaderName = leader.cNamhe;
        family.leaderTitle = leader.originTitle;
        family.leaderRoleTitle = FamilyTitles.I.PickFamilyLeaderRoleTitle();
        ApplyLeaderYiPinEnhance((FamilyCharacter)leader);
        ApplyFamilyLeaderExperienceBoost(leader);
        Host.Current.Log.Message(
            $"{LogPrefix} 族长选定：{family.familyName} {family.leaderRoleTitle}={family.leaderName}({family.leaderTitle})");
    }

    static void ApplyLeaderYiPinEnhance(FamilyCharacter leader)
    {
        // The flag lets the percentage be applied once per character; a second call would
        // otherwise raise the same arts again.
        if (leader.familyLeaderYiPinEnhanced) return;
        leader.familyLeaderYiPinEnhanced = true;
        var arts = leader.learnedGongFaDatas.Concat(leader.allMiji.Select(manual => manual.gongFaData));
        foreach (var art in arts.Where(art => art.rarity == Rarity.Yipin))
            GongFaEnhanceHelper.ApplyPercentEnhance(art, LeaderYiPinPercent);
    }

    /// <summary>Gives the leader a past of rare experiences, no two of one group as long as there are others.</summary>
    static void ApplyFamilyLeaderExperienceBoost(Character leader)
    {
        var all = ExperienceMgr.Instance;
        // Sorted from the lowest grade up, so the fallback left[0] is among the least rare that
        // remain.
        List<ExperienceAsset> left = [.. all.expDic.Values.Where(one => one.rarity >= Rarity.ErPin).OrderBy(one => one.rarity)];
        List<string> past = [];
        // The past keeps its former length, or ends shorter if the rare experiences run out.
        while (past.Count < leader.exps.Count && left.Count > 0)
        {
            // Group "0" is exempt and may occur repeatedly; another group fits only while nothing
            // in the past belongs to it.
            var fitting = left.Where(one => one.group == "0" || !past.Exists(id => all.expDic[id].group == one.group)).ToArray();
            var next = fitting.Random() ?? left[0];
            left.Remove(next);
            past.Add(next.id);
        }
        leader.exps = past;
    }
}
