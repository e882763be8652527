namespace Canglan.Game.Items;

public sealed class AddtionDamageEffect : EquipEffect
{
    public override string GetDes(EquiomentData piece) => throw new NotImplementedException();
}
