namespace Canglan.Game.Martial;

/// <summary>The element of an attack: 炎阳 阴寒 筋韧 击骨 脉络.</summary>
public enum EleAtt
{
    None,
    RanShao,
    HanBing,
    LeiDian,
    DaDi,
    KongQi,
}
