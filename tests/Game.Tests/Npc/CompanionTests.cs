/*
 * Checks how people form companies, walk to a meeting place, travel together and part. Companies
 * live in npcCompanionGroups of the world: some tests let people find each other, others enter a
 * group through SetOutToMeet and watch its members month by month with PassMonths. A group becomes
 * Active once its members have met, and dissolves if somebody is too late or, later on, by chance.
 * Fixed groups of a merchant and bodyguards do not dissolve this way.
 */
using Canglan.Game.Characters;
using Canglan.Game.GameFlow;
using Canglan.Game.Npc;
using Canglan.Game.World;

namespace Canglan.Game.Tests.Npc;

public class CompanionTests : Meadow
{
    static List<NpcCompanionGroup> Groups => GameData.World.npcCompanionGroups;

    [Theory]
    [InlineData(11, false)]
    [InlineData(12, true)]
    [InlineData(13, false)]
    public void PeopleFindCompanyOnceAYear(int month, bool found)
    {
        foreach (var id in new[] { "one", "two", "three" }) Put(id, Between).character.menPaiID = "sect";
        // PassMonths raises roundCount before people act, so starting one lower makes them act in
        // the given month; a company forms in 12, but not in 11 or 13.
        GameData.I.roundCount = month - 1;

        PassMonths();

        Assert.Equal(found, Groups.Count == 1);
    }

    [Fact]
    public void AfterALoadCompanyIsFoundInAnyMonthAndGoesToMeet()
    {
        foreach (var id in new[] { "one", "two", "three" }) Put(id, Between).character.menPaiID = "sect";
        var (_, friend) = SetOutToMeet(distance: 4);
        (GameData.I.roundCount, CharacterBehavior.hasGift) = (7, true);

        NpcCompanionSystem.TriggerImmediateCompanionCreateOnLoad();

        // The three sect members make one group beside the one entered by hand, hence two. The
        // friend takes one step, from 4 away to 3, and hasGift must come through the pass
        // unchanged.
        Assert.Equal((2, true), (Groups.Count, CharacterBehavior.hasGift));
        Assert.Equal(new(Between.x + 3, Between.y), friend.currentPos);
        Assert.Equal([friend], People.GetCurrentCellCharacter(friend.currentPos));
    }

    /// <summary>
    /// The leader stands at x = 0 with the lowest title. Members of the same sect suit up to 20
    /// away, people without a sect up to 10. A title two steps higher is accepted, three steps
    /// higher is not.
    /// </summary>
    [Theory]
    [InlineData("sect", 20, 2, true)]
    [InlineData("sect", 21, 0, false)]
    [InlineData("sect", 1, 3, false)]
    [InlineData("", 10, 0, true)]
    [InlineData("", 11, 0, false)]
    public void CompanyIsNearAndOfOnesOwnRank(string sect, int distance, int steps, bool suits)
    {
        Put("leader", new(0, 5)).character.menPaiID = "sect";
        foreach (var id in new[] { "one", "other" })
        {
            var person = Put(id, new(distance, 5)).character;
            (person.menPaiID, person.title) = (sect, CharacterTypeMgr.Instance.allTitleAssets[steps].title);
        }
        GameData.I.roundCount = 11;

        PassMonths();

        Assert.Equal(suits, Groups.Exists(group => group.memberIds.Contains("leader")));
    }

    [Fact]
    public void WhoeverComesTooLateFindsNobody()
    {
        var (leader, late) = SetOutToMeet(distance: 5);

        // At one step a month the friend is still 1 short of the meeting place after four months.
        // The fifth exceeds the waitTimeout of 4, so the group is dissolved, the friend is
        // released and a cooldown begins.
        PassMonths(4);
        Assert.Equal((Between, 1), (leader.currentPos, Loc.Dictence(late.currentPos, Between)));
        PassMonths();

        Assert.Empty(Groups);
        Assert.Equal((false, ""), (late.hasEvent, late.companionGroupId));
        Assert.InRange(NpcCompanionSystem.GetCompanionCooldownLeft("friend"), 10, 20);
    }

    [Fact]
    public void GroupsWalkTogetherUntilTheyPart()
    {
        var pairs = Enumerable.Range(0, 20).Select(i => SetOutToMeet(distance: 4, $"{i}")).ToArray();
        // A copy, because Groups shrinks as companies part. It also lets the last assertion ask
        // only about these twenty, since new companies may have formed by then.
        NpcCompanionGroup[] groups = [.. Groups];

        PassMonths(5);
        Assert.All(groups, group => Assert.Equal((NpcCompanionGroupState.Active, 1), (group.state, group.roundInCompanion)));
        PassMonths(5);
        // Parting is a matter of chance, so the count is only bounded: after ten months at least
        // one of the twenty has parted and at least five remain.
        Assert.InRange(Groups.Count, 5, 19);
        Assert.All(pairs.Where(pair => NpcCompanionSystem.IsActiveCompanion(pair.Friend.character.characterId)),
            pair => Assert.Equal(pair.Leader.currentPos, pair.Friend.currentPos));
        PassMonths(90);
        Assert.DoesNotContain(Groups, groups.Contains);
    }

    [Fact]
    public void TravellersFleeTogetherAndAnArrestPartsThem()
    {
        var (leader, friend) = SetOutToMeet(distance: 0);
        Assert.False(NpcCompanionSystem.EscapeActiveGroup("friend", 15));   // not on the road yet
        PassMonths();

        Assert.True(NpcCompanionSystem.EscapeActiveGroup("friend", 15));
        Assert.NotEqual(Between, friend.currentPos);
        Assert.Equal([leader, friend], People.GetCurrentCellCharacter(leader.currentPos));

        NpcCompanionSystem.CancelGroupForInterrupt(friend);
        // Once the interrupt has parted them, the leader no longer stands in the fight beside the
        // friend.
        Assert.Equal([friend.character], NpcCompanionSystem.GetCompanionCombatEnemies(friend));
    }

    [Fact]
    public void AMerchantKeepsTwoBodyguardsForGood()
    {
        var merchant = Put("merchant", West, FunctionalCharacterIdentity.RichMerchant);
        var guards = new[] { "one", "two", "three" }.Select(id => Put(id, West, FunctionalCharacterIdentity.Bodyguard)).ToArray();

        Assert.Equal([true, true, false], guards.Select(guard => NpcCompanionSystem.CreateFixedGroup(merchant, guard)));
        // For a fixed group neither this interrupt nor the hundred months that follow may part the
        // merchant from the two guards; the third was refused from the start.
        NpcCompanionSystem.CancelGroupForInterrupt(merchant);
        PassMonths(100);

        Assert.Equal(guards[..2], NpcCompanionSystem.GetActiveCompanionMembers("merchant"));
        Assert.Equal([merchant.currentPos, merchant.currentPos], guards[..2].Select(guard => guard.currentPos));
    }

    /// <summary>
    /// Enters the group directly, so no draw decides whether it forms. The leader already waits at
    /// the meeting place, and the name suffix keeps ids apart when several pairs are made.
    /// </summary>
    static (CharacterBehavior Leader, CharacterBehavior Friend) SetOutToMeet(int distance, string name = "")
    {
        var (leader, friend) = (Put("leader" + name, Between), Put("friend" + name, new(Between.x + distance, Between.y)));
        Groups.Add(new()
        {
            groupId = "group" + name, leaderId = "leader" + name, memberIds = ["leader" + name, "friend" + name],
            meetLoc = Between, waitTimeout = 4,
        });
        return (leader, friend);
    }
}
