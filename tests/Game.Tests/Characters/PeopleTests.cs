/*
 * Checks the rules that a single person follows: names, titles, lessons, the bag, alignment,
 * relations, memories and equipped arts. Most tests act on one fresh `person` and read its fields
 * afterwards. The constructor puts a new GameData in place first, since memories, sects and the
 * player are looked up through it and not passed in.
 */
using Canglan.Game.Characters;
using Canglan.Game.GameFlow;
using Canglan.Game.Items;
using Canglan.Game.Martial;
using Canglan.Game.Npc;

namespace Canglan.Game.Tests.Characters;

public class PeopleTests : GameTest
{
    readonly Character person = new() { characterId = "person", cNamhe = "沈砚" };

    public PeopleTests() => GameData.I = new() { playerCharacter = { characterId = Character.CHRARCTER_ID } };

    /// <summary>
    /// At a chance of 100 each surname must have two characters; at 0 it is enough that one of the
    /// 200 hasn't.
    /// </summary>
    [Theory]
    [InlineData(100, true)]
    [InlineData(0, false)]
    public void AFamilyMayInsistOnALongSurname(int chance, bool all)
    {
        var surnames = Enumerable.Range(0, 200).Select(_ => NameMgr.Instance.GetLastNamePreferCompound(chance)).ToList();

        Assert.Equal(all, surnames.TrueForAll(surname => surname.Length == 2));
        Assert.StartsWith("慕容", NameMgr.Instance.GetNameWithSurname("慕容", gender: false));
    }

    /// <summary>
    /// The range [1..] cuts off the surname itself, so only the given name is searched.
    /// </summary>
    [Fact]
    public void AGivenNameDoesNotRepeatTheSurname() => Assert.DoesNotContain(
        Enumerable.Range(0, 1000).Select(_ => NameMgr.Instance.GetNameWithSurname("梅", gender: false)[1..]), name => name.Contains('梅'));

    /// <summary>
    /// "low" has no totalSource and so begins at 0. At 99 "mid" is still ahead; at 100 the later of
    /// the two equal steps wins. Below the ladder "low" is both the title and the next one, and at
    /// the top "high" has itself as the next.
    /// </summary>
    [Theory]
    [InlineData(-1, "low", "low")]
    [InlineData(99, "low", "mid")]
    [InlineData(100, "other mid", "high")]
    [InlineData(5000, "high", "high")]
    public void ATitleIsTheLastThatTheScoreReaches(int score, string title, string next)
    {
        var ladder = CharacterTypeMgr.Instance;
        // The list inside the singleton is refilled in place, so the lookups work on these four
        // steps and the scores don't depend on the catalogue.
        ladder.allTitleAssets.Clear();
        ladder.allTitleAssets.AddRange(
        [
            new() { title = "low" }, new() { title = "mid", totalSource = 100 },
            new() { title = "other mid", totalSource = 100 }, new() { title = "high", totalSource = 300 },
        ]);

        Assert.Equal((title, next), (ladder.GetTitle(score), ladder.GetNextTitle(score)));
    }

    [Fact]
    public void AFirstLessonNeverRaisesASkillButTheNextPaysForAllLevels()
    {
        // The 30 points are kept, but the first call for a skill doesn't turn them into levels.
        person.OnGianJiYiExp(JiYiData.YISHU, 30);
        Assert.Equal(0, person.GetJiYiLevel(JiYiData.YISHU));

        // A lesson worth nothing is enough to settle the account: 10 + 19.3 = 29.3 fits into 30,
        // so one call climbs two levels.
        person.OnGianJiYiExp(JiYiData.YISHU, 0);   // 10 for the first level, 19.3 for the second
        Assert.Equal(2, person.GetJiYiLevel(JiYiData.YISHU));
    }

    [Fact]
    public void AStackOfSeveralIsNeverTakenWhole()
    {
        Assert.Null(person.GetItemFormCharacter());
        // More is taken away than there is. Nothing may be left of this stack that could be picked
        // below.
        person.AddItem("gone", 1);
        person.MinusItem("gone", 5);
        person.AddItem("tea", 3);

        // The call only chooses a stack and an amount and leaves the bag alone; otherwise three
        // teas wouldn't last for a hundred calls.
        var taken = Enumerable.Range(0, 100).Select(_ => person.GetItemFormCharacter()!).ToList();

        Assert.All(taken, stack => Assert.Equal("tea", stack.id));
        // Both possible amounts must occur, and 3, the whole stack, must not.
        Assert.Equal([1, 2], taken.Select(stack => stack.amount).Distinct().Order());
    }

