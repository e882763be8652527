/*
 * Wraps a manual's data with the state of this one copy, and reads name, colour and icon through
 * it.
 */
namespace Canglan.Game.Items;

/// <summary>A manual as a thing to carry, sell and steal.</summary>
[MessagePackObject(true)]
public sealed class MiJiItem
{
    /// <summary>
    /// Null after the parameterless constructor, so it has to be filled before the name, colour or
    /// icon is read.
    /// </summary>
    public GongFaData gongFaData = null!;

    /// Copied by hand.
    public bool isCopy;
    public bool isStolen, isLocked;
    public string gainWay = "";

    public MiJiItem() { }
    public MiJiItem(GongFaData gongFaData) => this.gongFaData = gongFaData;

    [IgnoreMember] public string itemName => gongFaData.dataName;
    [IgnoreMember] public SKColor Color => ColorMgr.GetRarityColor(gongFaData.rarity);

    public string GetDisplayNameWithStolenTag() => isStolen ? itemName + "【赃物】" : itemName;
    public Sprite? GetIcon() => isCopy ? SpriteMgr.GetSprite("icon_秘籍_抄本") : GongFaData.GetGongFaIcon(gongFaData.gongfaType);
}
