using Canglan.Stage.Controls;

namespace Canglan.Game.World;

/// <summary>Turns clicks on the map into walks: the way and its cost first, then the button that starts it.</summary>
public sealed class PlayerControl : MonoSingleton<PlayerControl>
{
    /// <summary>A walk is running.</summary>
    public bool isMoving { get; internal set; }

    /// <summary>The walk ends at the next cell.</summary>
    public bool breakMove { get; set; }

    /// <summary>The walk goes on by itself after a new month.</summary>
    public bool IsAutoResumingMove { get; private set; }

    /// <summary>Starts the walk; it is shown only while there is a way to go.</summary>
    public PushButton goBtn { get; } = new("启程") { IsMain = true };

    /// <summary>Shows the way to a place that was chosen elsewhere.</summary>
    public bool TryPreviewPathToTarget(Loc target) => throw new NotImplementedException();

    public void Move() => throw new NotImplementedException();
    public void PathFindDone() => throw new NotImplementedException();
    public void PathFindBreak() => throw new NotImplementedException();
    public void ClearPendingMove() => throw new NotImplementedException();

    /// <summary>Asks whether to end a month that has too few days left for a step.</summary>
    public void ShowMoveEndRoundNotEnoughPrompt() => throw new NotImplementedException();

    /// <summary>Ends the month, if the player agrees, and then walks there.</summary>
    public void RequestMoveAfterNewRound(Loc target) => throw new NotImplementedException();
}
