namespace Canglan.Game.Exploration;

/// <summary>Splits the training points of each fight in an adventure: some at once, the rest when all of it is won.</summary>
public sealed class AdventureCombatLiLianAllocator
{
    const float ImmediateRatio = 0.2f;

    /// Held back so far.
    public int deferredLiLian;

    /// <summary>What a fight pays now. A lost one pays all that it brought, since nothing follows.</summary>
    public int ResolveImmediateLiLian(int total)
    {
        if (total < 1) return 0;
        if (CombatSystem.Instance.Fight is { isPlayerWin: false }) return total;
        var now = (int)MathF.Round(total * ImmediateRatio);
        deferredLiLian += total - now;
        return now;
    }

    public int ConsumeDeferredLiLian()
    {
        var held = deferredLiLian;
        Reset();
        return held;
    }

    public void Reset() => deferredLiLian = 0;
}
