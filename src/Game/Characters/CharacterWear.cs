namespace Canglan.Game.Characters;

/// <summary>Moves equipment between the worn slots, which go by the names of their fields, and what is carried.</summary>
public static class CharacterWear
{
    /// <summary>The seven slots of <see cref="Character.allWearEquips"/>.</summary>
    public static readonly IReadOnlyList<string> GearSlots = ["wp", "head", "body", "shoe", "j1", "j2", "j3"];

    static readonly string[] jewelrySlots = ["j1", "j2", "j3"];

    public static EquiomentData? Worn(Character character, string slot) => slot switch
    {
        "wp" => (EquiomentData?)character.wp,
        "head" => character.head,
        "body" => character.body,
        "shoe" => character.shoe,
        "j1" => character.j1,
        "j2" => character.j2,
        "j3" => character.j3,
        "ride" => character.ride,
        _ => null,
    } is { } piece && EquiomentData.IsWorn(piece) ? piece : null;

    /// <summary>What is worn of the piece's kind.</summary>
    public static List<EquiomentData> InPlaceOf(Character character, EquiomentData piece) =>
        [.. (piece is JewelryData ? jewelrySlots : [SlotFor(character, piece)])
            .Select(slot => Worn(character, slot)).OfType<EquiomentData>()];

    /// <summary>Puts on a carried piece, and no other. What was worn in its place is carried from now on.</summary>
    public static void PutOn(Character character, EquiomentData piece)
    {
        var slot = SlotFor(character, piece);
        if (slot == "" || !character.equiomentData.Contains(piece)) return;
        Carry(character, slot);
        Set(character, slot, piece);
        character.equiomentData.Remove(piece);
        character.Refresh();
    }

    public static void TakeOff(Character character, string slot)
    {
        Carry(character, slot);
        character.Refresh();
    }

    /// <summary>Empties a slot. Whoever takes the piece refreshes its bearer.</summary>
    public static EquiomentData? Take(Character character, string slot)
    {
        var piece = Worn(character, slot);
        Set(character, slot, null);
        return piece;
    }

    /// Jewellery takes the first free slot; when there is none, the first one gives way.
    static string SlotFor(Character character, EquiomentData piece) => piece switch
    {
        WeaponData => "wp",
        ArmorData { subType: "帽" } => "head",
        ArmorData { subType: "胸甲" } => "body",
        ArmorData { subType: "鞋" } => "shoe",
        JewelryData => jewelrySlots.FirstOrDefault(slot => Worn(character, slot) == null, jewelrySlots[0]),
        HorseData => "ride",
        _ => "",
    };

    static void Carry(Character character, string slot)
    {
        if (Take(character, slot) is { } old) character.equiomentData.Add(old);
    }

    static void Set(Character character, string slot, EquiomentData? piece)
    {
        switch (slot)
        {
            case "wp": character.wp = (WeaponData?)piece; break;
            case "head": character.head = (ArmorData?)piece; break;
            case "body": character.body = (ArmorData?)piece; break;
            case "shoe": character.shoe = (ArmorData?)piece; break;
            case "j1": character.j1 = (JewelryData?)piece; break;
            case "j2": character.j2 = (JewelryData?)piece; break;
            case "j3": character.j3 = (JewelryData?)piece; break;
            case "ride": character.ride = (HorseData?)piece; break;
        }
    }
}
