namespace Canglan.Game.Interaction;

/// <summary>The people on a cell, to choose from. No scene holds it yet, so nothing opens it.</summary>
public sealed class LocalCharacterWindow : WindowInstance<LocalCharacterWindow>
{
    public void Show(IReadOnlyList<CharacterBehavior> people) => Open();
}
