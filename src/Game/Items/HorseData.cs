namespace Canglan.Game.Items;

/// <summary>A mount: it shortens the way, carries, and keeps its rider fresh in mazes. It gives nothing in a fight.</summary>
[MessagePackObject(true)]
public sealed class HorseData : EquiomentData
{
    public int speed, streath, health;

    public override string GetDes() => string.Join(NewLine,
        des, "",
        $"<color={HeadingColor}>马匹能力</color>",
        $"[迅捷] {Value(speed)}",
        $"[力量] {Value(streath)}",
        $"[体力] {Value(health)}",
        "",
        "迅捷可以减少走路消耗的时间",
        "力量可增加负重",
        "体力可增加奇遇精力") + NewLine;
}