    /// <summary>
    /// Beyond 100 on either side the value wraps round by 200: 250 - 200 = 50, 130 - 200 = -70,
    /// -150 + 200 = 50. The alignment is judged by the wrapped value, so too much evil ends as
    /// justice.
    /// </summary>
    [Theory]
    [InlineData(250, 50, AlignmentType.Justice)]
    [InlineData(130, -70, AlignmentType.Evil)]
    [InlineData(-150, 50, AlignmentType.Justice)]
    [InlineData(25, 25, AlignmentType.Neutral)]
    public void WhoeverOverdoesItTurnsIntoTheOpposite(float value, float wrapped, AlignmentType nature)
    {
        person.alignmentValue = value;
        person.RefreshPersonality();

        Assert.Equal((wrapped, nature, 2), (person.alignmentValue, person.alignmentType, person.dealStyles.Count));
    }

    [Fact]
    public void KinShareAQuarterOfALossAndNothingOfAGain()
    {
        // Only "kin" is registered with the manager; "forgotten" is an id that leads to nobody.
        var kin = new Character { characterId = "kin", relationWithPlayer = 10 };
        CharacterMgr.Instance.characterById["kin"] = new() { character = kin };
        person.allRelations.AddRange(["kin", "forgotten"]);

        // A gain stays with the person: kin keeps its 10.
        person.OnRelationChange(5);
        Assert.Equal((5, 10), (person.relationWithPlayer, kin.relationWithPlayer));

        // 5 - 20 = -15 for the person; kin loses a quarter of the 20, so 10 - 5 = 5.
        person.OnRelationChange(-20);
        Assert.Equal((-15, 5), (person.relationWithPlayer, kin.relationWithPlayer));
        Assert.Same(kin, Assert.Single(person.GetRelationCharacter()).character);
        // The id without a person behind it has been dropped from the list by now.
        Assert.Equal(["kin"], person.allRelations);
    }

    [Fact]
    public void PeopleRememberTheLastFiftyDeedsInTheMoodOfTheMoment()
    {
        // Months 0 to 50 make 51 memories. With the one added below there are 52, so the two
        // oldest go and the first that is left is from month 2.
        for (var month = 0; month <= 50; month++)
        {
            GameData.I.roundCount = month;
            person.AddNpcMemory(NpcMemorySourceType.Player, (int)PlayerMemoryActionType.Steal);
        }
        // The mood is fixed when a memory is made: the earlier ones stay neutral although the
        // relation has turned bad since.
        person.relationWithPlayer = -25;
        person.AddNpcMemory(NpcMemorySourceType.Player, (int)PlayerMemoryActionType.Steal);

        Assert.Equal((50, 2), (person.npcMemories.Count, person.npcMemories[0].round));
        Assert.Equal(
            [NpcMemoryMoodType.Neutral, NpcMemoryMoodType.Hate], person.npcMemories.Select(memory => memory.mood).Distinct());
    }

    [Fact]
    public void OnlyTheBestArtsStayInHand()
    {
        var player = GameData.Player;
        foreach (var (name, rarity) in new[] { ("b", 6), ("c", 1), ("a", 6), ("d", 3) })
            player.learnedGongFaDatas.Add(new WuGongData { dataName = name, rarity = (Rarity)rarity, equip = true });

        // Of four arts the weakest, c, is put down; b, a and d come back in the order they were
        // learnt.
        player.ClampEquippedWuGongCount(3);
        Assert.Equal("bad", string.Concat(player.GetEquippedWuGongList().Select(art => art.dataName)));

        // A limit of zero still leaves one art. Of the two with grade 6 it is a, although b was
        // learnt first.
        player.ClampEquippedWuGongCount(0);
        Assert.Equal("a", Assert.Single(player.GetEquippedWuGongList()).dataName);
    }

    [Fact]
    public void ATradeGoesBeforeAFamilysHeadAndThatBeforeASect()
    {
        GameData.World.allSects.Add(new() { id = "sect", currentLeaderID = "head" });
        // The sect was added to the list directly, so the world has to refresh before its members
        // are looked up.
        GameData.World.RefreshSect();
        GameData.World.martialFamilies.Add(new()
        {
            familyId = "family", memberCharacterIds = ["person"], leaderCharacterId = "person", leaderRoleTitle = "家主",
        });
        (person.title, person.originTitle) = ("长房", "一代大师");

        // Three questions about the same person have three answers: the UI shows the role in the
        // family, the plain title is `title`, and the colour goes by originTitle.
        Assert.Equal("家主", CharacterTitleDisplayHelper.GetDisplayTitleForUI(person));
        Assert.Equal("长房", CharacterTitleDisplayHelper.GetDisplayTitle(person));
        Assert.Equal("一代大师", CharacterTitleDisplayHelper.GetColorTitle(person));
        Assert.Equal("铁匠", Shown(new FunctionalCharacter { identity = FunctionalCharacterIdentity.Blacksmith }));
        // In a sect the UI shows the rank there and not the person's own title; its head, below,
        // doesn't show that title either.
        Assert.Equal("外门师妹", Shown(new() { menPaiID = "sect", title = "初学弟子", characterId = "member" }));
        Assert.NotEqual("初学弟子", Shown(new() { menPaiID = "sect", title = "初学弟子", characterId = "head" }));

        static string Shown(Character somebody) => CharacterTitleDisplayHelper.GetDisplayTitleForUI(somebody);
    }
}
