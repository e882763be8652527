/*
 * Collects the pieces held by missions, people, shops, chests and the last life, and rolls a new
 * name for each from its sub type and grade.
 */
namespace Canglan.Game.Items;

partial class EquipmentFactory
{
    /// <summary>Names all pieces of a loaded game anew, but not the player's own, and says how many there were.</summary>
    public static int FixOldEquipmentNames()
    {
        if (GameData.I == null) return 0;
        var cities = GameData.World.allCities;
        var missions = GameData.I.currentMissions.OfType<MissionData>().Concat(cities.SelectMany(city => city.allMissions));
        // A set, so that a piece reached by two ways is renamed and counted once.
        HashSet<EquiomentData> pieces =
        [
            .. GameData.I.lastLifeEquips,
            .. missions.Select(mission => mission.reward).OfType<EquipmentReward>().Select(reward => reward.result),
            .. GameData.World.allCharacters.SelectMany(person => Belongings(person.character)),
            .. cities.SelectMany(city => city.allSaleEquipments),
            .. cities.SelectMany(city => city.storageChests).SelectMany(chest => chest.equipments),
        ];
        // Pieces without a sub type keep their name and aren't counted.
        pieces.RemoveWhere(piece => piece.subType.IsEmpty());
        foreach (var piece in pieces) piece.nAme = EquipmentNameGenerator.BuildName(piece.subType, piece.rarity);
        return pieces.Count;
    }

    /// <summary>
    /// OfType drops null entries, such as a missing ride.
    /// </summary>
    static IEnumerable<EquiomentData> Belongings(Character person) =>
        [.. person.equiomentData, .. person.allWearEquips.Append(person.ride).OfType<EquiomentData>()];
}
