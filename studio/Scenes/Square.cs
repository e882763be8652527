using Canglan.Stage.Painting;
using SkiaSharp;
using static Canglan.Stage.Painting.Pigments;

namespace Canglan.Studio.Scenes;

/// <summary>
/// Who and what is on the ground of a street, by day or by night. The signs of the window hang before its lower middle: what
/// shall be seen stands above them, or in the two corners.
/// </summary>
sealed record Square(Picture Picture, Brush Brush, bool IsNight, bool IsTown)
{
    /// <summary>
    /// The height of a grown person who stands there. Towns are drawn in perspective, villages nearly flat.
    /// </summary>
    public float Tall(float foot) => IsTown ? (foot - 600) * 0.6f : foot * 0.12f;

    public void Walker(float x, float foot, SKColor robe, bool left = false, bool hat = false, float size = 1,
        (float, float)? hand = null, float lean = 0.04f, Action<Func<float, float, SKPoint>>? with = null, Who who = Who.Man) =>
        Folk.Walker(Brush, x, foot, Tall(foot) * size, robe, left, hat, hand, lean, with, who);

    public void Woman(float x, float foot, SKColor robe, bool left = false, (float, float)? hand = null, float lean = 0.04f) =>
        Walker(x, foot, robe, left, size: 0.94f, hand: hand, lean: lean, who: Who.Woman);

    /// <summary>Somebody old, with a stick.</summary>
    public void Elder(float x, float foot, SKColor robe, bool left = false) =>
        Walker(x, foot, robe, left, size: 0.96f, who: Who.Elder);

    public void Child(float x, float foot, SKColor robe, bool left = false, (float, float)? hand = null) =>
        Walker(x, foot, robe, left, size: 0.6f, hand: hand, who: Who.Child);

    public void Sitter(float x, float foot, SKColor robe, bool left = false, bool hat = false, Who who = Who.Man) =>
        Folk.Sitter(Brush, x, foot, Tall(foot), robe, left, hat, who);

    public void Porter(float x, float foot, SKColor robe, SKColor load, bool left = false) =>
        Folk.Porter(Brush, x, foot, Tall(foot), robe, load, left);

    /// <summary>Somebody with a lantern on a stick, which is lit at night.</summary>
    public void LampBearer(float x, float foot, SKColor robe, bool left = false, bool hat = false)
    {
        float tall = Tall(foot);
        Walker(x, foot, robe, left, hat, hand: (0.2f, 0.55f), with: at =>
        {
            SKPoint tip = at(0.42f, 0.66f);
            Brush.Line(Mix(Wood, Ink, 0.4f), tall * 0.02f + 0.8f, 0.1f, 0.1f, at(0.12f, 0.52f), tip);
            Houses.Lantern(Brush, tip.X, tip.Y + tall * 0.15f, tall * 0.085f);
        });
        if (IsNight) Light(x + (left ? -0.42f : 0.42f) * tall, foot - tall * 0.5f, tall * 1.3f);
    }

    public void Brazier(float x, float foot)
    {
        float tall = Tall(foot);
        Props.Brazier(Brush, x, foot, tall * 0.2f);
        Light(x, foot - tall * 0.25f, tall * (IsNight ? 1.7f : 0.8f));
    }

    public void Light(float x, float y, float radius) =>
        Picture.Lights.Add((x, y, radius, Backgrounds.Candle.Thin(IsNight ? 0.6f : 0.35f)));
}
