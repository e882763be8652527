namespace Canglan.Game.Items;

public sealed class ReturnDamageEffect : EquipEffect
{
    public DamageMode mode;

    public override string GetDes(EquiomentData piece) => throw new NotImplementedException();
}
