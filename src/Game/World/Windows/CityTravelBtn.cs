namespace Canglan.Game.World;

/// <summary>A town or village on the map of the post station: its painted walls, and its name below them.</summary>
public sealed class CityTravelBtn : Clickable
{
    const float Breadth = 130, Walls = 58;

    static readonly TextStyle town = new(28, Palette.BurntInk, 1.15f) { IsBrushed = true }, village = town with { Size = 23 };

    readonly Text name;

    /// <param name="cell">The breadth of a cell on that map.</param>
    public CityTravelBtn(CellData city, float cell, Action<CityTravelBtn> click)
    {
        CityId = city.des;
        var isTown = city.type == CellData.Town;
        (Width, Padding, Along, Across) = (Breadth, new(0, Walls, 0, 0), Align.Centre, Align.Start);
        Left = (city.index.x + 0.5f) * cell - Breadth / 2;
        Top = (MapData.WorldHeight - 0.5f - city.index.y) * cell + 16 - Walls;
        Add(new Slip(this) { Padding = isTown ? (15, 4) : (12, 3) }.With(
            name = new(Localization.GetStr(city.des), isTown ? town : village)));
        Clicked += () => click(this);
    }

    public string CityId { get; }

    public override string Label => name.Content;

    public bool IsChosen { get; set; }

    /// <summary>The player is here and can't travel to it.</summary>
    public bool IsHere
    {
        get => !Enabled;
        set => Enabled = !value;
    }

    /// <summary>Where a flag stands above the end of the walls, clear of the player's face and the cross of the goal.</summary>
    public (float? Left, float? Top) FlagPlace => (Left + Breadth / 2 + 26, Top + Walls - 68);

    sealed class Slip(CityTravelBtn city) : Row
    {
        protected override void Draw(Painter painter)
        {
            var ground = city switch
            {
                { IsHere: true } => Palette.BurntInk,
                { IsChosen: true } => Palette.Cinnabar,
                { IsLit: true } => Palette.ThickInk,
                _ => Tones.Slip,
            };
            city.name.Color = ground == Tones.Slip ? Palette.BurntInk : Tones.OnCinnabar;
            Patch.Block.Draw(painter, SKRect.Create(Size), ground);
            if (ground == Tones.Slip) Patch.Frame.Draw(painter, SKRect.Create(Size), Palette.ThickInk, 0.6f);
        }
    }
}
