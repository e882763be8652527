namespace Canglan.Game.GameFlow;

/// <summary>The name of an experience on a stroke of its grade. A click tells its story.</summary>
public sealed class ExperienceTitleUI : Clickable
{
    readonly ExperienceAsset asset;
    readonly Text t;

    public ExperienceTitleUI(ExperienceAsset asset)
    {
        this.asset = asset;
        Along = Align.Centre;
        Add(t = new(asset.nAme, new(30, Tones.OnInk, 1) { IsBrushed = true }));
        Clicked += () => WarningWindow.I.Show(asset.nAme, asset.GenerateDes());
    }

    public override string Label => t.Label;

    protected override void Draw(Painter painter) =>
        Patch.Stroke.Draw(painter, IsLit ? Around(10, 8) : Around(6, 6), ColorMgr.GetRarityColor(asset.rarity));
}
