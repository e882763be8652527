namespace Canglan.Game.Items;

public sealed class HealEffect : EquipEffect
{
    public override string GetDes(EquiomentData piece) => throw new NotImplementedException();
}
