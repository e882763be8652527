/*
 * Checks that people always have fitting words for the player, whatever their situation, relation
 * or gender. Each entry of situations changes the person or the world, after which GetGreeting or
 * GetTalk is asked many times, because lines are drawn at random and a rare bad one would
 * otherwise slip through. Further tests cover how placeholders are filled and how repetition is
 * avoided. The helpers at the end build the sects, families, fairs and missions that the
 * situations need.
 */
using Canglan.Game.Characters;
using Canglan.Game.Factions;
using Canglan.Game.GameFlow;
using Canglan.Game.Missions;
using Canglan.Game.Npc;
using Canglan.Game.World;
using Canglan.Stage.Text;

namespace Canglan.Game.Tests.Npc;

public class GreetingTests : Meadow
{
    const int Draws = 60;

    /// <summary>
    /// Drawing one of these counts as a failure, since they say nothing about the person's
    /// situation.
    /// </summary>
    static readonly string[] bareWords = ["说吧，有何事？", "你我素未谋面，有话直说。", "……"];

    /// <summary>Each puts somebody into a situation that they may speak of.</summary>
    public static TheoryData<string> Situations => [.. situations.Keys];

    /// <summary>
    /// The keys name the theory's cases. The actions run only inside the test, after Meadow has
    /// made the new world, so they may touch its state freely.
    /// </summary>
    static readonly Dictionary<string, Action<CharacterBehavior>> situations = new()
    {
        ["alone"] = _ => { },
        ["of a sect"] = person => Found(person, leader: ""),
        ["head of a sect"] = person => Found(person, leader: person.character.characterId),
        ["of a family"] = person => Settle(person, head: "other"),
        ["head of a family"] = person => Settle(person, head: person.character.characterId),
        ["ranked"] = person => People.characterIDByRank[person.character.characterId] = 3,
        ["beside a ranked player"] = _ => People.characterIDByRank[Character.CHRARCTER_ID] = 3,
        ["in prison"] = person => person.SetPrisonMonths(12),
        ["at a town's fair"] = person => Visit(person, isVillage: false, TownActivityPhase.Active),
        ["before a village's fair"] = person => Visit(person, isVillage: true, TownActivityPhase.Preparing),
        ["at a gathering"] = person => GameData.World.sectActivities.Add(new()
        {
            activityName = "论剑", placeName = "渔灯村", sectName = "青城派", targetLoc = person.currentPos, phase = SectActivityPhase.Active,
        }),
        ["in company"] = person => Assert.True(NpcCompanionSystem.CreateFixedGroup(person, Put("同伴", person.currentPos))),
        ["with an errand"] = person => GameData.I.currentMissions.Add(new Errand { targetCharacterSnc = person.character.characterId }),
        ["with a letter"] = person => GameData.I.currentMissions.Add(new Errand { targetCharacterSnc = person.character.characterId, Key = "送信" }),
        ["in debt"] = person => person.character.renQingToPlayer = 8,
        ["with a friend"] = person => person.character.allRelations.Add(Put("故友", East).character.characterId),
        ["a merchant"] = person => person.character = Trade(person, FunctionalCharacterIdentity.RichMerchant),
        ["a bodyguard"] = person => person.character = Trade(person, FunctionalCharacterIdentity.Bodyguard),
    };

    [Theory]
    [MemberData(nameof(Situations))]
    public void EverybodyHasWordsForThePlayer(string situation)
    {
        GameData.Player.cNamhe = "沈清和";
        var person = Put("裴照雪", Between);
        // Applied once, before the loops vary the rest: 2 states of acquaintance, 7 relations, 4
        // pairs of genders and 60 draws make 3360 greetings for each situation. The loops read
        // person.character anew because some situations replace it.
        situations[situation](person);
        foreach (var isKnown in new[] { true, false })
            foreach (var relation in new[] { -60f, -18, -12, -3, 0, 12, 40 })
                foreach (var genders in new[] { (true, true), (true, false), (false, true), (false, false) })
                {
                    (person.character.gender, GameData.Player.gender) = genders;
                    (person.character.hasKnownPlayer, person.character.relationWithPlayer) = (isKnown, relation);
                    for (var draw = 0; draw < Draws; draw++)
                    {
                        var line = BehaviorMgr.GetGreeting(person);
                        Assert.DoesNotContain(line, bareWords);
                        // A brace left in the line means that a placeholder was not filled in.
                        Assert.False(line == "" || line.Contains('{'), $"{relation} {isKnown}: {line}");
                    }
                }
    }

    [Theory]
    [InlineData("打劫_败北")]
    [InlineData("打劫_胜利")]
    [InlineData("挑战地位_开始")]
    [InlineData("挑战地位_成功")]
    [InlineData("挑战地位_失败")]
    [InlineData("索取_人情不足")]
    [InlineData("教训_回应")]
    public void EveryMomentHasItsWords(string moment)
    {
        var person = Put("裴照雪", Between).character;
        // One unfriendly, one neutral and one friendly relation, so a moment that lacks words for
        // just one of them is found too.
        foreach (var relation in new[] { -20f, 0, 20 })
            for (var draw = 0; draw < Draws; draw++) Assert.DoesNotContain(BehaviorMgr.GetTalk(moment, person, relation), bareWords);
    }

