/*
 * Raises the gear a member wears, rides or carries, by one of two paths. The leader's pieces are
 * all engraved with one ancestor's name and given top quality; other members' pieces have their
 * quality multiplied, with a floor that depends on title.
 */
namespace Canglan.Game.Factions;

partial class CharacterMgrMartialFamily
{
    const string Splendid = "当世绝才";
    const int SplendidQuality = 91, EngravedBonus = 8;

    /// <summary>Everybody's gear is finer than other people's, and the leader's bears an ancestor's name.</summary>
    static void ApplyFamilyEquipmentBoost(Character member, MartialFamilyData family)
    {
        // Distinct keeps a piece that is both worn and listed from being raised twice.
        EquiomentData[] gear =
            [.. member.allWearEquips.Append(member.ride).Where(EquiomentData.IsWorn).Concat(member.equiomentData).Distinct()!];
        if (member.characterId == family.leaderCharacterId)
        {
            var engraver = family.ancestorNames.Random();
            foreach (var piece in gear) Engrave(piece, engraver);
            if (!gear.Any(piece => piece.rarity == (int)Rarity.Yipin)) gear.Random().rarity = (int)Rarity.Yipin;
            return;
        }

        var ladder = CharacterTypeMgr.Instance;
        // Only titles above Splendid get the floor of 91. For others, a quality of 60 becomes 78
        // to 90.
        var least = ladder.GetIndex(member.originTitle) > ladder.GetIndex(Splendid) ? SplendidQuality : 1;
        foreach (var piece in gear)
            piece.quality = Math.Max(least, (int)MathF.Round((1.3f + 0.2f * Random.NextSingle()) * piece.quality));
    }

    static void Engrave(EquiomentData piece, string name)
    {
        piece.quality = Random.Next(96, 101);
        piece.createrName = name;
        // A piece that already adds to an attribute keeps that bonus.
        if (piece.attAmount is not { att: not Attributes.None, addAmount: > 0 }) piece.attAmount = AttAmount.Random(EngravedBonus);
    }
}
