/*
 * Opens the panel shown before a fight and checks that Escape starts no fight and that pressing
 * Space twice starts just one.
 */
using Canglan.Game.Combat;
using Canglan.Stage.Input;

namespace Canglan.Game.Tests.Combat;

public class BeforeCombatTests : FightScene
{
    [Fact]
    public void ThereIsNoWayRoundAFightAndItBeginsOnce()
    {
        BeforeCombatWindow.I.Show([Face(FightTest.Player(attack: 100_000), "女_07", "沈清和")],
            [
                Face(FightTest.Enemy(), "男B_03", "莫三更"), Face(FightTest.Enemy(), "男B_05", "赵疤"),
                Face(FightTest.Enemy(), "女B_02", "一个名字很长的女贼人"),
            ],
            () => Ends.Add("won"), () => Ends.Add("lost"), CombatType.Adventure, "敌人营地森林");
        Player.Wait(1);
        Picture("before-fight");
        Player.Press(Key.Escape);
        Player.Wait(1);
        // The panel alone must not have begun a fight.
        Assert.Null(CombatSystem.Instance.Fight);

        Player.Press(Key.Space);
        Player.Press(Key.Space);
        // Long enough for the fight to be played to its end; a second start could add another
        // entry to Ends.
        Player.Wait(40);
        Assert.Equal(["won"], Ends);
    }
}