    [Fact]
    public void ANameThatLooksLikeSomethingElseIsSaidAsItIs()
    {
        // The name looks like a tag and a placeholder at once. The fair below gives that
        // placeholder a value, so a name that was filled in or stripped after insertion would no
        // longer match.
        const string Name = "<b>{活动}";
        GameData.Player.cNamhe = Name;
        var person = Put("裴照雪", Between);
        person.character.hasKnownPlayer = true;
        person.character.relationWithPlayer = 40;
        Visit(person, isVillage: false, TownActivityPhase.Active);

        // Only some greetings address the player by name, so those are picked out by their colour.
        // The check for emptiness matters because Assert.All passes on an empty list.
        var calls = Enumerable.Range(0, 3000).Select(_ => BehaviorMgr.GetGreeting(person)).Where(line => line.Contains(BehaviorMgr.COLOR_PLAYER)).ToArray();

        Assert.NotEmpty(calls);
        Assert.All(calls, line => Assert.Contains(Name, Markup.Strip(line)));
    }

    [Fact]
    public void TheHeadOfAFamilySpeaksOfHimself()
    {
        var family = new FamilyTalkContext("江南沈家", "沈", "沈三", "家主", "", isLeader: true);
        var context = new TalkContext("问候", true, true, 0) { Family = family };

        // Speaking as the leader, the words 我族 and the placeholder together shrink to 我. Anyone
        // else gets the role title and name in its place, here 家主沈三.
        Assert.Equal("我说了算", context.Fill("我族{世家族长}说了算", asLeader: true));
        Assert.Equal("我族家主沈三说了算", context.Fill("我族{世家族长}说了算"));
    }

    [Fact]
    public void PeopleOfOnePlaceGreetInDifferentWords()
    {
        List<string> heard = [];
        // Each greeting is drawn with the lines heard so far and then added to them, so 25 people
        // must find 25 different lines.
        for (var i = 0; i < 25; i++) heard.Add(BehaviorMgr.GetGreeting(Put($"路人{i}", Between), heard));

        Assert.Equal(heard.Distinct(), heard);
    }

    /// <summary>Others speak in between, as they do in a life.</summary>
    [Fact]
    public void NobodySaysTheSameThingTwiceRunning()
    {
        string[] three = ["甲", "乙", "丙"], alone = ["丁"];
        // A line from the other pool falls between any two from the first, so the last line has to
        // be remembered for each pool separately. Only the first pool is compared, as a pool of
        // one cannot help repeating itself.
        var said = Enumerable.Range(0, 100).Select(_ => (three.Line(), alone.Line())).ToArray();

        Assert.All(said.Zip(said.Skip(1)), pair => Assert.NotEqual(pair.First.Item1, pair.Second.Item1));
        // Avoiding repetition must not shut a line out: all three have to turn up within the
        // hundred draws.
        Assert.Equal(three.Order(), said.Select(line => line.Item1).Distinct().Order());
    }

    [Fact]
    public void NobodyRemembersTwoDeedsInTheSameWords()
    {
        var person = Put("记事的", Between).character;
        for (var i = 0; i < 30; i++) person.AddNpcMemory(NpcMemorySourceType.Player, (int)PlayerMemoryActionType.Steal);

        // Only neighbouring memories are compared, so a wording may return after a different one.
        Assert.All(person.npcMemories.Zip(person.npcMemories.Skip(1)), pair => Assert.NotEqual(pair.First.templateIndex, pair.Second.templateIndex));
    }

    /// <summary>
    /// The sect is added and the sects refreshed before the person is made a member. An empty
    /// leader leaves the sect without a head.
    /// </summary>
    static void Found(CharacterBehavior person, string leader)
    {
        GameData.World.allSects.Add(new() { id = "青城", sectName = "青城派", currentLeaderID = leader });
        GameData.World.RefreshSect();
        person.character.menPaiID = "青城";
    }

    /// <summary>
    /// Whether the person heads the family rests on leaderCharacterId alone; the leader's name
    /// stays 沈三 in both situations.
    /// </summary>
    static void Settle(CharacterBehavior person, string head) => GameData.World.martialFamilies.Add(new()
    {
        familyId = "沈", familyName = "江南沈家", familyGongFaPrefix = "沈", leaderName = "沈三", leaderRoleTitle = "家主",
        leaderCharacterId = head, memberCharacterIds = [person.character.characterId],
    });

    static void Visit(CharacterBehavior person, bool isVillage, TownActivityPhase phase) => GameData.World.townActivities.Add(new()
    {
        activityName = "灯会", placeName = "渔灯村", cityName = "渔灯村", isVillage = isVillage, phase = phase,
        participantIds = [person.character.characterId],
    });

    /// <summary>
    /// Makes a new character that takes over only the id, so the person can still be found by it,
    /// while name and title are not carried along.
    /// </summary>
    static FunctionalCharacter Trade(CharacterBehavior person, FunctionalCharacterIdentity identity) =>
        new() { characterId = person.character.characterId, identity = identity };

    /// <summary>
    /// A bare mission aimed at the person, whose TalkKey each situation can choose when creating
    /// it.
    /// </summary>
    sealed class Errand : CharacterMission
    {
        public string Key { get; init; } = "";
        public override string TalkKey => Key;
    }
}
