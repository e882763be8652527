namespace Canglan.Game.Missions;

/// <summary>A notice on the tavern's wall. A click shows all of it; its reward can be looked at by itself.</summary>
public sealed class MissionUI : Clickable
{
    /// The size of each notice.
    public static readonly SKSize Paper = new(436, 212);

    const float Reach = 30, Tilt = 0.7f;

    readonly int tilt;

    public MissionUI(MissionData mission) : base(() => MissionDetial.I.Show(mission, isInCity: true))
    {
        (Width, Height, tilt) = (Paper.Width, Paper.Height, mission.sncCode.Length == 0 ? 0 : mission.sncCode[0] % 3 - 1);
        var reward = new RewardDataUI(92) { Right = 24, Bottom = 30 };
        reward.Show(mission.reward);
        reward.SetActive(mission.reward != null);
        var danger = new Seal("险", 46) { Right = 20, Top = 18 };
        danger.SetActive(mission.IsDangerous());
        Add(new Panel { Grow = 1, Height = Paper.Height }.With(
            new Picture(mission.GetIcon()) { Left = 26, Top = 36, Width = 74, Height = 74 },
            new Text(mission.GetName(), TextStyle.Title with { Size = 42 }) { Left = 116, Top = 38, MaxLines = 1 },
            new Text(mission.GetSubdes(), TextStyle.Button) { Left = 30, Bottom = 28, Width = 290, MaxLines = 1 },
            reward, danger));
    }

    protected override void Draw(Painter painter)
    {
        var place = Around(Reach, Reach);
        painter.Kept((typeof(MissionUI), tilt), place, (canvas, size) => Paint(canvas, painter.Scale, tilt * Tilt));
        if (IsLit) Patch.Frame.DrawFramed(painter, Around(4, 4), Palette.Cinnabar, corner: 48, border: 18);
        var pin = SKRect.Create(Size.Width / 2 - 16, -16, 32, 32);
        painter.Kept((typeof(MissionUI), pin.Width), pin, (canvas, size) => PaintPin(canvas, size.Width));
    }

    static void Paint(SKCanvas canvas, float scale, float degrees)
    {
        canvas.Scale(scale);
        canvas.Translate(Reach, Reach);
        canvas.RotateDegrees(degrees, Paper.Width / 2, 0);
        var place = SKRect.Create(Paper);
        canvas.DrawShadow(place, 8, 8);
        using var rice = RicePaper.Shader();
        using var paint = new SKPaint { Shader = rice, IsAntialias = true };
        canvas.DrawRect(place, paint);
    }

    static void PaintPin(SKCanvas canvas, int side)
    {
        using var light = SKShader.CreateRadialGradient(
            new(side * 0.42f, side * 0.36f), side * 0.4f, [new(0xE0, 0x5A, 0x48), new(0x9B, 0x22, 0x1A)], SKShaderTileMode.Clamp);
        using var paint = new SKPaint { Shader = light, IsAntialias = true };
        canvas.DrawShadow(SKRect.Create(side * 0.28f, side * 0.3f, side * 0.44f, side * 0.44f), side * 0.12f, side * 0.07f);
        canvas.DrawCircle(side / 2f, side / 2f, side * 0.32f, paint);
    }
}
