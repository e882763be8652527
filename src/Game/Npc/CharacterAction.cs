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

    /// <summary>Goes to the player and stays there this month. The scene is played when the new month has begun.</summary>
    protected void CallOnPlayer(string type, Func<Task> scene)
    {
        behavior.SetCurrentPos(GameData.I.currentPos);
        behavior.canMove = false;
        PlayerManager.Instance.roundActions.Add(new(type, () =>
        {
            var here = GameData.I.currentPos;                       // by now the player may have travelled on
            if (behavior.currentPos != here) behavior.MoveTo(here);
            return scene();
        }));
    }

    protected void Remember(NpcMemoryActionType deed) => character.AddNpcMemory(NpcMemorySourceType.Npc, (int)deed);
}
