using Canglan.Game.Foundation;
using Canglan.Game.GameFlow;
using Canglan.Stage;
using Canglan.Stage.Controls;

namespace Canglan.Play;

/// <summary>
/// Knows when days or months go that the player didn't mean to spend: because of the second press of a doubled one, or where nothing
/// that was clicked spoke of time. On a walk, on the way to prison, and when no day is left, they go by themselves.
/// </summary>
sealed class DaysWatch
{
    const int Recent = 6;

    readonly Host host;
    readonly List<string> losses = [];
    readonly Queue<string> clicked = new();
    Control? newest;
    Moment before;
    int sinceNotice = Recent;

    public DaysWatch(Host host)
    {
        this.host = host;
        host.Input.Clicked += control =>
        {
            newest = control;
            clicked.Enqueue($"{Sight.LayerOf(control)}: {control.Label}");
            if (clicked.Count > Recent) clicked.Dequeue();
            if (SpeaksOfTime(control)) sinceNotice = 0;
        };
    }

    public IReadOnlyList<string> Losses => losses;

    /// <summary>Does it, and perhaps once more after some frames, as a nervous hand would.</summary>
    public void Do(RandomDeed deed, int? framesBetween)
    {
        before = Moment.Now();
        var windows = WindowUI.currentOpenWindow.ToArray();
        sinceNotice++;
        newest = null;
        deed.Do();
        var wanted = newest;
        if (framesBetween is not { } frames) return;
        for (; frames > 0; frames--) host.Frame();
        var between = Moment.Now();
        var hasWorked = between != before || !windows.SequenceEqual(WindowUI.currentOpenWindow);
        deed.Again();
        host.Frame();
        var isRetry = newest != null && newest == wanted && !between.IsPoorerThan(before);     // the first one came too early
        if (hasWorked && !isRetry && Moment.Now().IsPoorerThan(between)) Tell($"\"{deed.Name}\" for the second time", between);
    }

    /// <summary>Looks at what has become of it.</summary>
    public void Compare(string name)
    {
        if (sinceNotice >= Recent && Moment.Now().IsPoorerThan(before)) Tell($"\"{name}\"", before);
    }

    /// <summary>Lets go of the life that it has watched.</summary>
    public void Forget() => before = default;

    void Tell(string what, Moment then) =>
        losses.Add($"{what} has taken time: {then} / {Moment.Now()}. Clicked before: {string.Join(", ", clicked)}");

    static bool SpeaksOfTime(Control control)
    {
        var around = control.FindAbove<WindowUI>() as Control ?? control;
        return around.Subtree().OfType<Control>().Prepend(control).Where(part => part.IsActive)
            .Any(part => $"{part.Label}{part.Tooltip}".AsSpan().ContainsAny('天', '月', '日'));
    }

    readonly record struct Moment(GameData? Life, int Month, float Days, Game.World.Loc Place, int Sentences, bool IsWalking)
    {
        public static Moment Now() => GameData.I is not { roundCount: > 0 } life ? default
            : new(life, life.roundCount, life.currentRoundLeft, life.currentPos,
                life.playerCharacter.prisonEnterCount, Game.World.PlayerControl.Instance.isMoving);

        public bool IsPoorerThan(Moment other) => Life != null && Life == other.Life
            && (Month > other.Month + (other.Days > 0 ? 0 : 1) || (Month == other.Month && Days < other.Days))
            && Place == other.Place && Sentences == other.Sentences && !IsWalking && !other.IsWalking;

        public override string ToString() => $"month {Month}, {Days:0.##} days left";
    }
}
