/*
 * Plays whole lives through the game window with keys, clicks and waits, and checks what the next
 * life inherits and what it must lose. A test starts at the title, answers what is open, then
 * founds a sect through Begin or hands one over, and ReadAndBeBorn carries it to the heir. The
 * results are read from shared state: GameData.I, GameData.World and the manager instances. Since
 * a life or a load can replace the player and the sect, locals taken earlier serve for comparison
 * and are read again before further use.
 */
using Canglan.Game.Characters;
using Canglan.Game.Factions;
using Canglan.Game.Foundation;
using Canglan.Game.GameFlow;
using Canglan.Game.Items;
using Canglan.Game.Law;
using Canglan.Game.Martial;
using Canglan.Game.Missions;
using Canglan.Game.Npc;
using Canglan.Game.World;
using Canglan.Play;
using Canglan.Stage;
using Canglan.Stage.Input;

namespace Canglan.Lives.Tests;

/// <summary>A great life ends in a sect, and another one begins there.</summary>
public class SecondLifeTests : WindowTest
{
    [Fact]
    public void AFounderReadsOfTheirLifeAndTheirHeirSetsOutTwentyYearsLater()
    {
        BeginAtTheTitle();
        Player.Wait(3);
        Player.AnswerAll();
        // Taken before the founding, so that the later checks can tell a new player apart from a
        // world that stays the same object with the same number of people.
        var (founder, world, people) = (GameData.Player, GameData.World, GameData.World.allCharacters.Count);
        Player.Press(Key.G);
        Player.Wait(0.5);
        Assert.Matches(@"\(\d+/3000\)", Player.Look());
        Player.Press(Key.Enter);
        Player.Wait(0.5);

        Master(70);
        Found();
        // Twenty years of twelve months are 240 rounds on top of the first, hence 241. The next
        // heir adds the same again, which gives the 481 further down.
        Assert.Equal((240 + 1, 30), (GameData.I.roundCount, PlayerManager.Instance.RoundLefe));
        Assert.Equal((world, people, 1), (GameData.World, GameData.World.allCharacters.Count, GameData.I.lunHui));
        var (heir, sect) = (GameData.Player, GameData.I.sect!);
        Assert.NotSame(founder, heir);
        Assert.Equal((sect.id, founder.cNamhe), (heir.menPaiID, sect.currentLeaderName));
        Assert.Equal(430, sect.legacyPoint);
        Player.AnswerAll();

        // The heir hands over, after a save and a load.
        Master(50);
        Load(Player.Save());
        Assert.Equal(sect.id, GameData.I.sect!.id);
        // The sect is reached both from the life and from the world. After a load both ways must
        // lead to one object, or changes made through one would be missed through the other.
        Assert.Same(GameData.I.sect, GameData.World.GetSectById(sect.id));
        Player.Press(Key.G);
        Player.Wait(0.5);
        Picture("sect-of-an-heir");
        Player.Click("接任掌门");
        Confirm(2);
        ReadAndBeBorn();
        Assert.Equal((2, 2), (GameData.I.lunHui, GameData.I.sect!.chuanRenDatas.Count));
        Assert.Equal(430 + 2450, GameData.I.sect.legacyPoint);
        // 1 + 2 × 240 rounds, and one entry of history for each of the two lives that have ended.
        Assert.Equal((481, 2), (GameData.I.roundCount, GameData.I.allHistortyC.Count));
        Player.AnswerAll();

        // The third life buys a secret and writes down an art, and the fourth learns it.
        Master(50);
        // The local still holds the sect from before the load and the second heir, so it is
        // fetched again before the perk and the art are tied to it.
        sect = GameData.I.sect;
        var (perk, art) = (SecretTier.All[1].Offers(sect).First(), GongFaGenerate.Instance.GetLianTi((int)Rarity.Yipin, 10));
        art.ToSect(sect.id);
        GameData.Player.learnedGongFaDatas.Insert(0, art);
        Player.Press(Key.G);
        Open("秘传", "五品添词条", perk.nAme + "＋");
        Confirm(1);
        Player.Press(Key.Escape);
        // The empty word clicks nothing and only adds a wait, so a full second passes between
        // Escape and the next click.
        Open("", "藏经", "录入经典", "录");
        Confirm(1);
        Player.Wait(4);
        Player.Press(Key.Escape);
        Open("", "接任掌门");
        Confirm(2);
        ReadAndBeBorn();
        Player.AnswerAll();
        Assert.Equal([perk.id], GameData.I.sect.part_02);
        Load(Player.Save());
        Player.AnswerAll();
        sect = GameData.I.sect!;
        for (var i = 0; i < 6; i++) GameData.Player.allMiji.Add(GongFaGenerate.Instance.Generate((int)Rarity.Yipin, 0));
        // The spread hands Absorb a list made beforehand, instead of a sequence tied to the bag
        // that the absorbing works on.
        SectLibrary.Absorb(sect, [.. SectLibrary.Absorbable]);
        Player.Press(Key.G);
        Open("藏经", art.dataName, "研");
        // The copy made by 研 is the newest manual, hence the last in the bag, and it carries the
        // level 10 with which the art was created.
        Assert.Equal((12, 10), (sect.jingDianPoint, GameData.Player.allMiji[^1].gongFaData.Level));
        GongFaTraining.Learn(GameData.Player.allMiji[^1]);
        // Compared by name, because what is learned from a copy need not be the object that the
        // third life entered.
        Assert.Contains(GameData.Player.learnedGongFaDatas, known => known.dataName == art.dataName);
    }

