namespace Canglan.Game.World;

/// <summary>A town or village on the map of the post station: its painted walls, and its name below them.</summary>
public sealed class CityTravelBtn : Clickable
{
    const float Breadth = 130, Walls = 58;

    static readonly TextStyle town = new(28, Palette.BurntInk, 1.15f) { IsBrushed = true }, village = town with { Size = 23 };

    readonly Text name;
    readonly FollowSign targetSign = new() { IgnoresLayout = true, Left = Breadth / 2 - 5, Top = Walls - 36 };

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
        Add(targetSign);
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

    /// <summary>What the player follows is nearest to this place.</summary>
    public bool IsTarget { set => targetSign.SetActive(value); }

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
