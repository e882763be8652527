namespace Canglan.Game.Martial;

/// <summary>An attribute that an art relies on, and the share that counts.</summary>
[MessagePackObject]
public record struct RelyAtt
{
    [Key(0)] public Attributes attId;
    [Key(1)] public float effective;
}
