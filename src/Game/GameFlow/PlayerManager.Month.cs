namespace Canglan.Game.GameFlow;

/// How a month ends and the next one begins.
partial class PlayerManager
{
    /// What people want of the player. It is played, one after the other, as soon as the new month has begun.
    public readonly List<CAvtions> roundActions = [];

    /// Once, when all of that has been played.
    public Action? finalAction;

    /// <summary>The month is ending, or a scene of the game's own is being played.</summary>
    public bool IsBusy => throw new NotImplementedException();

    /// <summary>
    /// Ends the month. The new month's days and number are there when this returns, unless the game is busy: then the player's
    /// own wish is dropped, and any other is fulfilled as soon as possible.
    /// </summary>
    /// <param name="tipweight">Only warns, once a month, when the player carries too much.</param>
    /// <param name="isPlayerControl">The player has pressed the button: the days that are left are lost.</param>
    public void ToNewRound(bool tipweight, bool isPlayerControl) => throw new NotImplementedException();

    /// <summary>How often the game saves itself: 1 to 4, as the settings have it.</summary>
    public void RefreshSaveMode(int mode) => throw new NotImplementedException();
}
