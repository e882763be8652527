namespace Canglan.Game.Foundation;

/// <summary>Short notices that need no answer. They stack below the upper edge, fade and go by themselves.</summary>
public sealed class MessageUI : WindowInstance<MessageUI>
{
    const float FirstLine = 226;
    const int MostLines = 6;

    /// <summary>Texts waiting to be shown, one a frame. Any thread may add to it under its lock.</summary>
    public static readonly Queue<string> cacah = new();

    readonly Column root = new() { Top = FirstLine, Gap = 12, Across = Align.Centre };

    readonly Queue<string> waiting = new();
    bool isHeld;

    public MessageUI()
    {
        (gameObjectActive, isModal, IsGhost) = (false, false, true);
        Add(root);
    }

    /// <summary>For the rules, which also run where there is no window to tell the player.</summary>
    public static void Tell(string content)
    {
        if (IsReady) I.Show(content);
    }

    /// <summary>From now on notices wait, so that they don't cover what comes first.</summary>
    public static void Hold()
    {
        if (IsReady) I.isHeld = true;
    }

    public static void Release()
    {
        if (IsReady) I.isHeld = false;
    }

    /// <summary>More than the screen has room for come one after the other.</summary>
    public void Show(string content)
    {
        waiting.Enqueue(content);
        ShowWaiting();
    }

    /// <summary>Makes room. What nobody has seen yet is still shown.</summary>
    public void ClearAll() => GameObjectPool.Instance.CollectChildren(root);

    protected override void Update()
    {
        string? next;
        lock (cacah) cacah.TryDequeue(out next);
        if (next != null) Show(next);
        ShowWaiting();
        root.Top = Place();
    }

    void ShowWaiting()
    {
        while (!isHeld && root.Children.Count(line => line.ActiveSelf) < MostLines && waiting.TryDequeue(out var next))
        {
            SetAsLastSibling();     // above whatever window has opened meanwhile
            GameObjectPool.Instance.Create(MessageText.Template, root).Show(next);
        }
    }

    static float Place() =>
        currentOpenWindow.LastOrDefault(window => window is { IsActive: true, NoticesFrom: not null })?.NoticesFrom ?? FirstLine;
}

/// <summary>One notice on its strip of paper.</summary>
public sealed class MessageText() : Strip("")
{
    const double ReadingTime = 5, FadingTime = 0.6;

    public static readonly Template<MessageText> Template = new(nameof(MessageText), () => new());

    public void Show(string text)
    {
        Opacity = 1;
        Words.Content = text;
        Start(Live);
    }

    async Task Live()
    {
        await Wait.Seconds(ReadingTime);
        await this.FadeTo(0, FadingTime);
        SetActive(false);
    }
}
