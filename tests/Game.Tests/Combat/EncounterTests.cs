/*
 * Plays encounters from the panel before the fight to the answer after it and checks the order of
 * the steps. The constructor prepares one Encounter whose Loot and BeforeResult write into Ends;
 * tests vary it using "with" and start it through Play, which adds the answer once the encounter
 * is over. Panel, fight and result each can wait for a key, so a test has to press and wait in
 * that order.
 */
using Canglan.Game.Characters;
using Canglan.Game.Combat;
using Canglan.Game.Exploration;
using Canglan.Game.GameFlow;
using Canglan.Stage.Input;

namespace Canglan.Game.Tests.Combat;

public class EncounterTests : FightScene
{
    readonly Encounter fight;

    public EncounterTests()
    {
        // The base class has put a FightScreen in place. Without it the fights are over sooner;
        // the test about the ground sets it again.
        CombatSystem.Instance.Screen = null;
        GameData.Player.Init();
        GameData.Player.Statu.FirstInitHp();
        fight = new([FightTest.Enemy(hp: 1)], CombatType.Character, "山地")
        {
            Loot = () =>
            {
                Ends.Add("loot");
                return new RewardData { itemRewards = { new() { id = "菜肴_1", amount = 2 } } };
            },
            BeforeResult = isWon =>
            {
                Ends.Add($"last words {isWon}");
                return Task.CompletedTask;
            },
        };
    }

    [Fact]
    public void AVictoryEndsWithTheResultsLastClick()
    {
        Play(fight with { Share = _ => 40, Note = "其余另付" });
        Player.Wait(1);
        Player.Press(Key.Space);
        Player.Wait(3);
        // The last words come before the loot is made, and there is no answer yet: the result is
        // still waiting for a click.
        Assert.Equal(["last words True", "loot"], Ends);
        Assert.Contains("其余另付", Player.Look());
        // A share of 40 is paid twice over, and the loot is in the bag before the click.
        Assert.Equal((80, 2), (GameData.Player.liLian, GameData.Player.GetItemCount("菜肴_1")));

        Player.Press(Key.Space);
        Player.Press(Key.Space);
        Player.Wait(3);
        Assert.Equal(["last words True", "loot", "True"], Ends);
    }

    [Fact]
    public void OneGroundLiesBehindThePanelAndTheFight()
    {
        CombatSystem.Instance.Screen = Screen;
        // If the panel and the fight each chose a picture for themselves, six matches in a row
        // would come up about once in 64 runs.
        for (var fights = 1; fights <= 6; fights++)     // two pictures show this kind of land
        {
            Play(fight with { HasVictoryResult = false });
            Player.Wait(0.5);
            // Read before Space, which closes the panel and starts the fight.
            var ground = BeforeCombatWindow.I.Find<FightGround>()!.Place;
            Player.Press(Key.Space);
            Player.Wait(1);
            Assert.Equal(ground, Screen.Find<FightGround>()!.Place);
            while (Screen.IsActive) Player.Wait(5);
        }
    }

    [Fact]
    public void WithoutPanelAndResultOnlyTheAnswerIsLeft()
    {
        CombatSystem.Instance.onStartTrigger.Add(() => CombatSystem.Instance.RunAway());
        Play(fight with { Kind = CombatType.QieCuo, HasPanel = false, HasDefeatResult = false });
        Player.Wait(1);

        // A defeat asks for no loot, and with the result left out nothing is earned.
        Assert.Equal(["last words False", "False"], Ends);
        Assert.Equal(0, GameData.Player.liLian);
    }

    [Fact]
    public void NothingOfAnEncounterIsLeftForTheNext()
    {
        // "with" copies the encounter but not its enemies, so both fights below meet this same
        // character.
        fight.Enemies[0].cNamhe = "捕快";
        Play(fight with { IsMingBu = true, Share = _ => 0, TrainingFactor = 9, HasVictoryResult = false, HasPanel = false });
        Player.Wait(1);
        Play(fight with { HasPanel = false });
        Player.Wait(1);

        Assert.False(CombatSystem.Instance.isMingBuFight);
        // The first encounter pays nothing. A share left over from it would make this 0, and a
        // factor of 9 left over would make it larger.
        Assert.Equal(2 * CombatSystem.Instance.currentData.combatAttributes.Values.Sum(), GameData.Player.liLian);
    }

    /// <summary>
    /// The flow is started and not awaited; it moves on while the test lets time pass.
    /// </summary>
    void Play(Encounter encounter) => Session.I.Flows.Start(async () => Ends.Add($"{await encounter.Play()}"));
}
