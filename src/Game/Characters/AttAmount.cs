namespace Canglan.Game.Characters;

/// <summary>So much more of one base attribute.</summary>
[MessagePackObject]
public record struct AttAmount
{
    [Key(0)] public Attributes att;
    [Key(1)] public int addAmount;

    /// <summary>So much more of any of the six.</summary>
    public static AttAmount Random(int amount) =>
        new() { att = (Attributes)Helper.Between((int)Attributes.GenGu, (int)Attributes.MeiLi), addAmount = amount };
}
