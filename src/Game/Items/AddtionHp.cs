namespace Canglan.Game.Items;

public sealed class AddtionHp : EquipEffect
{
    public override void OnCharacterRefreshHp(Character character, EquiomentData piece) => throw new NotImplementedException();
    public override string GetDes(EquiomentData piece) => throw new NotImplementedException();
}
