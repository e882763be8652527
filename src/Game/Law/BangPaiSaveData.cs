/*
 * Holds the gang list that BangPaiMgr reads and changes.
 */
namespace Canglan.Game.Law;

[MessagePackObject(true)]
public sealed class BangPaiSaveData
{
    public List<BangPaiData> allBangPai = [];
}
