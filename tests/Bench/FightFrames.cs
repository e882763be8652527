using Canglan.Game.Characters;
using Canglan.Game.Combat;
using Canglan.Game.GameFlow;
using Canglan.Game.Interaction;
using Canglan.Stage.Controls;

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
        Game.GameFlow.Game.Boot(screen.Host);
        screen.Host.Scenes.Register(nameof(FightFrames), () => new Ground());
        screen.Host.Scenes.Load(nameof(FightFrames));
        screen.Host.Frame();
        GameData.I = new();
        GameData.I.Init();
        foreach (var window in new Game.Foundation.WindowUI[] { new FightScreen(), new TalkMgr() })
        {
            window.WindowInit();
            screen.Host.Scenes.Add(window);
        }
        var people = CharacterMgr.Instance;
        var player = people.GenerateCharacter(PlayerTitle, () => new PlayerCharacter());
        player.characterId = Character.CHRARCTER_ID;
        CombatSystem.Instance.OnInit([player], [.. Enumerable.Range(0, Crowd).Select(_ => people.GenerateCharacter(CrowdTitle))],
            null, null, CombatType.Character, "山地");
        screen.Settle(seconds: 5);
        screen.Print("frame-fight");
    }
}
