namespace Canglan.Game.Npc;

/// <summary>Something that a person may do in their month. Each is made for one person and one month.</summary>
public abstract class CharacterAction
{
    protected CharacterBehavior behavior = null!;
    protected Character character = null!;

    public void OnActive(CharacterBehavior person)
    {
        (behavior, character) = (person, person.character);
        Active();
    }

    protected abstract void Active();
}
