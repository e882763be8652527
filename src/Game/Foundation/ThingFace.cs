using Canglan.Stage.Storage;
using SkiaSharp;

namespace Canglan.Game.Foundation;

/// <summary>How a thing looks on a card or in a cell: its name, its picture, the colour of its grade, and how many there are.</summary>
public sealed record ThingFace(string Name, Sprite? Icon = null, SKColor? Grade = null, string Amount = "", bool IsStolen = false)
{
    public static ThingFace Of(ViewData? view) => view switch
    {
        null => new("未知"),
        { type: "装备" } => view.obj is EquiomentData piece ? Of(piece) : new("未知装备"),
        { type: "秘籍" } => view.obj is MiJiItem { gongFaData: not null } manual ? Of(manual) : new("未知秘籍"),
        { type: "书籍" } => view.obj is BookItem book ? Of(book) : new("未知书籍"),
        { type: "物品" } => view.obj is ItemByAmount stack ? Of(stack) : new("未知物品"),
        _ => new(view.type),
    };

    public static ThingFace Of(EquiomentData piece) => new(piece.GetDisplayNameWithStolenTag(), piece.icon,
        ColorMgr.GetRarityColor((Rarity)piece.rarity), IsStolen: piece.isStolen);

    public static ThingFace Of(MiJiItem manual) => new(manual.GetDisplayNameWithStolenTag(), manual.GetIcon(),
        ColorMgr.GetRarityColor(manual.gongFaData.rarity), IsStolen: manual.isStolen);

    public static ThingFace Of(BookItem book) =>
        new(book.Name, SpriteMgr.GetSprite("书籍图标"), ColorMgr.GetRarityColor(book.rarity));

    public static ThingFace Of(ItemByAmount stack) => ItemAssetMgr.Instance.GetItem(stack.id) is { } item
        ? new(item.itemName, SpriteMgr.GetSprite(item.spriteKey), ColorMgr.GetRarityColor(item.GetRarity()), $"x{stack.amount}")
        : new(stack.id, Amount: $"x{stack.amount}");
}
