namespace Canglan.Game.Items;

[MessagePackObject(true)]
public sealed class WeaponData : EquiomentData
{
    public int neiAtt, waiAtt;

    public override string GetDes() => throw new NotImplementedException();
}
