namespace Canglan.Stage.Windowing;

/// <summary>What the game asks of the system around its window.</summary>
public interface IDesktop
{
    /// <summary>The text that was copied last, here or in another program.</summary>
    string Clipboard { get; set; }

    /// <summary>
    /// Shows a page in the player's browser. Callers go through <see cref="Host.OpenAddress"/>, which checks the address.
    /// </summary>
    void Open(Uri page);

    /// <summary>The graphics card that draws; empty where the processor does.</summary>
    string Card => "";

    /// <summary>The player has put the window away.</summary>
    bool IsHidden { get; }

    /// <summary>Calls the player back: the window's entry blinks and shows these words. Without any it is as always.</summary>
    void Remind(string words);

    /// <summary>Gives back to the system what the game no longer needs.</summary>
    void FreeMemory(bool atOnce);
}

/// <summary>Stands in where no window is open: it keeps what was copied and opens nothing.</summary>
sealed class NoDesktop : IDesktop
{
    public string Clipboard { get; set; } = "";

    public bool IsHidden => false;

    public void Open(Uri page) { }

    public void Remind(string words) { }

    public void FreeMemory(bool atOnce) { }
}
