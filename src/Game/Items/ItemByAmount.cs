namespace Canglan.Game.Items;

/// <summary>A stack: so many of one item.</summary>
[MessagePackObject(true)]
public sealed class ItemByAmount
{
    public int amount;
    public string id = "";
}
