/*
 * Runs the tournament calendar month by month and checks who is called to a single tournament. The
 * constructor adds the two towns where tournaments can take place, and FillWorld supplies people
 * of each title, without whom the lower grades cannot be held. UpdateWuLinDaHuiSeason works on
 * state kept in the world: the pending types, the round of the last season and the round of the
 * next. GetCharacters and CanBuildParticipants are tried directly on tournaments that were never
 * added to the world.
 */
using Canglan.Game.Characters;
using Canglan.Game.Factions;
using Canglan.Game.GameFlow;
using Canglan.Game.Items;
using Canglan.Game.Martial;
using Canglan.Game.Tests.Npc;
using Canglan.Game.World;

namespace Canglan.Game.Tests.Factions;

public class SeasonTests : Meadow
{
    static WorldData World => GameData.World;

    public SeasonTests()
    {
        foreach (var (id, loc) in new[] { ("city_yangxi", West), ("city_bailu", East) })
            World.cityDatas.Add(id, new() { cityId = id, type = CellData.Town, loc = loc });
    }

    [Fact]
    public void TournamentsComeOneAMonthAndEachGradeOnce()
    {
        FillWorld(eachTitle: 12);
        var (starts, held) = (new List<int>(), new HashSet<WuLinDaHuiData>());
        for (var month = 1; month < 600; month++)
        {
            // Stands in for the passing of a month: tournaments age, those that have run out
            // leave, and the lookup is rebuilt before the season may place a new one.
            GameData.I.roundCount = month;
            foreach (var place in World.allAdventures) place.OnRoundPass();
            World.allAdventures.RemoveAll(place => place.roundLeft < 1);
            World.RebuildAdventureLookup();
            var before = held.Count;
            World.UpdateWuLinDaHuiSeason(month);
            if (World.lastWuLinDaHuiSeasonRound == month) starts.Add(month);
            held.UnionWith(World.allAdventures.OfType<WuLinDaHuiData>());

            Assert.InRange(held.Count - before, 0, 1);
            Assert.Distinct(World.allAdventures.OfType<WuLinDaHuiData>().Select(one => one.Config.CoreRarity));
        }

        Assert.InRange(starts[0], 37, 61);
        // Zipping the list with itself shifted by one pairs each start with the next, so this
        // measures the gaps between seasons.
        Assert.All(starts.Zip(starts.Skip(1)), pair => Assert.InRange(pair.Second - pair.First, 36, 60));
        // A season brings two or three tournaments, and the last may be cut short by the end of
        // the loop. Ten starts, for example, allow 18 to 30.
        Assert.InRange(held.Count, 2 * starts.Count - 2, 3 * starts.Count);
        Assert.All(held, one => Assert.InRange(Loc.Dictence(one.currentPos, one.EventLoction), 1, 6));
    }

    [Fact]
    public void WhatCannotBeHeldWaitsAndBlocksTheOthers()
    {
        // The new season is long due in month 50, but Low3 finds no fighters and High has to wait
        // behind it. While types are pending, the next round isn't set anew either.
        World.pendingWuLinDaHuiTypes = [WuLinDaHuiType.Low3, WuLinDaHuiType.High];
        World.nextWuLinDaHuiSeasonRound = 1;

        World.UpdateWuLinDaHuiSeason(50);

        Assert.Equal([WuLinDaHuiType.Low3, WuLinDaHuiType.High], World.pendingWuLinDaHuiTypes);
        Assert.Equal((0, 1), (World.allAdventures.Count, World.nextWuLinDaHuiSeasonRound));
    }

    [Fact]
    public void OnlyFreePeopleAreCalledAndTheStrongestOfItsGradeAreThere()
    {
        FillWorld(eachTitle: 14);
        var masters = People.characters
            .Where(person => CharacterTypeMgr.Instance.GetRarity(person.character.title) == Rarity.SanPin).ToList();
        // Three masters of the same grade differ in one thing each: the first is busy, the second
        // imprisoned, the third made very strong by 50 arts.
        masters[0].hasEvent = true;
        masters[1].SetPrisonMonths(5);
        masters[2].character.learnedGongFaDatas = [.. Enumerable.Range(0, 50).Select(_ => GongFaGenerate.Instance.GetLianTi(5, 0))];
        var tournament = new WuLinDaHuiData { wuLinDaHuiData = WuLinDaHuiType.Low3, cityID = "city_bailu" };

        var fighters = tournament.GetCharacters()!;

        Assert.Equal(32, fighters.Distinct().Count());
        Assert.Same(GameData.Player, fighters[0]);
        // The range covers places 1 to 3, right behind the player at 0.
        Assert.Contains(masters[2].character, fighters[1..4]);
        Assert.DoesNotContain(masters[0].character, fighters);
        Assert.DoesNotContain(masters[1].character, fighters);
        // GetCharacters does more than list people: it moves them to the town and marks them as
        // busy.
        Assert.Equal((East, true), (masters[2].currentPos, masters[2].hasEvent));
    }

    [Fact]
    public void FewPeopleOfTheRightGradesAreNoTournament()
    {
        var lesser = new WuLinDaHuiData { wuLinDaHuiData = WuLinDaHuiType.Low7, cityID = "city_bailu" };
        Put("only", Between);

        Assert.False(lesser.CanBuildParticipants(out var reason));
        Assert.Equal("核心品级不足：Qipin", reason);
        // The highest type accepts a world with a single person in it, where Low7 is refused for
        // want of its core grade.
        Assert.True(new WuLinDaHuiData { wuLinDaHuiData = WuLinDaHuiType.High }.CanBuildParticipants(out _));
    }

    static void FillWorld(int eachTitle)
    {
        // The step goes into the name to keep people of different titles apart, as in "0 3" and "1
        // 3".
        foreach (var (step, title) in CharacterTypeMgr.Instance.allTitleAssets.Index())
            for (var i = 0; i < eachTitle; i++) Put($"{step} {i}", Between).character.title = title.title;
    }
}
