/*
 * Draws a random goal on the map, brings the player there, runs the arrival step and sometimes
 * opens a conversation with somebody in that cell.
 */
using Canglan.Game.Foundation;
using Canglan.Game.GameFlow;
using Canglan.Game.Interaction;
using Canglan.Game.World;

namespace Canglan.Play;

/// <summary>Brings the player to where something can happen. A random walk would hardly ever get there.</summary>
static class Outings
{
    public static void Set(Random random)
    {
        // A row is drawn first, then a cell in it, so a kind of adventure with a single place is
        // as likely as all cities together.
        Loc[][] goals =
        [
            [.. GameData.I.currentMissions.Select(mission => mission.GetLoc())],
            [.. GameData.World.cityDatas.Values.Select(city => city.loc)],
            [.. GameData.World.allCharacters.Where(person => !person.IsInPrison()).Select(person => person.currentPos)],
            .. GameData.World.allAdventures.GroupBy(place => place.GetType()).Select(kind => kind.Select(place => place.currentPos).ToArray()),
        ];
        Loc[] known = [.. goals[random.Next(goals.Length)].Where(loc => MapData.I.GetCell(loc, Direction.None) is { IsBlock: false })];
        // A row that is empty or has only blocked cells leaves the player where he is.
        if (known.Length == 0) return;
        PlayerManager.Instance.BringTo(known[random.Next(known.Length)]);
        PlayerManager.Instance.OnMoveInFinal();
        if (random.Next(2) == 0 && !WindowUI.IsMapCovered && PlayerManager.Instance.currentCellCharacter.Random() is { } person)
            ConverstionWindow.I.Show(person);
    }
}
