/*
 * Sets up the world map without loading a saved game: the game data first, then the map's managers
 * and controls in one panel, then the two message windows, and last the player's place. StandOn
 * moves the player without walking, so no step is counted.
 */
using Canglan.Game.Characters;
using Canglan.Game.Foundation;
using Canglan.Game.GameFlow;
using Canglan.Game.World;
using Canglan.Stage;
using Canglan.Stage.Controls;

namespace Canglan.Game.Tests.World;

/// <summary>The world map with a player on it, and nobody else.</summary>
public abstract class MapScene : WindowTest
{
    /// Open land around a river with one bridge.
    protected static readonly Loc Start = new(31, 21);

    protected MapScene()
    {
        GameData.I = new()
        {
            playerCharacter = { characterId = Character.CHRARCTER_ID, title = "习武布衣" }, roundCount = 1, currentRoundLeft = 30,
        };
        GameData.I.Init();
        var scene = new Panel();
        scene.Fill();
        scene.With(new PlayerManager(), new WorldMap(), new WarFogManager(), new WorldUiManager(), new AdventureSignManager(),
            new CameraControl(), new PlayerControl());
        Host.Scenes.Add(scene);
        Put<MessageUI>();
        Put<WarningWindow>();
        StandOn(Start);
    }

    protected static PlayerManager Walker => PlayerManager.Instance;

    protected void StandOn(Loc loc)
    {
        // The place in the data and the sign on the map are separate, and both have to be set.
        Walker.currentPos = loc;
        Walker.playerSign.Position = WorldMap.ToPos(loc);
        CameraControl.Instance.OnDragEnd();
        // Eight rings are uncovered around the new place, and what was seen before is not covered
        // again here.
        foreach (var seen in Loc.GetRoundLoc(loc, 8)) WarFogManager.Instance.Show(seen);
        Host.Advance(2);
    }
}
