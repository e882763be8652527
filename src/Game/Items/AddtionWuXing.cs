namespace Canglan.Game.Items;

public sealed class AddtionWuXing : EquipEffect
{
    public WuXingXiangXing wuxing;

    public override void OnCharacterRefresh(Character character, EquiomentData piece) => throw new NotImplementedException();
    public override string GetDes(EquiomentData piece) => throw new NotImplementedException();
}
