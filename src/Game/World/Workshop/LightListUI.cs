/*
 * Offers the lights of Ornaments in a grid of two columns and hands the name of the clicked one to
 * the callback from the constructor. Each LightItem is its own button: a black square with the
 * light's picture filling it and the name near its lower edge.
 */
namespace Canglan.Game.World;

/// <summary>The lights to choose from, on the dark in which they shine.</summary>
sealed class LightListUI : Sheet
{
    const float mapLightPreviewSize = 185;

    /// <summary>
    /// Each item closes over its own name, so a click reports that light without any lookup.
    /// </summary>
    public LightListUI(Action<string> select)
    {
        (Right, Top, Padding) = (24, 128, 32);
        Add(new Grid { Columns = 2, Cell = new(mapLightPreviewSize, mapLightPreviewSize), Gap = new(16, 16) }.With(
            [.. Ornaments.Lights.Select(name => new LightItem(name, () => select(name)))]));
    }

    sealed class LightItem : Clickable
    {
        readonly Text name;

        public LightItem(string name, Action select) : base(select)
        {
            // Picture and name both stay out of the layout, so they may overlap.
            this.name = new(name) { IgnoresLayout = true, Bottom = 6, Color = SKColors.White };
            var light = new Picture(Ornaments.Light(name)) { IgnoresLayout = true };
            light.Fill();
            this.With(light, this.name);
        }

        public override string Label => name.Label;

        protected override void Draw(Painter painter)
        {
            painter.Fill(SKRect.Create(Size), SKColors.Black);
            if (IsLit) Patch.Frame.DrawFramed(painter, Around(4, 4), Palette.Cinnabar, 48, 22);
        }
    }
}
