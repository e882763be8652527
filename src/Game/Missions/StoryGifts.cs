namespace Canglan.Game.Missions;

/// <summary>What the player gets for a step of the story.</summary>
public sealed class StoryGifts
{
    /// Gifts with a key are given once in a life.
    public string key = "";

    /// Of the panel that shows them; without one they are only there.
    public string title = "";

    /// Said when they are shown.
    public string note = "";
    public int liLian;

    /// Copies of simple manuals that go around in the world, and new ones of a grade: body arts, and any others.
    public int copies, bodyArts, manuals;
    public Rarity grade;

    public List<EquiomentData> pieces = [];
    public OrderedDictionary<string, int> items = [];

    public List<ViewData> Grant()
    {
        if (key != "" && !GameData.I.guideData.TryAdd(key)) return [];
        var (player, arts) = (GameData.Player, GongFaGenerate.Instance);
        player.AddLiLian(liLian);
        List<MiJiItem> books =
        [
            .. Enumerable.Range(0, copies).Select(_ => CopySimpleManual()).OfType<MiJiItem>(),
            .. Enumerable.Range(0, bodyArts).Select(_ => new MiJiItem(arts.GetLianTi((int)grade, level: 0))),
            .. Enumerable.Range(0, manuals).Select(_ => arts.Generate((int)grade, 0)),
        ];
        books.ForEach(player.AddItem);
        foreach (var piece in pieces) player.AddItem(Host.Current.Records.Copy(piece));
        foreach (var (id, amount) in items) player.AddItem(id, amount);
        return
        [
            .. books.Select(book => new ViewData(book, "秘籍")),
            .. items.Select(stack => new ViewData(new ItemByAmount { id = stack.Key, amount = stack.Value }, "物品")),
        ];
    }

    /// The record itself stays in the world's stock, where a shop may still sell it.
    static MiJiItem? CopySimpleManual() =>
        GameData.World.allGongFaMiji.FindAll(manual => manual.gongFaData.rarity <= Rarity.LiuPin).Random() is { } found
            ? Host.Current.Records.Copy(found)
            : null;
}
