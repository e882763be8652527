namespace Canglan.Game.Combat;

/// <summary>The land behind a fight; nothing below it can be touched. Mist lifts the fighters off it, and it grows dark when somebody uses an art.</summary>
public sealed class FightGround : Control
{
    /// It reaches beyond the screen, which may tremble.
    const float Beyond = 30;

    public FightGround()
    {
        Fill(-Beyond);
        TakesPointer = true;
    }

    public Sprite? Place { get; set; }

    /// <summary>How much of the land is lost in mist.</summary>
    public float Mist { get; init; }

    /// <summary>From 0, the light of the day, to 1.</summary>
    public float Darkness { get; set; }

    protected override bool IsOpaque => true;

    /// <summary>The picture of a place. Where it has none, any open land will do.</summary>
    public static Sprite? GetCombatBackgroundSprite(string place)
    {
        const string Camp = "敌人营地", Mountains = "山地", Default = "默认";

        var land = place.Replace(Camp, "");
        var name = land == Mountains ? Mountains + (Helper.GetChance(50) ? 1 : 2)
            : place == "" ? Default
            : land == place ? place
            : Helper.GetChance(50) ? Camp
            : land == "" ? Default : land;
        if (SpriteMgr.GetSprite("combat_" + name) is { } picture) return picture;
        Host.Current.Log.Warning($"[CombatSystem] 战斗背景缺失：combat_{place}，已回退到 combat_默认。");
        return SpriteMgr.GetSprite("combat_" + Default);
    }

    protected override void Draw(Painter painter)
    {
        var whole = SKRect.Create(Size);
        var isThere = Place?.Picture is { } picture
            && painter.KeptSoon((typeof(FightGround), Place), whole, (canvas, size) => Paint(canvas, size, picture));
        if (!isThere) painter.Fill(whole, Palette.Paper);
        if (Mist > 0) painter.Fill(whole, Palette.Paper.Thin(Mist));
        if (Darkness > 0) painter.Fill(whole, Palette.BurntInk.Thin(0.6f * Darkness));
    }

    static void Paint(SKCanvas canvas, SKSizeI size, SKImage picture)
    {
        const float Feet = 0.77f;   // there the land keeps its height on any screen

        var land = SKRect.Create(size).AspectFill(new(picture.Width, picture.Height));
        land.Offset(0, (Feet - 0.5f) * (size.Height - land.Height));
        canvas.DrawResized(picture, land);
        var mist = Palette.Paper;
        using var bank = SKShader.CreateLinearGradient(new(0, size.Height * 0.3f), new(0, size.Height),
            [mist.Thin(0), mist.Thin(0.5f), mist.Thin(0.42f), mist.Thin(0.15f)], [0, 0.35f, 0.65f, 1], SKShaderTileMode.Clamp);
        using var paint = new SKPaint { Shader = bank };
        canvas.DrawPaint(paint);
        var unit = size.Height / 1080f;     // the player's name and life stand in the corner, whatever grows there
        for (var x = 240; x <= 560; x += 160)
            new Brush(canvas, 0).Glow(x * unit, 118 * unit, 330 * unit, 170 * unit, mist.Thin(0.8f));
    }
}
