namespace Canglan.Game.Items;

partial class EquipmentFactory
{
    /// <summary>Names all pieces of a loaded game anew, but not the player's own, and says how many there were.</summary>
    public static int FixOldEquipmentNames()
    {
        if (GameData.I == null) return 0;
        var missions = GameData.I.currentMissions.OfType<MissionData>().Select(mission => mission.reward);
        HashSet<EquiomentData> pieces =
        [
            .. GameData.I.lastLifeEquips,
            .. missions.OfType<EquipmentReward>().Select(reward => reward.result),
            .. GameData.World.allCharacters.SelectMany(person => Belongings(person.character)),
        ];
        pieces.RemoveWhere(piece => piece.subType.IsEmpty());
        foreach (var piece in pieces) piece.nAme = EquipmentNameGenerator.BuildName(piece.subType, piece.rarity);
        return pieces.Count;
    }

    static IEnumerable<EquiomentData> Belongings(Character person) =>
        [.. person.equiomentData, .. person.allWearEquips.Append(person.ride).OfType<EquiomentData>()];
}
