namespace Canglan.Game.GameFlow;

/// <summary>Nothing but the loading cover, while the game's own scene is being built.</summary>
public sealed class CoverScene : Panel
{
    readonly LoadingWindow cover = new();

    public CoverScene()
    {
        Fill();
        Add(cover);
    }

    protected override void Awake() => cover.OnLoad();
}
