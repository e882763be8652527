/*
 * Pairs each entry of a comma-separated text with each ending, drops the names that sects of the
 * world bear, and picks one of the rest at random.
 */
namespace Canglan.Game.Factions;

/// <summary>Names new sects.</summary>
public sealed class SectManager : MonoSingleton<SectManager>
{
    static readonly string[] last = ["山", "院", "阁", "洞", "窟", "教", "渊", "堂", "府", "谷", "宗", "塔", "宫", "帮"];

    public readonly List<string> allName =
        [.. (Host.Current.Resources.Text("门派名") ?? "").Split(',', StringSplitOptions.TrimEntries)];

    /// <summary>A name that no living sect bears.</summary>
    public string GetName() => allName.SelectMany(name => last.Select(ending => name + ending))
        .Except(GameData.World.allSects.Select(sect => sect.sectName)).ToArray().Random();
}
