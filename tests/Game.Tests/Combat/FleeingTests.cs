/*
 * Flees from an adventure fight as soon as it starts, and checks the end reported, the new place
 * on the map, the health lost and the message shown.
 */
using Canglan.Game.Characters;
using Canglan.Game.Combat;
using Canglan.Game.GameFlow;
using Canglan.Game.Tests.World;
using Canglan.Game.World;

namespace Canglan.Game.Tests.Combat;

public class FleeingTests : MapScene
{
    [Fact]
    public void WhoeverFleesLosesHealthAndIsSoonSomewhereElse()
    {
        GameData.Player.Init();
        GameData.Player.Statu.FirstInitHp();
        var (system, hp, ends) = (CombatSystem.Instance, GameData.Player.Statu.currentHp, new List<string>());
        // Has to be registered before OnInit, which sets up the fight whose start calls it.
        system.onStartTrigger.Add(() => system.RunAway());
        system.OnInit([GameData.Player], [CharacterMgr.Instance.GetCharacter(1)],
            () => ends.Add("won"), () => ends.Add("lost"), CombatType.Adventure, "");
        // Nothing is told before game time passes; half a second is enough for fight and flight.
        Host.Advance(0.5);

        Assert.Equal(["lost"], ends);
        Assert.InRange(Loc.Dictence(Start, Walker.currentPos), 1, 3);
        // Three tenths are lost: 1000 health would become 700.
        Assert.Equal((int)(hp * 0.7f), GameData.Player.Statu.currentHp);
        Assert.Contains($"逃跑损失{hp - GameData.Player.Statu.currentHp}点气血", Player.Look());
    }
}
