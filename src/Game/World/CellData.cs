namespace Canglan.Game.World;

/// <summary>One cell of the world map.</summary>
public sealed class CellData
{
    public const string Blocked = "禁止通行", Town = "城镇", Village = "村庄", Forest = "森林", Mountain = "山地";

    /// One of the kinds above; anything else is open land.
    public string type = "";

    /// The id of the town or village that stands here.
    public string des = "";
    public int typeStreath, dangrous;
    public Loc index;

    /// The region, which is also the key of its shown name.
    public string areaName = "";

    /// Cells with the same label can be reached from one another on foot.
    public string pathArea = "";

    public bool IsBlock => type == Blocked;
    public bool IsInTown => type is Town or Village;

    public override string ToString() => type;
}
