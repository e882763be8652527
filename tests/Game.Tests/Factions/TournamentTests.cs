/*
 * Plays a whole tournament in a town, from the entrance to the prize, and checks who ends up with
 * it. The constructor adds enough people and places the tournament in the world; GoThere enters it
 * and FightOn plays one match. MakeStrong has to come before GoThere in the tests that need
 * victories. Prizes are followed by counting belongings before and after, and AssertOver checks
 * the traces that a finished tournament leaves in the world.
 */
using Canglan.Game.Characters;
using Canglan.Game.Combat;
using Canglan.Game.Factions;
using Canglan.Game.GameFlow;
using Canglan.Game.Martial;
using Canglan.Game.Tests.World;
using Canglan.Game.World;
using Canglan.Stage.Input;

namespace Canglan.Game.Tests.Factions;

public class TournamentTests : TownScene
{
    readonly WuLinDaHuiData tournament;

    public TournamentTests()
    {
        CombatSystem.Instance.Screen = null;    // fights take no time
        // The argument runs through 1, 2 and 3, which gives 12, 11 and 11 people.
        for (var i = 0; i < 34; i++) AddPerson(1 + i % 3);
        tournament = new()
        {
            advType = InteractionData.TYPE_WULINDAHUI, sncCode = "cup", wuLinDaHuiData = WuLinDaHuiType.High,
            cityID = "city_yangxi", currentPos = new(32, 23), roundLeft = 6,
        };
        Life.worldData.AddAdventure(tournament);
    }

    static int Belongings(Character person) => person.allBooks.Count + person.allMiji.Count + person.equiomentData.Count;

    /// <summary>
    /// The hero is added separately because the list of characters doesn't include him: a prize of
    /// his raises this sum by 3, not by 6.
    /// </summary>
    static int AllBelongings => Belongings(Hero) + CharacterMgr.Instance.characters.Sum(person => Belongings(person.character));

    [Fact]
    public void TheWinnerOfAllSixMatchesTakesThePrizeHome()
    {
        MakeStrong();
        var before = (Hero: Belongings(Hero), All: AllBelongings);
        GoThere();
        Picture("tournament");
        for (var round = 1; round <= 6; round++)
        {
            Player.Press(Key.Escape);     // no way out
            FightOn();
            if (round == 4) Picture("tournament-in-the-middle");
        }
        Player.Wait(2.5);
        Picture("tournament-reward");
        Player.Click("关闭");
        Player.Wait(1);

        Assert.Equal((before.Hero + 3, before.All + 3), (Belongings(Hero), AllBelongings));
        AssertOver();
    }

    /// <summary>
    /// Defeat in the very first match, and in the last after five victories.
    /// </summary>
    [Theory]
    [InlineData(0)]
    [InlineData(5)]
    public void WhoeverLosesSeesThePrizeGoToTheStrongest(int victories)
    {
        MakeStrong();
        var before = (Hero: Belongings(Hero), All: AllBelongings);
        GoThere();
        for (; victories > 0; victories--) FightOn();
        // Makes the strong hero lose for certain by fleeing as soon as the fight starts. It is
        // added only after the victories, since it would spoil those as well.
        CombatSystem.Instance.onStartTrigger.Add(() => CombatSystem.Instance.RunAway());
        FightOn();
        Player.Press(Key.Space);    // the result
        Player.Wait(3);
        Assert.Contains("技不如人", Player.Look());
        Player.Click("继续");
        Player.Wait(1);

        // The sum grows by 3 while the hero's share stays the same, so the prize went to somebody
        // else.
        Assert.Equal((before.Hero, before.All + 3), (Belongings(Hero), AllBelongings));
        AssertOver();
    }

    [Fact]
    public void WhoeverLeavesForTheTitleLeavesItUnfinished()
    {
        GoThere();
        Host.Screen.Resize(1280, 720);
        Player.Wait(0.2);
        Picture("small-tournament");

        // The scene is left in the middle of the tournament, which must not count as held.
        Host.Scenes.Load(Game.GameFlow.Game.Title);
        Player.Wait(1);

        Assert.False(tournament.isHeld);
    }

    void GoThere()
    {
        Player.Wait(0.5);
        Player.Click("遭遇");
        Player.Wait(0.5);
        Player.Click("进入 · 5天");
        // An impatient second click. TryClick is used because the button may already be gone, and
        // Click would then throw.
        Player.TryClick("进入 · 5天");
        Player.Wait(1);
    }

    /// Plays a whole match with everything that belongs to it.
    void FightOn()
    {
        Player.Click("开始比武");
        Player.TryClick("开始比武");
        Player.Wait(1);
        Player.Click("开战");
        Player.Wait(3);
    }

    /// <summary>
    /// Gives the hero 150 body arts and three equipped fighting arts, each at level 10. Refresh
    /// comes before FirstInitHp, so that the health starts from the new values.
    /// </summary>
    static void MakeStrong()
    {
        var arts = GongFaGenerate.Instance;
        Hero.learnedGongFaDatas = [.. Enumerable.Range(0, 150).Select(_ => (GongFaData)arts.GetLianTi(6, 0))];
        for (var i = 0; i < 3; i++) Hero.learnedGongFaDatas.Add(arts.GetWuGong(6, arts.GetWuGongType(1), 0));
        foreach (var art in Hero.learnedGongFaDatas) art.CurrentLevel = 10;
        foreach (var art in Hero.learnedGongFaDatas.OfType<WuGongData>()) art.equip = true;
        Hero.Refresh();
        Hero.Statu.FirstInitHp();
    }

    void AssertOver()
    {
        Assert.False(WuLinDaHuiWindow.I.OpenSelf);
        // Everybody who was called must be free again, since a person still marked as busy is left
        // out of later tournaments.
        Assert.DoesNotContain(CharacterMgr.Instance.characters, person => person.hasEvent);
        // The place on the map is free, yet the tournament stays in the list of adventures:
        // leaving the lookup and leaving the list are two separate steps.
        Assert.Null(Life.worldData.TryGetInteractionAt(tournament.currentPos));
        Assert.Contains(tournament, Life.worldData.allAdventures);
        // The same number is expected after one match and after six, so the matches cost no days
        // of their own.
        Assert.Equal(17, PlayerManager.Instance.RoundLefe);
    }
}
