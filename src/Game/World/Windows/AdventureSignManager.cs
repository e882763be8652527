namespace Canglan.Game.World;

/// <summary>The signs of places that can be entered, and of missions.</summary>
public sealed class AdventureSignManager : MonoSingleton<AdventureSignManager>
{
    /// <summary>Makes all signs anew.</summary>
    public void Refresh() => throw new NotImplementedException();

    /// <summary>Takes away the sign of a place, which can't be entered any more.</summary>
    public void CollectAdventureSign(InteractionData place) => throw new NotImplementedException();

    /// <summary>Takes away the sign of a mission, by its code.</summary>
    public void CollectAdventureSign(string mission) => throw new NotImplementedException();

    /// <summary>Marks the sign of the mission that is followed.</summary>
    public void ShowAdventureSelect(string mission) => throw new NotImplementedException();
    public void HideAdventureSelect(string mission) => throw new NotImplementedException();

    public bool HasAdventureSign(Loc loc) => throw new NotImplementedException();
}
