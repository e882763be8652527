namespace Canglan.Game.Items;

/// <summary>So much of one attribute of the fight, by its Chinese name, such as 血量 or 会心.</summary>
[MessagePackObject]
public record struct IntensifyData
{
    [Key(0)] public string data;
    [Key(1)] public int amount;
}
