namespace Canglan.Game.Foundation;

/// <summary>A panel with more about something, which tells when it is opened and closed.</summary>
public class Detial : Panel
{
    public event Action? OnOpen, OnClose;

    /// <summary>It also shows and hides itself.</summary>
    public bool gameObjectSwtich { get; init; }

    public void Open()
    {
        OnOpen?.Invoke();
        if (gameObjectSwtich) SetActive(true);
    }

    public void Close()
    {
        OnClose?.Invoke();
        if (gameObjectSwtich) SetActive(false);
    }
}
