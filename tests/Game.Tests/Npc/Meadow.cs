/*
 * Builds a small world for the tests that derive from it and lets them fill it with people and
 * pass time. The constructor replaces GameData.I and the map before a derived constructor runs, so
 * each test starts without the people of the last.
 */
using Canglan.Game.Characters;
using Canglan.Game.GameFlow;
using Canglan.Game.Npc;
using Canglan.Game.World;

namespace Canglan.Game.Tests.Npc;

/// <summary>Open land with a town in the west and one in the east, and only the people whom a test puts there.</summary>
public abstract class Meadow : GameTest
{
    protected static readonly Loc West = new(5, 5), East = new(15, 5), Between = new(10, 5);

    protected Meadow()
    {
        GameData.I = new() { playerCharacter = { characterId = Character.CHRARCTER_ID } };
        MapData.I.CreateNew(30, 11);
        // Drops any towns listed by CreateNew, leaving West and East as the only destinations.
        MapData.I.cityDatas.Clear();
        foreach (var loc in new[] { West, East })
        {
            MapData.I[loc].type = CellData.Town;
            MapData.I.cityDatas.Add(MapData.I[loc]);
        }
    }

    protected static CharacterMgr People => CharacterMgr.Instance;

    protected static CharacterBehavior Put(string id, Loc at, FunctionalCharacterIdentity? trade = null)
    {
        var character = trade is { } identity ? new FunctionalCharacter { identity = identity } : new Character();
        (character.characterId, character.cNamhe, character.health) = (id, id, 100);
        character.title = CharacterTypeMgr.Instance.allTitleAssets[0].title;
        var person = new CharacterBehavior { character = character, currentPos = at };
        People.characters.Add(person);
        // Registering and refreshing follow the Add, so that the newcomer is found by id and by
        // position.
        People.Registry.RegisterAll();
        People.RefreshCharacterInWorld();
        return person;
    }

    protected void PassMonths(int months = 1)
    {
        for (; months > 0; months--)
        {
            GameData.I.roundCount++;
            // The pass may spread over several frames, so frames are run until it is complete; the
            // next month must not begin before that.
            var pass = People.RefreshAllCharacterBeahavior();
            while (!pass.IsCompleted) Host.Frame();
        }
    }
}
