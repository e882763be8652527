using Canglan.Game.GameFlow;
using Canglan.Game.World;
using Canglan.Stage;
using Canglan.Stage.Controls;
using Canglan.Stage.Input;
using Canglan.Stage.World;
using SkiaSharp;

namespace Canglan.Play;

/// <param name="Again">What a nervous hand does right after it.</param>
sealed record RandomDeed(string Name, Action Do, Action Again);

/// <summary>What could be done with the mouse and the keys at any moment, without knowing what it means.</summary>
sealed class RandomDeeds(Host host, Random random)
{
    /// The ways out of the game, and out of a life, which is rarely wanted.
    const string Quit = "quit", Leave = "存档并返回标题";
    const int StaysMostly = 60;

    const int Repeats = 10, Choice = 4;

    static readonly Key[] usual = [Key.Space, Key.Enter, Key.Escape];

    readonly Dictionary<string, int> familiar = [];

    /// <summary>What has been clicked, and how often.</summary>
    public IReadOnlyDictionary<string, int> Known => familiar;

    public RandomDeed Choose() => random.Next(20) switch
    {
        < 4 => Press(AnyOf([.. usual, .. Clickables().Select(control => control.Shortcut).Where(key => key != Key.None)])),
        < 5 => Hold(),
        < 6 => Click("anything", Anywhere(), PointerButton.Right),
        < 7 => Twice("drag", () => Drag(Anywhere(), Anywhere())),
        < 11 when Clickables().OfType<PushButton>().Where(button => button.IsMain).ToArray() is { Length: > 0 } main => Meet(main),
        < 13 when Clickables().OfType<Deed>().ToArray() is { Length: > 0 } here => Meet(here),
        _ => Meet([.. Sight.Visible(host.Root).Where(IsWorthAClick)]),
    };

    /// <summary>Clicks one of the buttons that end so, if there is one.</summary>
    public RandomDeed? ClickOne(string ending) =>
        Clickables().Where(button => button.Label.EndsWith(ending) && Sight.Reachable(host, button) != null).ToArray() is { Length: > 0 } all
            ? Meet(all) : null;

    IEnumerable<Clickable> Clickables() => Sight.Visible(host.Root).OfType<Clickable>().Where(control => control.IsEnabled);

    bool IsWorthAClick(Control control) =>
        control is { TakesPointer: true, IsEnabled: true } and not Veil && control.GetType() != typeof(Panel)
        && control.Name != Quit && (control.Label != Leave || random.Next(StaysMostly) == 0);

    static RandomDeed Twice(string name, Action act) => new(name, act, act);

    public RandomDeed Press(Key key) => Twice($"press {key}", () => host.Input.PressKey(new(key)));

    public RandomDeed Hold() => Hold(AnyOf(usual));

    RandomDeed Hold(Key key) => new($"hold {key}", () => host.Input.PressKey(new(key)), () =>
    {
        for (var i = 0; i < Repeats; i++)
        {
            host.Input.PressKey(new(key, IsRepeat: true));
            host.Frame();
        }
    });

    RandomDeed Click(string what, SKPoint place, PointerButton button) => Twice($"click {what}", () =>
    {
        host.Input.Move(place);
        host.Input.Press(button);
        host.Input.Release(button);
    });

    /// <summary>Clicks one of them that can be reached, every other time the newest of several.</summary>
    RandomDeed Meet(Control[] all)
    {
        random.Shuffle(all);
        var reachable = all.Select(control => (Name: NameOf(control), control, Place: Sight.Reachable(host, control)))
            .Where(found => found.Place != null).Take(random.Next(2) == 0 ? 1 : Choice).ToArray();
        if (reachable.Length == 0) return Press(Key.Escape);
        var (name, chosen, place) = reachable.MinBy(found => familiar.GetValueOrDefault(found.Name));
        familiar[name] = familiar.GetValueOrDefault(name) + 1;
        return Click(name, chosen is WorldView map ? OnMap(map) : place!.Value, PointerButton.Left);
    }

    static string NameOf(Control control) => $"{Sight.LayerOf(control)}: {control.GetType().Name} {control.Label}";

    /// <summary>A place that can be entered, if one is near, or any point.</summary>
    SKPoint OnMap(WorldView map)
    {
        SKPoint[] near = [.. GameData.World.allAdventures.Select(place => map.ToScreen(WorldMap.ToPos(place.currentPos)))
            .Where(point => host.Input.ControlAt(point) is { } met && (met == map || met is MapSign))];
        return near.Length > 0 && random.Next(2) == 0 ? AnyOf(near) : Anywhere();
    }

    void Drag(SKPoint from, SKPoint to)
    {
        host.Input.Move(from);
        host.Input.Press(PointerButton.Left);
        for (var frames = random.Next(60); frames > 0; frames--) host.Frame();
        host.Input.Move(to);
        host.Input.Release(PointerButton.Left);
    }

    SKPoint Anywhere() => new(random.Next((int)host.Screen.Width), random.Next((int)host.Screen.Height));

    T AnyOf<T>(T[] all) => all[random.Next(all.Length)];
}
