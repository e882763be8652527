namespace Canglan.Game.Factions;

/// <summary>Members hit and withstand better, or worse.</summary>
public sealed class DefAttData : SectCellData
{
    public float neiAtt, waiAtt, neiDef, waiDef;

    public override void EffectFix(CharacterStatu statu) => throw new NotImplementedException();
}
