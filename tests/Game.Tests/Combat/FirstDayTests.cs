/*
 * Plays the adventure Level_0 with fifty heroes of random experiences and answers, and checks that
 * each wins every round.
 */
using Canglan.Game.Combat;
using Canglan.Game.Exploration;
using Canglan.Game.GameFlow;

namespace Canglan.Game.Tests.Combat;

public class FirstDayTests : GameTest
{
    [Fact]
    public void WhoeverOneHasBeenTheFirstAdventureCanBeWon()
    {
        GameData.I = new();
        var adventure = AdventureAssetMgr.Instance.Get("Level_0")!;
        for (var life = 0; life < 50; life++)
        {
            var hero = new AttributePreview { exp = [.. ExperienceMgr.Instance.Deal(4)] };
            // The upper bound of Next is excluded, so answers run from 1 to 3.
            for (var question = 1; question <= 5; question++)
                hero.answers += McqAnswers.Of(question, Host.Random.Next(1, 4));
            // One character goes through the rounds in turn, so the health checked at the end is
            // that after the last fight.
            var player = hero.SetCharacter(StartSetting.Setting);

            for (var round = 0; round < adventure.allEnemyCountByRounds.Count; round++)
            {
                var fight = new Fight([player], adventure.GetEnemy(round), CombatType.Adventure, "");
                // Running through the acts is what plays the fight to its end.
                foreach (var _ in fight.Acts()) { }
                Assert.True(fight.isPlayerWin);
            }
            // An adventure without a scratch fails as well as one that nearly kills.
            Assert.InRange(player.Statu.currrentHpRate, 0.4f, 0.99f);      // bruised, but on their feet
        }
    }
}
