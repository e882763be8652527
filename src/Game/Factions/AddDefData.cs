namespace Canglan.Game.Factions;

/// <summary>Members take less damage.</summary>
public sealed class AddDefData : SectCellData
{
    public float rate;
    public DamageMode damageMode;

    public override void EffectFix(CharacterStatu statu) => throw new NotImplementedException();
}
