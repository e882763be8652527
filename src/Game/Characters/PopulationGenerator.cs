namespace Canglan.Game.Characters;

/// <summary>Fills the world with people: how many of each title, who knows whom, and where they stand.</summary>
static class PopulationGenerator
{
    const int MostLinkTries = 30_000, MostPlaceTries = 50;

    /// Of the wished number, from the lowest title to the highest.
    static readonly float[] shares = [0.25f, 0.15f, 0.15f, 0.1f, 0.1f, 0.1f, 0.07f, 0.05f, 0.05f, 0.03f, 0.03f];

    static Random Random => Host.Current.Random;

    /// <summary>Later in a life only the newcomers get a place; the others stay where they are.</summary>
    public static void Generate(CharacterMgr people)
    {
        var known = people.characters.Count;
        for (var step = 1; step <= shares.Length; step++)
        {
            var wanted = people.characterCounts * shares[step - 1];
            for (var i = 0; i < wanted; i++) people.characters.Add(people.Generate(step));
        }
        CharacterMgrFunctional.GenerateFunctionalCharactersFixedCounts();
        GenerateRelationShip(people.characters);
        CharacterMgrMartialFamily.GenerateMartialFamiliesForNewWorld();
        people.Registry.RegisterAll();
        foreach (var person in people.characters.Skip(known)) PutCharacterIntoWorld(person);
        CharacterMgrFunctional.BindFunctionalCompanionGroups();
        people.RefreshCharacterInWorld();
    }

    /// <summary>Gives a place to everybody whom this adds to the population.</summary>
    public static void Settle(Action newcomers)
    {
        var people = CharacterMgr.Instance.characters;
        var known = people.Count;
        newcomers();
        foreach (var person in people.Skip(known)) PutCharacterIntoWorld(person);
    }

    /// <summary>Most people live in or beside a town or village. Without any free ground they stay where they are.</summary>
    static void PutCharacterIntoWorld(CharacterBehavior person)
    {
        for (var tries = 0; tries < MostPlaceTries; tries++)
        {
            if (AnyCell() is not { IsBlock: false } cell) continue;
            person.currentPos = cell.index;
            return;
        }
        Host.Current.Log.Warning($"There is no free ground for {person.character.characterId}.");
    }

    /// <summary>Gives everybody a few friends. Whoever has enough leaves the list; nobody with less than two does.</summary>
    static void GenerateRelationShip(List<CharacterBehavior> population)
    {
        List<Character> open = [.. population.Select(person => person.character)];
        for (var tries = 0; open.Count > 1 && tries < MostLinkTries;)
        {
            if (HasEnough(open[0]))
            {
                open.RemoveAt(0);
                continue;
            }
            tries++;
            var partner = Random.Next(1, open.Count);
            if (HasEnough(open[partner])) open.RemoveAt(partner);
            else Link(open[0], open[partner]);
        }

        static bool HasEnough(Character character) => character.allRelations.Count > Random.Next(1, 7);

        static void Link(Character one, Character other)
        {
            if (one.allRelations.Contains(other.characterId)) return;
            one.allRelations.Add(other.characterId);
            other.allRelations.Add(one.characterId);
        }
    }

    static CellData? AnyCell()
    {
        var map = MapData.I;
        if (!Helper.GetChance(80)) return map[Random.Next(map.Width), Random.Next(map.Height)];
        var city = map.cityDatas.Random();
        return Helper.GetChance(15) ? map.GetCell(city.index, (Direction)Random.Next(1, 5)) : city;
    }
}
