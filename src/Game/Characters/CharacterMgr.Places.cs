namespace Canglan.Game.Characters;

/// Who stands where, and the people's own month.
partial class CharacterMgr
{
    /// The population by the cell they stand on, in its order. Prisoners stand nowhere; no list is empty.
    public readonly Dictionary<Loc, List<CharacterBehavior>> characterPos = [];

    /// <summary>Everybody on a cell, in a list of its own.</summary>
    public List<CharacterBehavior> GetCurrentCellCharacter(Loc loc) =>
        [.. characterPos.GetValueOrDefault(loc, []), .. BangPaiMgr.GetBangPaiMemberBehaviorsAtLocation(loc)];

    /// <summary>The people's month: everybody has their turn at once, and a frame later all stand where it has led them.</summary>
    public async Task RefreshAllCharacterBeahavior()
    {
        TakeTurns();
        await Wait.Frame();
        RefreshCharacterInWorld();
    }

    /// <summary>Makes the list of who stands where anew, and the signs on the map.</summary>
    public void RefreshCharacterInWorld()
    {
        characterPos.Clear();
        foreach (var person in characters)
            if (!person.IsInPrison()) EnterCell(person);
        WorldUiManager.Instance.ShowCharactetSigns(characterPos);
    }

    /// <summary>Lists somebody where they stand now. The gangs' people have their places in their own records.</summary>
    public void EnterCell(CharacterBehavior person)
    {
        if (person is BangPaiMemberBehavior) return;
        if (!characterPos.TryGetValue(person.currentPos, out var people)) characterPos.Add(person.currentPos, people = []);
        if (!people.Contains(person)) people.Add(person);
    }

    /// <summary>Takes somebody off the map.</summary>
    public void LeaveCell(CharacterBehavior person)
    {
        if (!characterPos.TryGetValue(person.currentPos, out var people)) return;
        people.Remove(person);
        if (people.Count == 0) characterPos.Remove(person.currentPos);
    }

    /// Whoever is born meanwhile has a turn as well, and a death costs nobody theirs.
    void TakeTurns()
    {
        Steps.Run("companions", NpcCompanionSystem.OnRoundPrepare);
        for (var i = 0; i < characters.Count;)
        {
            var person = characters[i];
            Steps.Run(person.GetName(), person.OnRoundPass);
            if (i < characters.Count && characters[i] == person) i++;
        }
        Steps.Run("companions", NpcCompanionSystem.OnRoundFinalize);
    }
}
