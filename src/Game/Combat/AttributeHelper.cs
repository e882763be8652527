namespace Canglan.Game.Combat;

/// <summary>The attributes of a fight by their Chinese names, in the groups that equipment draws from.</summary>
public static partial class AttributeHelper
{
    public static readonly IReadOnlyList<string> eleAtts =
        ["炎阳强化", "阴寒强化", "筋韧强化", "击骨强化", "脉络强化", "炎阳抵抗", "阴寒抵抗", "筋韧抵抗", "击骨抵抗", "脉络抵抗"];

    public static readonly IReadOnlyList<string> secondAtts = ["会心", "拆招", "闪避", "命中", "穿甲", "化解"];
    public static readonly IReadOnlyList<string> attAtt = ["内伤", "外伤"];
    public static readonly IReadOnlyList<string> defAtt = ["内防", "外防"];
    public static readonly IReadOnlyList<string> secondEquipAtts = [.. eleAtts, .. secondAtts, "血量"];
    public static readonly IReadOnlyList<string> intensifyAtts = [.. secondEquipAtts, .. attAtt, .. defAtt];
}
