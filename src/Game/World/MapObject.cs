using System.Text.Json.Serialization;

namespace Canglan.Game.World;

/// <summary>A place in the world, or how far something is stretched.</summary>
public struct CLVector2(float x, float y, float z = 0)
{
    public float x = x, y = y, z = z;

    public readonly SKPoint ToPos() => new(x, y);
}

/// <summary>How something is turned. On the flat land only its upright axis counts.</summary>
public struct RotationData
{
    public float x, y, z, w;

    public static readonly RotationData None = Upright(0);

    /// <summary>Degrees about the upright axis, from 0 to 360.</summary>
    [JsonIgnore]
    public readonly float Turn => (MathF.Atan2(y, w) * 360 / MathF.PI + 360) % 360;

    /// <summary>How much of a flat picture is seen; below zero it is seen from behind.</summary>
    [JsonIgnore]
    public readonly float Facing => MathF.Cos(Turn * MathF.PI / 180);

    public static RotationData Upright(float degrees)
    {
        var (sine, cosine) = MathF.SinCos(degrees * MathF.PI / 360);
        return new() { y = sine, w = cosine };
    }
}

/// <summary>A decoration of the land.</summary>
public sealed class MapObject
{
    public CLVector2 pos;
    public RotationData rotation = RotationData.None;
    public CLVector2 scale = new(1, 1);
    public string spriteID = "";
}

/// <summary>The file of the lights, which lies beside the land's.</summary>
public sealed class MapLightData
{
    public List<MapLightObjects> lightObjects = [];

    /// <summary>Replaces the file as a whole.</summary>
    public void Save(string path) => WorldFile.Write(path, this);
}

/// <summary>A light that shines at night.</summary>
public sealed class MapLightObjects
{
    public CLVector2 pos;
    public RotationData rotation = RotationData.None, sortingOrder;
    public CLVector2 scale = new(1, 1, 1);
    public string res_ID = "";
    public float alpha = 1;

    /// Without it the light shines fully.
    public bool hasAlpha;

    [JsonIgnore] public float Strength => hasAlpha ? Math.Clamp(alpha, 0, 1) : 1;
}
