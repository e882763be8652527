/*
 * The root object into which ItemAssetMgr reads the catalogue's JSON.
 */
namespace Canglan.Game.Items;

public sealed class ItemJsonCollection
{
    public List<ItemJsonData> items = [];
}
