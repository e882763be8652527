namespace Canglan.Game.GameFlow;

/// <summary>
/// What lives only while one life is being played: its running stories and whatever is queued, cached or selected. The return to
/// the title drops it whole, so nothing leaks into the next life.
/// </summary>
public sealed class Session
{
    Session() => Director = new(Flows);

    public static Session I => Host.Current.The(() => new Session());

    /// <summary>Flows that pay, reward or continue a story: they outlive every window.</summary>
    public FlowScope Flows { get; } = new();

    public Director Director { get; }

    /// <summary>What people want of the player once the next month has begun, and what follows when all of it is over.</summary>
    public List<CAvtions> RoundActions { get; } = [];
    public Action? FinalAction { get; set; }

    /// <summary>Somebody already wants a fight with the player this month, or brings a gift. One of each is enough.</summary>
    public bool HasFight { get; set; }
    public bool HasGift { get; set; }

    /// <summary>Constables stand before the player.</summary>
    public bool IsArrest { get; set; }

    /// <summary>The player is doing something to somebody. It has to end before the next deed.</summary>
    public bool IsActing { get; private set; }

    public LastLines LastLines { get; } = new();

    /// <summary>Whoever has been promised a letter this month.</summary>
    public HashSet<string> LetterReceivers { get; } = [];

    /// <summary>The maze that the player is exploring.</summary>
    public DiscoverMap? Maze { get; set; }

    /// <summary>Once, the next time the player chooses manuals to read in an academy.</summary>
    public TriggerAction ReadBookOpened { get; } = new();

    /// <summary>
    /// The player does something to somebody, up to its last word. A click that comes while something else is going on is lost.
    /// </summary>
    public Task Act(Func<Task> deed) => PlayerManager.Instance.IsBusy ? Task.CompletedTask : Flows.Start(async () =>
    {
        IsActing = true;
        try { await deed(); }
        finally { IsActing = false; }
    });

    public static void Begin()
    {
        I.Flows.Cancel();
        Host.Current.Forget<Session>();
    }
}
