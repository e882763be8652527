/*
 * Keeps the offered arts together with the round and key they were drawn for, so that they stand
 * until either is outdated.
 */
namespace Canglan.Game.Characters;

/// <summary>Which martial arts a person offers to teach the player.</summary>
[MessagePackObject(true)]
public sealed class QingJiaoGongFaCache
{
    public int lastRefreshRound = -1;
    public string cacheKey = "";
    public List<string> cachedGongFaIds = [];

    /// <summary>
    /// With expireMonths 3, a list of round 10 holds through round 13 and expires at 14; an empty
    /// expected key always expires it.
    /// </summary>
    public bool IsExpired(int currentRound, int expireMonths, string expectedKey) =>
        expectedKey == "" || cacheKey != expectedKey || lastRefreshRound < 0 || currentRound - lastRefreshRound > expireMonths;

    public void Reset(string key, int refreshRound, List<string> gongFaIds) =>
        (cacheKey, lastRefreshRound, cachedGongFaIds) = (key, refreshRound, gongFaIds);
}
