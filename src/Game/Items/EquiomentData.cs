using System.Diagnostics.CodeAnalysis;

namespace Canglan.Game.Items;

/// <summary>A piece of equipment: a weapon, armour, jewellery or a mount.</summary>
[Kinds(typeof(WeaponData), typeof(ArmorData), typeof(JewelryData), typeof(HorseData))]
[MessagePackObject(true)]
public abstract partial class EquiomentData
{
    /// What it is, such as 剑 or 玉佩.
    public string subType = "";

    /// The identity of this one piece; a worn slot counts as empty without it.
    public string sncCode = "";
    public string gainWay = "", nAme = "", des = "";

    /// 0 to 6.
    public int rarity;
    public EquipmentMaterial caizhi;

    /// Who engraved it; empty when nobody did.
    public string createrName = "";

    /// Always in force.
    public List<IntensifyData> secoundAtt = [];

    /// The engraved bonus.
    public AttAmount attAmount;

    /// Names of its effects; the same one can stand twice.
    public List<string> allEffect = [];

    /// The owner doesn't want it sold.
    public bool isLocked;
    public bool isStolen;

    /// In percent.
    public int quality;

    /// 武器, 护甲, 器物 or 坐骑.
    public string type = "";

    /// How many of the forged attributes below are in force.
    public int qiangHuaLevel;
    public List<IntensifyData> intensifyAtts = [];

    /// <summary>Whether a slot holds a piece.</summary>
    public static bool IsWorn([NotNullWhen(true)] EquiomentData? piece) => !string.IsNullOrEmpty(piece?.sncCode);

    public string GetDisplayNameWithStolenTag() => isStolen ? nAme + "【赃物】" : nAme;
    [IgnoreMember] public Sprite? icon => SpriteMgr.GetSprite(EquipmentFactory.PictureOf(subType, caizhi));

    public virtual float GetWeight() => type == EquipmentFactory.Mount ? 5 : caizhi == EquipmentMaterial.Ruan ? 1 : 2;
}