    [Fact]
    public void WhoeverLeavesBeforeTheHeirIsBornFindsTheOldLifeAndThenANewWorld()
    {
        BeginAtTheTitle();
        Player.Wait(3);
        Player.AnswerAll();
        Master(70);
        TakeMission();
        // Rank 0 is a real rank and -1 stands for none, so a rank is set here to show later that a
        // load keeps it and a founding takes it away.
        CharacterMgr.Instance.SetPlayerFixedRank(0);
        var (saved, name, month) = (Player.Save(), GameData.Player.cNamhe, GameData.I.roundCount);
        var isOver = false;
        // Holds the director until isOver is set. The founding that follows has to queue behind
        // this talk, which is the state that Look is asked about.
        Session.I.Director.Play("a long talk", async () => await Wait.Until(() => isOver));
        Begin();
        Picture("founding-later");
        Assert.Contains("眼前的事一了，便开宗立派", Player.Look());
        isOver = true;
        Player.Wait(12);
        Player.Press(Key.Escape);
        // With the founder's story playing, neither a direct call nor the month key may move the
        // calendar. The month is compared with the one noted before the founding.
        PlayerManager.Instance.ToNewRound(tipweight: false, isPlayerControl: true);
        Player.Press(MainUI.MonthKey);
        Player.Press(MainUI.MonthKey);
        Player.Wait(4);
        Assert.Equal(month, GameData.I.roundCount);
        Assert.NotNull(Session.I.Director.Playing);

        Load(saved);
        // Everything is as it was when saved: the old name and month, no sect, rank 0, and the one
        // mission with its one place.
        Assert.Equal((name, month, null), (GameData.Player.cNamhe, GameData.I.roundCount, GameData.I.sect));
        Assert.Equal((0, 1, 1), (CharacterMgr.Instance.GetPlayerFixedRankIndex(), Missions, Places));

        // The same from a cell, while somebody waits to call, and this time to its end.
        var calls = 0;
        PlayerPrisonService.SendPlayerToPrison();
        Player.Wait(1);
        Player.AnswerAll();
        Player.Wait(0.5);
        // Leaves a waiting action that counts its own calls. It belongs to the old life, so the
        // count must still be 0 after the heir's first month has ended.
        Session.I.RoundActions.Add(new(CAvtions.Fight, () => Task.FromResult(calls++)));
        WantToWalk();
        Found();
        Assert.False(PlayerPrisonRoundService.IsPlayerInPrison);
        Picture("out-of-the-cell");
        Assert.Equal((-1, 0, 0), (CharacterMgr.Instance.GetPlayerFixedRankIndex(), Missions, Places));
        Assert.Equal((1, 1), (GameData.I.lunHui, GameData.I.allHistortyC.Count));
        // The list of people nearby has to be rebuilt for the heir's position. Anyone left over
        // from the founder's cell would show up here with another position.
        Assert.DoesNotContain(PlayerManager.Instance.currentCellCharacter, person => person.currentPos != GameData.I.currentPos);
        Player.AnswerAll();
        PlayerManager.Instance.ToNewRound(tipweight: false, isPlayerControl: true);
        Player.Wait(3);
        // 240 rounds lie between the lives and ToNewRound adds one. Standing at the first start
        // index also shows that the walk to (9, 9), which the founder had asked for, died with the
        // founder.
        Assert.Equal((month + 241, 0, PlayerManager.Instance.Setup.firstStartIndex), (GameData.I.roundCount, calls, GameData.I.currentPos));

        Host.Scenes.Load(Game.GameFlow.Game.Title);
        Player.Wait(1);
        // Skips the script up to the line that asks for a new world, because the title is already
        // on the screen.
        Play(Lines("new-life.txt").SkipWhile(line => !line.Contains("新的江湖")));
        Assert.Equal((1, 0), (GameData.I.roundCount, GameData.I.allHistortyC.Count));
    }

