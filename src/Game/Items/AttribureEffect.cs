namespace Canglan.Game.Items;

public sealed class AttribureEffect : EquipEffect
{
    public AttType type;

    public enum AttType
    {
        None,
        WaiDef,
        NeiDef,
        WaiAtt,
        NeiAtt,
        QuanFa,
        DaoFa,
        JiuLiu,
        QiMen,
    }

    public override void OnCharacterRefresh(Character character, EquiomentData piece) => throw new NotImplementedException();
    public override string GetDes(EquiomentData piece) => throw new NotImplementedException();
}
