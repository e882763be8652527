namespace Canglan.Game.GameFlow;

/// <summary>Covers the screen while the world is prepared: a quiet picture, and something worth knowing.</summary>
public sealed class LoadingWindow : WindowInstance<LoadingWindow>
{
    const double FadeDelay = 0.2, FadeTime = 0.5, SameWait = 3, TidyDelay = 3;

    /// Some picture may never come.
    const double Patience = 4;

    public static readonly IReadOnlyList<string> Pictures = ["loading-boat", "loading-plum", "loading-lotus"];

    readonly Cover[] types =
    [
        new(Pictures[0], 230, 425),
        new(Pictures[1], 200, 420),
        new(Pictures[2], 230, 330),
    ];

    readonly Panel root = new() { TakesPointer = true };
    readonly Tween leave;
    readonly Tips tips = Host.Current.Content.Read<Tips>("LoadingWindow");

    public LoadingWindow()
    {
        gameObjectActive = false;
        root.Fill();
        root.SetActive(false);
        foreach (var cover in types) root.Add(cover);
        Add(root);
        leave = root.Prepare(nameof(LoadingWindow), FadeTime, share => root.Opacity = 1 - share);
    }

    /// <summary>All tips; other screens that make the player wait draw from them too.</summary>
    public IReadOnlyList<string> allContents => tips.allContents;

    /// <summary>Nothing of the game can be seen yet.</summary>
    public static bool IsCovering => IsReady && I.root is { IsActive: true, IsGhost: false };

    public void OnLoad()
    {
        CancelCalls("Delay");
        SetAsLastSibling();
        var sight = Host.Current.The(() => new Sight());
        if (Host.Current.Clock.RealTime - sight.Since > SameWait) sight.Change(types.Length, tips.allContents);
        for (var i = 0; i < types.Length; i++) types[i].SetActive(i == sight.Cover);
        types[sight.Cover].Tip = sight.Tip;
        leave.Rewind();
        root.IsGhost = false;
        root.SetActive(true);
    }

    /// <summary>The map is ready, and is shown as soon as its land is painted.</summary>
    public void OnLoadDone() => LiftSoon(Host.Current.Clock.RealTime + Patience);

    void LiftSoon(double latest) => CallLater("Delay", FadeDelay, () =>
    {
        if (WorldMap.Instance.IsPainted || Host.Current.Clock.RealTime > latest) Lift();
        else LiftSoon(latest);
    });

    /// <summary>What it has covered comes out of it slowly, but can be used at once.</summary>
    void Lift()
    {
        Host.Current.Tidy(atOnce: true);
        root.IsGhost = true;
        leave.Restart();
        CallLater("Delay", FadeTime, () =>
        {
            root.SetActive(false);
            CallLater("Delay", TidyDelay, () => Host.Current.Tidy(atOnce: false));   // now the cover itself can go
        });
    }

    protected override bool OnKey(KeyEvent key) => IsCovering;

    /// <summary>What is seen while one waits, from one scene into the next.</summary>
    sealed class Sight
    {
        public double Since { get; private set; } = double.NegativeInfinity;
        public int Cover { get; private set; }
        public string Tip { get; private set; } = "";

        public void Change(int covers, List<string> tips) =>
            (Since, Cover, Tip) = (Host.Current.Clock.RealTime, Host.Current.Random.Next(covers), tips.Random() ?? "");
    }

    sealed class Tips
    {
        public List<string> allContents = [];
    }

    /// <summary>A picture, with the tip where it is empty.</summary>
    sealed class Cover : Panel
    {
        readonly Text tip = new("", TextStyle.Lead with { Size = 32, LineHeight = 1.7f });

        public Cover(string picture, float x, float y)
        {
            Fill();
            var ground = new Picture(SpriteMgr.GetSprite(picture)) { Fit = PictureFit.Cover };
            ground.Fill();
            Add(ground);
            var words = new Column { new Row { new Seal("闻", 50), new Text("江湖传闻", TextStyle.Heading) }, tip };
            (words.Left, words.Top, words.Width, words.Gap) = (x, y, 640, 14);
            Add(words);
        }

        public string Tip
        {
            set => tip.Content = value;
        }
    }
}
