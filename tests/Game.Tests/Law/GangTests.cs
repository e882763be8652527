/*
 * Runs a gang through its life without any window: spawning, defeat, capture, flight, saving and
 * the turn of the month. The constructor builds a fresh world for each case and spawns one gang
 * from the first configuration row, and the tests then change that shared gang in place. Beat
 * stands in for a won fight by calling the win handler directly, while BangPaiMgr.OnNewRound plays
 * the passing month. Results are read from the member records, from the family relations and from
 * the cells that CharacterMgr reports.
 */
using Canglan.Game.Characters;
using Canglan.Game.Factions;
using Canglan.Game.GameFlow;
using Canglan.Game.Law;
using Canglan.Game.World;
using Canglan.Stage;

namespace Canglan.Game.Tests.Law;

/// <summary>One gang in a land with a single other person.</summary>
public class GangTests : GameTest
{
    readonly BangPaiData gang;

    /// <summary>
    /// The game data must be set and initialised before the gang is spawned into it. The gang also
    /// has to be entered in allBangPai, because OnNewRound and OnPlayerMove are handed no gang and
    /// work on registered ones.
    /// </summary>
    public GangTests()
    {
        GameData.I = new() { playerCharacter = { characterId = Character.CHRARCTER_ID }, roundCount = 1 };
        GameData.I.Init();
        CharacterMgr.Instance.characters.Add(new() { character = new() { characterId = "somebody" } });
        gang = BangPaiWorldSpawner.CreateBangPaiFromConfig(Cfg.Instance.BangPaiSystem.DataList[0]);
        BangPaiWorldSpawner.SpawnBangPaiToWorld(gang);
        BangPaiMgr.allBangPai.Add(gang);
    }

    /// <summary>
    /// A stranger must give nothing away: his icon lacks the BangPai_ prefix, his type is a plain
    /// Npc and the title shown for him is the one he carries as a character.
    /// </summary>
    [Fact]
    public void ThePlayerKnowsFourAndTakesTheOthersForAnybody()
    {
        var people = gang.GetAllMembers();

        Assert.Equal((19, 4), (people.Count, people.Count(member => member.hasFound)));
        Assert.All(gang.members, member => Assert.Equal(member.hasFound, member.characterEntity!.iconID.StartsWith("BangPai_")));
        Assert.All(people.Where(member => !member.hasFound), member => Assert.Equal(
            (CharacterType.Npc, member.characterEntity!.title),
            (member.characterEntity.type, CharacterTitleDisplayHelper.GetDisplayTitleForUI(member.characterEntity))));
    }

    /// <summary>
    /// Beating a plain member exposes the first two of six toumu, beating one toumu exposes all the
    /// zeiShou, and beating one zeiShou exposes the leader. The rewards can be compared with the
    /// player's totals because he starts with nothing.
    /// </summary>
    [Fact]
    public void EachVictoryOpensTheNextRank()
    {
        var (member, reputation) = (gang.members[1], gang.reputation);
        Beat(member);
        Assert.Equal([true, true, false, false, false, false], gang.toumu.Select(above => above.hasFound));
        Assert.Equal((true, BangPaiMember.Nowhere, reputation - 1), (member.hasDead, member.currentLocation, gang.reputation));
        Assert.Equal((member.rewardExp, member.rewardMoney), (GameData.Player.liLian, GameData.Player.money));

        Beat(gang.toumu[0]);
        Assert.All(gang.zeiShou, above => Assert.True(above.hasFound));
        Assert.False(gang.leader!.hasFound);

        Beat(gang.zeiShou[1]);
        Assert.True(gang.leader.hasFound);
    }

    /// <summary>
    /// Favour grows with the rank of the captive, from 50 to 51 for a Member and to 52 for a TouMu,
    /// and stops at 100. A family whose enqing is 0 gains nothing, although it has the same enemy.
    /// </summary>
    [Theory]
    [InlineData(BangPaiCharacterType.Member, 50, 51)]
    [InlineData(BangPaiCharacterType.TouMu, 50, 52)]
    [InlineData(BangPaiCharacterType.Leader, 95, 100)]
    public void TheEnemiesOfAFamilyGoToPrisonAndBetrayNobody(BangPaiCharacterType rank, short favour, int after)
    {
        MartialFamilyData family = new() { enemyBangPaiId = gang.bangPaiID, relation = new() { enqing = favour } };
        GameData.World.martialFamilies.AddRange([family, new() { enemyBangPaiId = gang.bangPaiID }]);
        var (beaten, reputation) = (gang.GetAllMembers().Last(member => member.type == rank && !member.hasFound), gang.reputation);
        BangPaiWorldSpawner.CreateCharacterForMember(beaten);
        beaten.currentLocation = gang.baseLocation;
        var person = beaten.Behavior!;

        Beat(beaten);

        Assert.Equal((true, false, BangPaiMember.Nowhere), (person.IsInPrison(), beaten.hasDead, beaten.currentLocation));
        // Five is one more than the four known at the start, so a capture opens no rank above, and
        // the gang's reputation stays whole, unlike after a death.
        Assert.Equal((5, reputation), (gang.GetAllMembers().Count(member => member.hasFound), gang.reputation));
        Assert.Equal([after, 0], GameData.World.martialFamilies.Select(one => (int)one.relation.enqing));
    }

