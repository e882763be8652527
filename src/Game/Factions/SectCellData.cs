namespace Canglan.Game.Factions;

/// <summary>
/// A perk that a sect can have. Some kinds shape the new generation once, others strengthen every member at each refresh; a few
/// do nothing here, and are asked for by their id.
/// </summary>
[Kinds(typeof(AttCellData), typeof(WuXingCellData), typeof(RateAttCell), typeof(TurnWuXing), typeof(AddDefData),
    typeof(DefAttData), typeof(IgnoreDefData), typeof(ChangceQingGongCell), typeof(ChangceWugongCell), typeof(CycleAttack),
    typeof(LianTiCell), typeof(WuGongCellData))]
public abstract class SectCellData
{
    public string nAme = "", id = "", des = "", group = "";
    public Rarity rarity;

    public virtual void OnFirstStart(Character character) { }
    public virtual string GetDes() => des;
    public virtual void AttributeFix(CharacterStatu statu) { }
    public virtual void EffectFix(CharacterStatu statu) { }

    /// <summary>In 秘传点.</summary>
    public int GetPrice() => rarity switch
    {
        Rarity.WuPin => 1400,
        Rarity.SiPin => 2800,
        Rarity.Yipin => 6000,
        _ => 800,
    };
}

public sealed class ChangceQingGongCell : SectCellData;
public sealed class ChangceWugongCell : SectCellData;
public sealed class CycleAttack : SectCellData;
public sealed class LianTiCell : SectCellData;
public sealed class WuGongCellData : SectCellData;
