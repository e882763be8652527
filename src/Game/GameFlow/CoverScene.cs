using Canglan.Stage.Controls;

namespace Canglan.Game.GameFlow;

/// <summary>Nothing but the loading cover. It can go back to the title by itself.</summary>
public sealed class CoverScene : Panel
{
    const double Stay = 3;

    readonly LoadingWindow cover = new();
    readonly bool returns;

    public CoverScene(bool returns)
    {
        this.returns = returns;
        Fill();
        Add(cover);
    }

    protected override void Awake()
    {
        cover.OnLoad();
        if (returns) CallLater("Return", Stay, () => Host.Current.Scenes.Load(Game.Title));
    }
}
