/*
 * Stores grants as text in the preferences until a life is being played, then turns them into
 * goods. Add appends one grant to that text; the public HandOut takes the whole text out, splits
 * it and passes each grant to the private HandOut, which looks for a pack, then for an item with
 * an amount, and otherwise reports the words as unknown.
 */
using Canglan.Wire;

namespace Canglan.Game.Online;

/// <summary>What an operator gives to the life that is being played. Without one it waits, also over a restart.</summary>
public sealed class Grants
{
    const string Key = "grants";
    const int MostPerMinute = 100, LongestList = 10_000, MostOfAnItem = 9999, LongestName = 20;
    /// <summary>
    /// "ReviewReward" followed by an item X, five times, is kept as "ReviewReward\nX\t5".
    /// </summary>
    const char BetweenGrants = '\n', BetweenWords = '\t';

    static readonly Dictionary<string, Action> packs = new()
    {
        ["ReviewReward"] = () => Give("已取得奖励", Arts.GetLianTi(4, 0), Arts.GetQingGong(4, 0), Arts.GetWuGong(4, "no", 0)),
        ["HuoDongReward"] = () =>
        {
            var art = Arts.GetLianTi(5, 0);
            art.dataName = Arts.jingDianGongFaMing.Random() ?? art.dataName;
            Give("已取得活动奖励", art);
        },
        ["GongFaReward"] = () => Give("已取得奖励", [.. Enumerable.Range(0, 5).Select(_ => Arts.Generate(6, 0).gongFaData)]),
    };

    readonly Quota quota = new(MostPerMinute, 60);

    static GongFaGenerate Arts => GongFaGenerate.Instance;

    /// <summary>
    /// The pattern also fails while GameData.I is null, and a life whose round count is still 0
    /// doesn't count as played.
    /// </summary>
    static bool IsPlaying => NetWorkPlyaerMgr.I.isInGame && GameData.I is { roundCount: > 0 } && MessageUI.IsReady;

    /// <summary>A peer whose generosity has no end is not listened to for long.</summary>
    public void Add(params string[] words)
    {
        var preferences = Host.Current.Preferences;
        var waiting = preferences.GetString(Key);
        var all = (waiting == "" ? "" : waiting + BetweenGrants) + string.Join(BetweenWords, words);
        // A refused grant leaves the earlier ones as they were. The length is that of the whole
        // list with its separators.
        if (quota.Allows() && all.Length <= LongestList) preferences.Set(Key, all);
    }

    /// <summary>Hands out all that waits, if there is anybody to take it.</summary>
    public void HandOut()
    {
        var preferences = Host.Current.Preferences;
        if (!preferences.Has(Key) || !IsPlaying) return;
        var waiting = preferences.GetString(Key);
        // Deleted before anything is given, so an exception halfway can't hand out the first
        // grants again; those after it are lost.
        preferences.Delete(Key);
        foreach (var grant in waiting.Split(BetweenGrants)) HandOut(grant.Split(BetweenWords));
        InventoryUI.OnGoodsChanged();
    }

    static void HandOut(string[] words)
    {
        // One word can only be a pack, two only an item.
        if (words is [var pack] && packs.TryGetValue(pack, out var give)) give();
        else if (words is [var name, var number] && int.TryParse(number, out var amount) && amount > 0
            && ItemAssetMgr.Instance.Find(name) is { } item)
        {
            amount = Math.Min(amount, MostOfAnItem);
            MessageUI.Tell($"获得{ColorMgr.Package(item.itemName, ColorMgr.GetRarityColor(item.GetRarity()))} x{amount}");
            GameData.I.AddItem(item.itemID, amount);
        }
        else
        {
            Host.Current.Log.Warning($"Nobody knows what this grant is: {string.Join(' ', words)}");
            MessageUI.Tell($"有人捎来“{Markup.Plain(Words.Line(words[0], LongestName))}”，却没人认得是何物");
        }
    }

    static void Give(string words, params GongFaData[] arts)
    {
        foreach (var art in arts)
        {
            GameData.Player.AddItem(new MiJiItem(art));
            MessageUI.Tell($"获得奖励{art.dataName}");
        }
        NetWorkPlyaerMgr.I.ShowWarning(words);
    }
}