    [Fact]
    public void AGatheringAndATournamentGoOnAfterALoad()
    {
        BeginAtTheTitle();
        Player.Wait(3);
        Player.AnswerAll();
        var sect = new Sect { id = "sect", sectName = "听雨阁" };
        GameData.World.allSects.Add(sect);
        foreach (var member in GameData.World.allCharacters.Where(person => person.IsFreeToCome).Take(20)) member.character.menPaiID = sect.id;
        GameData.World.RefreshSect();
        // Drives the sect activity alone, without a full month: the next one is due at round 1,
        // and the round is raised by hand after each pass. While there is no gathering, the phase
        // is null, which also differs from Active, so the loop goes on.
        for (GameData.World.nextSectActivityRoundBySect[sect.id] = 1; Gathering?.phase != SectActivityPhase.Active; GameData.I.roundCount++)
            SectActivitySystem.OnRoundPass();
        Assert.True(GameData.World.TrySpawnWuLinDaHui(WuLinDaHuiType.Low, isQueued: false));
        // Both are copied into arrays of ids before the load, since ids can be compared across it
        // where the people themselves may be new objects.
        string[] guests = [.. Gathering.participantIds], held = Held();
        Assert.NotEmpty(guests);

        Load(Player.Save());
        Player.AnswerAll();

        Assert.Equal(guests, Gathering!.participantIds);
        Assert.Equal(held, Held());
        Assert.Same(Gathering, GameData.World.TryGetInteractionAt(Gathering.currentPos));
        var tournament = Assert.Single(GameData.World.allAdventures.OfType<WuLinDaHuiData>());
        Assert.Same(tournament, GameData.World.TryGetInteractionAt(tournament.currentPos));
        tournament.OnClickEnter!();
        Player.Wait(1);
        Assert.True(WuLinDaHuiWindow.I.OpenSelf);
        // People bound to the gathering must not be fighting in the tournament at the same time.
        Assert.Empty(guests.Intersect(tournament.eventCharacters));
        Host.Screen.Resize(2560, 1080);
        Player.Wait(0.5);
        Picture("tournament-in-a-wide-window");
    }

    static SectActivityData? Gathering => GameData.World.sectActivities.FirstOrDefault();

    /// <summary>People who are bound to something, but not to company: that is found anew at each load.</summary>
    static string[] Held() => [.. GameData.World.allCharacters
        .Where(person => person.hasEvent && person.companionGroupId == "").Select(person => person.character.characterId).Order()];

    /// <summary>
    /// Counts by the marks that TakeMission sets, so missions and places that the game itself adds
    /// don't disturb the numbers.
    /// </summary>
    static int Missions => GameData.I.currentMissions.Count(mission => mission.sncCode == "held");
    static int Places => GameData.World.allAdventures.Count(place => place.sncCode == "place");

