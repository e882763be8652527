namespace Canglan.Game.Exploration;

/// <summary>What the player knows of a cell.</summary>
public enum Statu
{
    None,

    /// Nobody has seen it.
    Locked,

    /// Seen, and one step away.
    Discover,

    /// Walked on.
    Passed,

    /// Seen, and out of reach.
    Known,
}

public enum CellType
{
    None,
    Block,

    /// A random event.
    RandomFix,
    Lock,

    /// The prize.
    Great,
}

/// <summary>One cell of a maze: what is there, and what the player knows of it.</summary>
public sealed class CellDiscover(Loc pos)
{
    public Statu current { get; private set; } = Statu.Locked;
    public Loc pos { get; } = pos;
    public Rarity ra { get; set; }
    public CellType currentType { get; set; }

    /// <summary>Walked on, and one step away.</summary>
    public bool canReturn { get; private set; }

    /// <summary>The chance in percent that failures have added.</summary>
    public int lockBonus { get; private set; }
    public int lockDifficulty { get; private set; }

    /// <summary>It locks a secret passage.</summary>
    public bool isSecretLock { get; private set; }

    /// <summary>A chest stands here that nobody has opened.</summary>
    public bool isChest { get; set; }

    /// <summary>Somebody has stood beside it, so everything about it is known; and a torch has lit it.</summary>
    public bool isSeen { get; private set; }
    public bool isLightRevealed { get; private set; }

    public bool CanMove => current == Statu.Discover || canReturn;

    /// <summary>The player steps onto it.</summary>
    public void OnPass() => (current, canReturn, isSeen) = (Statu.Passed, false, true);

    /// <summary>The player stands beside it.</summary>
    public void OnDiscover()
    {
        isSeen = true;
        if (current == Statu.Passed) canReturn = true;
        else current = currentType == CellType.Block ? Statu.Known : Statu.Discover;
    }

    /// <summary>The player has left the cell beside it.</summary>
    public void OnEnd()
    {
        canReturn = false;
        if (current != Statu.Passed) current = Statu.Known;
    }

    /// <summary>Light shows the ground and what stands on it, but not what waits there.</summary>
    public void RevealByLight()
    {
        if (current is Statu.Discover or Statu.Passed) return;
        (isLightRevealed, current) = (true, Statu.Known);
    }

    public void SetLockInternal(int difficulty, bool secret) =>
        (currentType, lockDifficulty, lockBonus, isSecretLock) = (CellType.Lock, difficulty, 0, secret);

    public void UnlockLock() => (currentType, lockDifficulty, lockBonus, isSecretLock) = (CellType.None, 0, 0, false);

    public void IncreaseLockBonus(int value) => lockBonus += Math.Max(0, value);
}
