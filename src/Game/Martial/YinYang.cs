/*
 * Tells yin from yang, with None as the value of a field left unset.
 */
namespace Canglan.Game.Martial;

public enum YinYang
{
    None,
    Yin,
    Yang,
}