    static void TakeMission()
    {
        // The place is put into the world and into the mission as one object. PickGround must find
        // a spot, otherwise Value throws here.
        var place = new AdventureData { sncCode = "place", currentPos = MissionPlaces.PickGround(GameData.I.currentPos, 5)!.Value };
        GameData.World.AddAdventure(place);
        GameData.I.currentMissions.Add(new AdventureMissionData { sncCode = "held", data = place, exsitTime = 9 });
    }

    /// <summary>Too much in the bag keeps the month from ending, and the walk waits for it.</summary>
    void WantToWalk()
    {
        GameData.I.AddItem("菜肴_1", 9999);
        // With no moves left, the walk has to wait for a new month, so this is set before the walk
        // is requested.
        GameData.I.currentRoundLeft = 0;
        PlayerControl.Instance.RequestMoveAfterNewRound(new(9, 9));
        Player.AnswerAll();
    }

    /// <summary>
    /// Adds arts of the highest level used here and then refreshes the player, so that values
    /// derived from the arts follow. Ids start at 0 in each call, so call it once per character.
    /// </summary>
    static void Master(int arts)
    {
        for (var i = 0; i < arts; i++)
        {
            GameData.Player.learnedGongFaDatas.Add(new LianTiData
            {
                gongFaID = $"{i}", dataName = $"铁衣功{i}", rarity = Rarity.Yipin, Level = 10,
            });
        }
        GameData.Player.Refresh();
    }

    void Found()
    {
        Begin();
        ReadAndBeBorn();
    }

    /// <summary>Up to the life's own story.</summary>
    void Begin()
    {
        Player.Press(Key.G);
        Confirm(1);
        Picture("founding-a-sect-empty");
        for (var place = 0; place < 3; place++)
        {
            // The three slots share one label, so the first active card that still bears it is
            // taken. The same index picks the perk, which gives three different ones.
            Host.Root.Subtree().OfType<Stage.Controls.Clickable>().First(card => card.IsActive && card.Label == "择一词条").Click();
            Player.Wait(0.5);
            Player.Click(SectCellDataMgr.Instance.sectByRaritys[Rarity.LiuPin][place].nAme + "＋");
            Player.Wait(0.5);
        }
        Player.Click("择一主功");
        Player.Wait(0.5);
        Player.Click("枪法");
        Player.Wait(0.5);
        Picture("founding-a-sect");
        Player.Click("开宗立派");
        Confirm(1);
    }

    /// <summary>
    /// Clicks the words in order, with half a second before each and after the last, so that a
    /// window can open before its next word is looked for. An empty word only waits.
    /// </summary>
    void Open(params IEnumerable<string> words)
    {
        foreach (var word in words)
        {
            Player.Wait(0.5);
            if (word != "") Player.Click(word);
        }
        Player.Wait(0.5);
    }

    /// <summary>
    /// Each question gets two presses of Enter between two waits of half a second, so Confirm(2)
    /// takes two seconds.
    /// </summary>
    void Confirm(int questions)
    {
        for (; questions > 0; questions--)
        {
            Player.Wait(0.5);
            Player.Press(Key.Enter);
            Player.Press(Key.Enter);
            Player.Wait(0.5);
        }
    }

    /// <summary>
    /// Goes from the founder's last story to the heir standing in the world. The steps are timed,
    /// not observed: the waits add up to 42.7, of which the five questions take 5 × 3.6 = 18, each
    /// answered with the first choice. If the pace of these scenes changes, the waits must follow.
    /// </summary>
    void ReadAndBeBorn()
    {
        Player.Wait(11);
        Picture("life-summary");
        Player.Press(Key.Space);
        Player.Press(Key.Space);
        Player.Wait(0.7);
        Picture("between-two-lives");
        Player.Wait(1);
        for (var question = 1; question <= 5; question++)
        {
            Player.Wait(3.6);
            Player.Press(Key.D1);
        }
        Player.Wait(3);
        Player.Press(Key.Enter);
        Player.Wait(1);
        Player.Press(Key.Enter);
        Player.Wait(8);
    }

    void Load(string save)
    {
        Player.Load(save);
        Player.Wait(8);
    }
}
