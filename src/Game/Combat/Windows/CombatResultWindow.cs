using Canglan.Game.Exploration;

namespace Canglan.Game.Combat;

/// <summary>Makes the loot when the window opens.</summary>
public delegate RewardData? RewardHandler();

/// <summary>What a fight has brought. All of it is the player's before it is shown.</summary>
public sealed class CombatResultWindow : WindowInstance<CombatResultWindow>
{
    /// <summary>What the training points of the following fights are worth. Every entry of a fight sets it; below 1 it counts as 1.</summary>
    public float finnalFix { get; set; } = 1;

    /// <summary>The next closing shows no loading screen.</summary>
    public bool SkipLoadingOnce { get; set; }

    /// <summary>Answers another total for the next result.</summary>
    public Func<int, int>? ResolveFinalLilian { get; set; }

    /// <summary>The next result doesn't count <see cref="finnalFix"/>.</summary>
    public bool ResolveFinalLilianBeforeFinalFix { get; set; }

    /// <summary>Stands below the next total.</summary>
    public string? ResolveFinalLilianNote { get; set; }

    public void Win(RewardData? r, Action? comfirmAction) => throw new NotImplementedException();

    public void Win(RewardHandler? r, Action? comfirmAction) => throw new NotImplementedException();

    public void Lose(Action? comfirmAction) => throw new NotImplementedException();
}
