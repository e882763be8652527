namespace Canglan.Game.Npc;

/// How a person gets from cell to cell. Prisoners stay where they are.
partial class CharacterBehavior
{
    const int MostJumpTries = 500;

    /// <summary>Flees to a free cell nearby, outside of towns and villages.</summary>
    public void Move(int range)
    {
        if (IsInPrison()) return;
        if (FindRefuge(-range, range - 1, MostJumpTries) is { } loc) MoveTo(loc);
        else Host.Current.Log.Warning($"{GetName()} finds no refuge around {currentPos}.");
    }

    /// <summary>Puts the person on a cell, where everybody finds them at once. The dead stay away.</summary>
    public void MoveTo(Loc loc)
    {
        if (IsInPrison() || !IsInWorld) return;
        var from = currentPos;
        CharacterMgr.Instance.LeaveCell(this);
        SetCurrentPos(loc);
        CharacterMgr.Instance.EnterCell(this);
        var beside = PlayerManager.Instance.currentCellCharacter;
        beside.Remove(this);
        if (loc == GameData.I.currentPos) beside.Add(this);
        WorldUiManager.Instance.RefreshCharacterSignAtLoc(from);
        WorldUiManager.Instance.RefreshCharacterSignAtLoc(loc);
    }

    /// <summary>A step of the people's month, at whose end all are sorted by cell. At other times use <see cref="MoveTo"/>.</summary>
    public void SetCurrentPos(Loc loc)
    {
        if (loc == currentPos) return;
        currentPos = loc;
        if (CharacterMissionTargetHelper.HasMissionTargetingCharacter(character.characterId))
            AdventureSignManager.Instance.Refresh();
    }

    /// <summary>Free ground outside of towns and villages, within these offsets; none after so many tries.</summary>
    public Loc? FindRefuge(int min, int max, int mostTries)
    {
        for (var tries = 0; tries < mostTries; tries++)
        {
            var loc = new Loc(currentPos.x + Helper.Between(min, max), currentPos.y + Helper.Between(min, max));
            if (MapData.I.GetCell(loc, Direction.None) is { IsInTown: false, IsBlock: false }) return loc;
        }
        return null;
    }
}
