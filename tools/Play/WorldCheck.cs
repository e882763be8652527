/*
 * Goes through the live world and yields a sentence for each rule that is broken. Faults compares
 * codes by way of Twice, then looks at each person's belongings and at last at where the player
 * stands. It changes nothing, but needs a life and its world to be there.
 */
using Canglan.Game.Characters;
using Canglan.Game.Foundation;
using Canglan.Game.GameFlow;
using Canglan.Game.World;

namespace Canglan.Play;

/// <summary>What must hold in a world at any time, whatever has been done in it.</summary>
static class WorldCheck
{
    public static IEnumerable<string> Faults()
    {
        var (life, world) = (GameData.I, GameData.World);
        // The player is added to the others, so he would be reported as a double if allCharacters
        // held him too.
        Character[] people = [.. world.allCharacters.Select(person => person.character), life.playerCharacter];
        foreach (var twice in Twice(people.Select(person => person.characterId))) yield return $"somebody is there twice: {twice}";
        foreach (var twice in Twice(world.allAdventures.Select(place => place.sncCode))) yield return $"a place is there twice: {twice}";
        foreach (var twice in Twice(life.currentMissions.Select(mission => mission.sncCode))) yield return $"a mission is there twice: {twice}";
        // The gear of all people is pooled, so a piece worn by two of them is found.
        foreach (var twice in Twice(people.SelectMany(person => person.equiomentData).Select(piece => piece.sncCode)))
            yield return $"a thing is there twice: {twice}";
        if (life.currentMissions.Count > GameData.MAX_MISSION_AMOUNT) yield return $"{life.currentMissions.Count} missions are held";
        foreach (var person in people)
        {
            // Zero is allowed, both for coins and for items.
            if (person.money < 0) yield return $"{person.cNamhe} has {person.money} coins";
            foreach (var (item, count) in person.itemByCount)
                if (count < 0) yield return $"{person.cNamhe} has {count} of {item}";
            if (person.cNamhe == "") yield return $"{person.characterId} has no name";
        }
        // The pattern also fails on null, so a position without a cell is reported like a blocked
        // one.
        if (MapData.I.GetCell(life.currentPos, Direction.None) is not { IsBlock: false }) yield return $"the player stands in {life.currentPos}";
    }

    /// <summary>
    /// Empty codes are left out, or all things without a code would count as doubles. A code that
    /// occurs three times is still named once.
    /// </summary>
    static IEnumerable<string> Twice(IEnumerable<string> codes) =>
        codes.Where(code => code != "").GroupBy(code => code).Where(same => same.Count() > 1).Select(same => same.Key);
}
