using Canglan.Game.Foundation;
using Canglan.Stage.Controls;
using Canglan.Stage.Text;

namespace Canglan.Game.GameFlow;

/// <summary>Covers the screen while the world is prepared: a quiet picture, and something worth knowing.</summary>
public sealed class LoadingWindow : WindowInstance<LoadingWindow>
{
    const double FadeDelay = 0.2, FadeTime = 0.5;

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

    public void OnLoad()
    {
        CancelCalls("Delay");
        SetAsLastSibling();
        var chosen = types.Random();
        foreach (var cover in types) cover.SetActive(cover == chosen);
        chosen!.Tip = tips.allContents.Random() ?? "";
        leave.Rewind();
        root.IsGhost = false;
        root.SetActive(true);
    }

    /// <summary>What it has covered comes out of it slowly, but can be used at once.</summary>
    public void OnLoadDone() => CallLater("Delay", FadeDelay, () =>
    {
        root.IsGhost = true;
        leave.Restart();
        CallLater("Delay", FadeTime, () => root.SetActive(false));
    });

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
