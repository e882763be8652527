namespace Canglan.Game.Factions;

/// <summary>A share of what gear and arts give members of one element becomes another.</summary>
public sealed class TurnWuXing : SectCellData
{
    public float rate;
    public WuXingXiangXing from, to;

    public override void AttributeFix(CharacterStatu statu) => throw new NotImplementedException();
    public override string GetDes() => throw new NotImplementedException();
}