    /// <summary>
    /// The new month clears the death but leaves characterEntity null; the person is made when the
    /// player reaches the member's cell, and carries the member's current name.
    /// </summary>
    [Fact]
    public void TheDeadAreBackNextMonthAndGetANewFaceWhenThePlayerComes()
    {
        var member = gang.members[1];
        Beat(member);

        BangPaiMgr.OnNewRound();

        Assert.Equal((false, true, null), (member.hasDead, member.hasFound, member.characterEntity));
        BangPaiMgr.OnPlayerMove(member.currentLocation);
        Assert.Equal(member.memberName, CharacterMgr.Instance.GetCurrentCellCharacter(member.currentLocation)[0].GetName());
    }

    /// <summary>
    /// No month passes between the fights, so nobody returns. The check before each blow shows that
    /// the gang still stands with one member left.
    /// </summary>
    [Fact]
    public void AGangWhoseNineteenDieInOneMonthIsGone()
    {
        foreach (var member in gang.GetAllMembers())
        {
            Assert.Contains(gang, BangPaiMgr.allBangPai);
            Beat(member);
        }
        Assert.Empty(BangPaiMgr.allBangPai);
    }

    [Fact]
    public void WhoeverFleesFromThePlayerStandsOnOneCellOnly()
    {
        var person = gang.members[0].Behavior!;
        var from = person.currentPos;

        person.Flee();

        Assert.NotEqual(from, person.currentPos);
        Assert.Empty(CharacterMgr.Instance.GetCurrentCellCharacter(from));
        Assert.Equal([person], CharacterMgr.Instance.GetCurrentCellCharacter(person.currentPos));
        // A rebuild of the cell lists must agree with what Flee did by hand, or the person would
        // turn up on two cells.
        CharacterMgr.Instance.RefreshCharacterInWorld();
        Assert.Equal([person], CharacterMgr.Instance.GetCurrentCellCharacter(person.currentPos));
    }

    [Fact]
    public void AFollowedMemberAndTheNotesAboutHimOutliveALoad()
    {
        var person = gang.members[0].Behavior!;
        person.npcInfos["见过"] = "1";
        GameData.I.CurrentFollowMission = person;

        var loaded = Host.Records.Copy(GameData.I);
        // Binding comes before the copy is put to use: the followed person and the one found by id
        // must be the same object again, not two equal ones.
        loaded.BindSharedRecords();
        GameData.I = loaded;

        var again = CharacterMgr.Instance.GetCharacterById(person.character.characterId)!;
        Assert.Same(again, loaded.CurrentFollowMission);
        Assert.Equal(("1", person.currentPos), (again.GetNPCInfo_String("见过"), again.currentPos));
    }

    /// <summary>
    /// The prison needs a town to belong to, so one is laid on the first city of the map. Release
    /// puts the member 1 to 10 away from it, hence not on the town's own cell.
    /// </summary>
    [Fact]
    public void AJailedMemberIsNowhereUntilHeIsReleased()
    {
        GameData.World.cityDatas.Add("town", new() { cityId = "town", loc = MapData.I.cityDatas[0].index });
        var member = gang.members[0];

        GameData.World.SendNpcToPrison(member.Behavior!);
        Assert.False(member.IsAbout);
        Assert.False(member.Behavior!.HasDistance());
        member.Behavior!.SetPrisonMonths(1);
        BangPaiMgr.OnNewRound();

        Assert.True(member.IsAbout);
        Assert.InRange(Loc.Dictence(member.currentLocation, MapData.I.cityDatas[0].index), 1, 10);
    }

    [Fact]
    public void MonthsLeadEverybodyOverFreeGround()
    {
        for (var month = 0; month < 24; month++)
        {
            GameData.I.roundCount++;
            BangPaiMgr.OnNewRound();
            Assert.All(gang.GetAllMembers(), member => Assert.False(MapData.I[member.currentLocation].IsBlock));
        }
        // Known members end with twenty entries although twenty-four months went by, so the log is
        // bounded; strangers leave no entries at all.
        Assert.All(gang.members.Where(member => member.hasFound), member => Assert.Equal(20, member.activityLogs.Count));
        Assert.All(gang.members.Where(member => !member.hasFound), member => Assert.Empty(member.activityLogs));
    }

    [Fact]
    public void EveryGangHasWordsForEveryRank()
    {
        var logged = new List<LogKind>();
        // Listening starts before the first line is asked for, so that anything logged during the
        // lookups fails the closing check.
        Host.Log.Written += line => logged.Add(line.Kind);
        foreach (var name in Cfg.Instance.BangPaiSystem.DataList.Select(row => row.BangPaiName))
        {
            // The slice skips the first value of the enum and tries the remaining ranks.
            foreach (var rank in Enum.GetValues<BangPaiCharacterType>()[1..])
            {
                var speaker = new BangPaiCharacter { cNamhe = "莫三更", bangPaiName = name, bangPaiType = rank, bangPaiTitle = "头目" };
                string?[] said = [BangPaiTalkMgr.GetTalk(speaker, "问候"), .. new[] { "战前", "胜利", "战败", "死亡" }
                    .Select(topic => BangPaiTalkMgr.GetTalkByType(speaker, topic))];
                // A brace left in a line means that a placeholder was not filled in.
                Assert.All(said, line => Assert.DoesNotContain("{", line));
            }
        }
        Assert.Empty(logged);
    }

    static void Beat(BangPaiMember member) => ((BangPaiMemberBehavior)member.Behavior!).HandleCombatWin();
}
