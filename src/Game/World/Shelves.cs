/*
 * Gives shops and bags one shape, so that a deal works the same in both directions. Wares lists
 * what can be traded, Have checks the offers and Give moves one ware to the other side. The record
 * only refers to the collections it was made with, so Give changes those very collections.
 */
namespace Canglan.Game.World;

/// <summary>Where goods lie before and after a deal: in a town's shop, or in the player's bag.</summary>
readonly record struct Shelves(OrderedDictionary<string, int> Items, List<EquiomentData> Equipment, List<MiJiItem> Manuals)
{
    public static Shelves Of(CityData city) => new(city.allItems, city.allSaleEquipments, city.allMiJiItems);
    public static Shelves Of(Character person) => new(person.itemByCount, person.equiomentData, person.allMiji);

    /// <summary>Everything but what its owner has locked.</summary>
    public IEnumerable<Ware> Wares() =>
    [
        .. Items.Where(stack => stack.Value > 0).Select(stack => new Ware(stack.Key, stack.Value)),
        .. Equipment.Where(piece => !piece.isLocked).Select(piece => new Ware(piece)),
        .. Manuals.Where(manual => !manual.isLocked).Select(manual => new Ware(manual)),
    ];

    /// <summary>Whether all that is offered is still there.</summary>
    public bool Have(IEnumerable<Ware> wares)
    {
        // A lambda in a struct can't use its members, so they are copied into locals first.
        var (items, equipment, manuals) = this;
        return wares.Where(ware => ware.Offered > 0).All(ware => ware.Type switch
        {
            ShopWindow.ItemType.Equipmemnt => equipment.Contains(ware.Equipment!),
            ShopWindow.ItemType.Miji => manuals.Contains(ware.Manual!),
            _ => items.GetValueOrDefault(ware.Id) >= ware.Offered,
        });
    }

    /// <summary>Hands over what is offered.</summary>
    public void Give(Ware ware, Shelves to)
    {
        // Nothing is checked here, so Have should be asked first. A piece or manual moves whatever
        // its Offered says; only stacks go by that number.
        switch (ware.Type)
        {
            case ShopWindow.ItemType.Equipmemnt:
                Equipment.Remove(ware.Equipment!);
                to.Equipment.Add(ware.Equipment!);
                break;
            case ShopWindow.ItemType.Miji:
                Manuals.Remove(ware.Manual!);
                to.Manuals.Add(ware.Manual!);
                break;
            default:
                // A stack sold out stays at 0, and Wares passes over it.
                Items[ware.Id] -= ware.Offered;
                // A count below zero is taken as none: -2 and 3 offered make 3.
                to.Items[ware.Id] = Math.Max(0, to.Items.GetValueOrDefault(ware.Id)) + ware.Offered;
                break;
        }
    }
}
