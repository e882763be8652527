namespace Canglan.Game.Foundation;

/// <summary>How a thing looks in a cell or on a card: its name, picture and grade, and how many there are.</summary>
public sealed record ThingFace(string Name, Sprite? Icon = null, SKColor? Grade = null, string Amount = "", bool IsStolen = false)
{
    /// <summary>Opens all about the thing, with nothing to do there. Null where there is no more to tell.</summary>
    public Action? ShowDetial { get; init; }

    public static ThingFace Of(ViewData? view) => view switch
    {
        null => new("未知奖励"),
        { type: "装备" } => view.obj is EquiomentData piece ? Of(piece) : new("未知装备"),
        { type: "秘籍" } => view.obj is MiJiItem { gongFaData: not null } manual ? Of(manual) : new("未知秘籍"),
        { type: "书籍" } => view.obj is BookItem book ? Of(book) : new("未知书籍"),
        { type: "物品" } => view.obj is ItemByAmount stack ? Of(stack) : new("未知物品"),
        { type: "奇遇奖励" } => view.obj is DiscoverRewardViewData reward ? Of(reward) : new("未知奖励"),
        _ => new(view.type),
    };

    public static ThingFace Of(EquiomentData piece) => new(piece.GetDisplayNameWithStolenTag(), piece.icon,
        ColorMgr.GetRarityColor((Rarity)piece.rarity), IsStolen: piece.isStolen)
    {
        ShowDetial = () => EquipmentDetial.I.Show(piece),
    };

    public static ThingFace Of(MiJiItem manual) =>
        new(manual.GetDisplayNameWithStolenTag(), manual.GetIcon(), manual.Color, IsStolen: manual.isStolen)
        {
            ShowDetial = () => MiJiDetial.I.Show(manual),
        };

    /// <summary>An art that somebody has learned.</summary>
    public static ThingFace Of(GongFaData art) => new(
        art.dataName,
        art is LianTiData body ? body.GetMainAttributeIcon() : SpriteMgr.GetSprite(art.gongfaType),
        ColorMgr.GetRarityColor(art.rarity));

    public static ThingFace Of(BookItem book) =>
        new(book.Name, SpriteMgr.GetSprite("书籍图标"), ColorMgr.GetRarityColor(book.rarity))
        {
            ShowDetial = () => BookDetial.I.ShowPreview(book),
        };

    public static ThingFace Of(ItemByAmount stack) => ItemAssetMgr.Instance.GetItem(stack.id) is { } item
        ? new(item.itemName, item.GetSprite(), ColorMgr.GetRarityColor(item.GetRarity()), $"x{stack.amount}")
        {
            ShowDetial = () => ItemDetial.I.Show(item, stack.amount),
        }
        : new(stack.id, Amount: $"x{stack.amount}");

    /// <summary>The id of a craft skill stands for experience in it.</summary>
    static ThingFace Of(DiscoverRewardViewData reward)
    {
        var (name, icon, grade) = JiyiAssetMgr.Instance.allJiYiDic.TryGetValue(reward.name, out var skill)
            ? (skill.jiYiName + "经验", SpriteMgr.GetSprite(skill.sprite) ?? reward.icon, Rarity.WuPin)
            : (reward.name, reward.icon, reward.rarity);
        return new(name, icon, ColorMgr.GetRarityColor(grade), $"x{reward.amount}");
    }
}
