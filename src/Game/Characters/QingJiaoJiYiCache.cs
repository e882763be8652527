namespace Canglan.Game.Characters;

/// <summary>Which craft skills a person offers to teach the player.</summary>
[MessagePackObject(true)]
public sealed class QingJiaoJiYiCache
{
    public int lastRefreshRound = -1;
    public List<string> cachedJiYiIds = [];

    public bool IsExpired(int currentRound, int expireMonths) =>
        lastRefreshRound < 0 || currentRound - lastRefreshRound > expireMonths;

    public void Reset(int refreshRound, List<string> jiYiIds) => (lastRefreshRound, cachedJiYiIds) = (refreshRound, jiYiIds);
}
