namespace Canglan.Game.Items;

/// <summary>A mount: it shortens the way, carries, and keeps its rider fresh in mazes. It gives nothing in a fight.</summary>
[MessagePackObject(true)]
public sealed class HorseData : EquiomentData
{
    public int speed, streath, health;

    public override string GetDes() => throw new NotImplementedException();
}
