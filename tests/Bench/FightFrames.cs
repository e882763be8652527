using Canglan.Game.Characters;
using Canglan.Game.Combat;

namespace Canglan.Bench;

/// <summary>What a frame costs while the player fights the largest crowd there is.</summary>
static class FightFrames
{
    const int Crowd = 5;

    /// So that the fight lasts as long as it is measured.
    const int PlayerTitle = 6, CrowdTitle = 3;

    public static void Measure()
    {
        using var screen = new SmallScreen();
        Map.Enter(screen);
        var people = CharacterMgr.Instance;
        var player = people.GenerateCharacter(PlayerTitle, () => new PlayerCharacter());
        player.characterId = Character.CHRARCTER_ID;
        CombatSystem.Instance.OnInit([player], [.. Enumerable.Range(0, Crowd).Select(_ => people.GenerateCharacter(CrowdTitle))],
            null, null, CombatType.Character, "山地");
        screen.Settle(seconds: 5);
        screen.Print("frame-fight");
    }
}
