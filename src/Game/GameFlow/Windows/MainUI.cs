using System.Collections.Concurrent;
using Canglan.Stage.World;
using SkiaSharp;

namespace Canglan.Game.GameFlow;

/// <summary>What the player sees around the map: who they are, when and where it is, and what can be done here.</summary>
public sealed class MainUI : MonoSingleton<MainUI>
{
    /// <summary>Work for the main thread, from whoever is on another one. One piece is done in each frame.</summary>
    public static readonly ConcurrentQueue<Action> acitons = new();

    /// <summary>Shown while a save is being written.</summary>
    public Node saveSign { get; } = new Stage.Controls.Row();

    /// <summary>Shows everything anew.</summary>
    public void UIUpdate() => throw new NotImplementedException();

    /// <summary>People have come to the player's cell, or gone.</summary>
    public void OnCurrentCellHasCharacter() => throw new NotImplementedException();

    /// <summary>The player has arrived somewhere.</summary>
    public void OnFinalPos() => throw new NotImplementedException();

    /// <summary>Shows what the player follows, and the way there.</summary>
    public void OnCurrentFollowChanged(ITrack? track) => throw new NotImplementedException();

    public void ClearMissionLine() => throw new NotImplementedException();

    public void RefreshHp() => throw new NotImplementedException();

    public void RefreshWuXueProgress() => throw new NotImplementedException();

    /// <summary>Injuries and weight.</summary>
    public void RefreshPlayerStatuOnCombatEnd() => throw new NotImplementedException();

    public void RefreshPlayerStatuWeightOnly() => throw new NotImplementedException();

    public void UpdateEmingUI(float badFrame) => throw new NotImplementedException();

    /// <summary>The part of the land that the camera sees, on the small map.</summary>
    public void UpdateMiniMapViewRect(SKPoint position, Camera camera, bool show) => throw new NotImplementedException();

    /// <summary>For a player who is taken away.</summary>
    public void CloseGatherWindow() => throw new NotImplementedException();

    public void OnLoadDone() => throw new NotImplementedException();
}
