namespace Canglan.Game.Factions;

/// <summary>The new generation is born with more of an element.</summary>
public sealed class WuXingCellData : SectCellData
{
    public WuXingXiangXing wuXingXiangXing;
    public int amount;

    public override void OnFirstStart(Character character) => character.statu.self.Add(wuXingXiangXing, amount);
}
