namespace Canglan.Game.Characters;

/// <summary>So much more of one base attribute.</summary>
[MessagePackObject]
public record struct AttAmount
{
    [Key(0)] public Attributes att;
    [Key(1)] public int addAmount;
}
