namespace Canglan.Game.World;

/// <summary>
/// The whole land at a glance, three times as wide as high: what is known of it, the player in green, the goal that is followed
/// in red, and, while the map is moved, the part that is seen.
/// </summary>
public sealed class Overview : Panel
{
    readonly UnknownLand unknown = new();
    readonly FaceRing face;
    readonly float cell;

    public Overview(float width)
    {
        (Width, Height) = (width, width * MapData.WorldHeight / MapData.WorldWidth);
        cell = width / MapData.WorldWidth;
        var land = new Picture(LandPictures.Overview(isNight: false)) { Fit = PictureFit.Stretch };
        land.Fill();
        unknown.Fill();
        face = new(24 + width * 0.02f) { Left = 0, Top = 0 };
        this.With(land, unknown, face);
    }

    /// <summary>Shows what is known now, and where the player stands.</summary>
    public void SetPlayerPos()
    {
        unknown.Refresh();
        face.Face = CharacterPortraitResolver.ResolvePortrait(GameData.Player);
        var player = GameData.I.currentPos;
        var side = face.Width!.Value;
        face.Offset = new((player.x + 0.5f) * cell - side / 2, (MapData.WorldHeight - 2 - player.y) * cell - side);
    }

    protected override void DrawOver(Painter painter)
    {
        if (CameraControl.Instance.currentCamMode != CurrentCamMode.Drag) return;
        var camera = WorldMap.Instance.View.Camera;
        var (width, height) = (InCells(camera.View.Width), InCells(camera.View.Height));
        var (x, y) = (InCells(camera.Position.X) + cell / 2, Size.Height - cell / 2 - InCells(camera.Position.Y));
        Patch.Frame.Draw(painter, SKRect.Create(x - width / 2, y - height / 2, width, height), Palette.Cinnabar);

        float InCells(float length) => length / WorldMap.xOffSet * cell;
    }
}
