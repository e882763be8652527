using Canglan.Game.Characters;
using Canglan.Game.Combat;
using Canglan.Game.GameFlow;

namespace Canglan.Game.Tests.Combat;

public class CombatSystemTests : GameTest
{
    readonly Character player = new PlayerCharacter { characterId = Character.CHRARCTER_ID };

    [Fact]
    public void AFightWithoutAScreenIsOverAtOnceAndTellsOneOfTheTwo()
    {
        GameData.I = new() { playerCharacter = (PlayerCharacter)player };
        player.Init();
        var ends = new List<string>();
        CombatSystem.Instance.OnInit([player], [CharacterMgr.Instance.GetCharacter(1)],
            () => ends.Add("won"), () => ends.Add("lost"), CombatType.Adventure, "山地");
        Host.Advance(1);

        Assert.Single(ends);
        Assert.Equal(ends[0] == "won", BattleLogManager.RecentLogs[0].playerWin);
    }
}
