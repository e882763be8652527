namespace Canglan.Game.World;

/// <summary>The signs on the map: names of towns, how many people stand where, and what is left to gather.</summary>
public sealed class WorldUiManager : MonoSingleton<WorldUiManager>
{
    /// <summary>Emptied at each month's end. Nothing is put in.</summary>
    public readonly List<IMapUISign> allMapUISigns = [];

    /// <summary>Counts everybody anew.</summary>
    public void ShowCharactetSigns(IReadOnlyDictionary<Loc, List<CharacterBehavior>> people) => throw new NotImplementedException();

    /// <summary>One person more on a cell.</summary>
    public void AddCharacterSign(Loc loc) => throw new NotImplementedException();

    /// <summary>One person less on a cell.</summary>
    public void MinusCharacterSign(Loc loc) => throw new NotImplementedException();

    /// <summary>Counts the people of a cell anew.</summary>
    public void RefreshCharacterSignAtLoc(Loc loc) => throw new NotImplementedException();

    /// <summary>Signs of people on a cell with another sign flash, until the next month's end.</summary>
    public void ForceRecheckAllMapSigns() => throw new NotImplementedException();
    public void StopAllSignFlash() => throw new NotImplementedException();

    /// <summary>Shows around a cell what is left where something was gathered.</summary>
    public void ShowRoundGatherLeft(Loc loc) => throw new NotImplementedException();
    public void CollectGatherSign() => throw new NotImplementedException();
}
