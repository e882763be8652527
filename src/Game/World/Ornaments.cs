namespace Canglan.Game.World;

/// <summary>What can be set on the land by hand: decorations, and lights for the night.</summary>
public static class Ornaments
{
    public static readonly IReadOnlyList<string>
        Decorations = ["城_阳溪", "桥_木", "桥_石", "山_青01", "山_青02", "山_雪01", "松_丛", "松_雪", "枯树", "双树", "枫_红", "田_新", "雁_行"],
        Lights = ["灯笼_小", "灯笼_大", "篝火", "窗_暖", "渔火", "月光", "炉火", "烛"];

    /// <summary>No picture of one is larger.</summary>
    public static readonly SKSizeI Largest = new(560, 440);

    /// <summary>The picture of a decoration, painted as large as the land.</summary>
    public static string Decoration(string name, bool isNight) => $"ornaments/{name}{(isNight ? "-night" : "")}";

    public static string Light(string name) => $"lights/{name}";
}
