namespace Canglan.Game.Exploration;

/// <summary>Through whom a maze speaks with the player. Nothing goes on there before the player has answered.</summary>
public interface IDiscoverScreen
{
    /// <summary>Lets the player read what they think.</summary>
    Task Say(string thought);

    /// <summary>Which of the ways the player takes. They have to take one.</summary>
    Task<int> Choose(string text, params IReadOnlyList<string> ways);

    /// <summary>The same with a card for each way, which shows what the player would get.</summary>
    Task<int> Choose(string text, IReadOnlyList<ViewData> things, IReadOnlyList<string> ways);

    /// <summary>Whether the player agrees.</summary>
    Task<bool> Ask(string question, string confirm, string cancel, string title = "提示");

    /// <summary>Whether the player has opened a lock. Null if they let it be.</summary>
    Task<bool?> PickLock(int chance, string failTip);

    /// <summary>Whether the player wins.</summary>
    Task<bool> Fight(Encounter fight);

    /// <summary>Lists what has been found, for the last time.</summary>
    Task ShowRewards(string title, IReadOnlyList<ViewData> found);

    /// <summary>Lists it after the prize. True if the player takes it and leaves.</summary>
    Task<bool> CollectRewards(string title, IReadOnlyList<ViewData> found);
}
