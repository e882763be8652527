/*
 * Puts together an AdventureEnemy with a single art, at most a weapon, and numbers computed from
 * the strength by CharacterMgrStatFormula. GetCharacter makes the art first, because its type
 * decides the weapon, and then fills in the rest. Unlike CharacterGenerator it rolls no past,
 * armour or bag.
 */
namespace Canglan.Game.Characters;

/// <summary>Makes opponents who live only for a fight, from their strength alone.</summary>
public static class CharacterMgrFactory
{
    /// What people of each style carry; the others fight with their fists.
    static readonly Dictionary<string, string> weapons = new() { ["刀法"] = "刀", ["奇门"] = "鞭", ["九流"] = "飞镖" };

    /// <summary>
    /// Strength below 1 counts as 1 for the numbers, since powers of zero or less would give no
    /// usable health or attack.
    /// </summary>
    public static Character GetCharacter(int streath)
    {
        var gender = Host.Current.Random.Next(2) == 0;
        var art = MakeArt();
        return new AdventureEnemy
        {
            gender = gender,
            iconID = CharacterIcons.Instance.GetSpriteIdBlack(gender),
            characterId = $"__{Helper.GetSNCCode()}",
            learnedGongFaDatas = [art],
            wp = weapons.TryGetValue(art.gongfaType, out var weapon) ? BareWeapon(weapon) : null,
            enemyData = MakeStatu(Math.Max(1, streath)),
        };
    }

    /// It gives the moves and the look; its worth is in the numbers already.
    static WeaponData BareWeapon(string kind) => new() { type = EquipmentFactory.Weapon, subType = kind,
        sncCode = Helper.GetSNCCode() };

    /// <summary>
    /// The generated art is changed before use: Dizzy becomes Bleed in half of the cases, and the
    /// level is set to 10 whatever the strength.
    /// </summary>
    static WuGongData MakeArt()
    {
        var art = GongFaGenerate.Instance.GetWuGong((int)Rarity.WuPin, "no", 0);
        if (art.damageModleData.buffType == BuffType.Dizzy && Helper.GetChance(50)) art.damageModleData.buffType = BuffType.Bleed;
        art.Level = 10;
        return art;
    }

    /// <summary>
    /// Health and its limit are equal and the rate is 1, so the fight starts at full health.
    /// Strength 1 gives 280 health, 18 attack, 25 defence and a speed of 2.5 * 8 = 20.
    /// </summary>
    static CharacterStatu MakeStatu(int streath)
    {
        var point = CharacterMgrStatFormula.CalculatePoint(streath);
        var first = CharacterMgrStatFormula.CalculateSecond_1(streath);
        var second = CharacterMgrStatFormula.CalculateSecond_2(streath);
        var health = CharacterMgrStatFormula.CalculateHp(streath);
        var attack = CharacterMgrStatFormula.CalculateAtt(streath);
        var defence = CharacterMgrStatFormula.CalculateDef(streath);
        return new()
        {
            hpLimit = health, currentHp = health, currrentHpRate = 1,
            neiAtt = attack, waiAtt = attack, neiDef = defence, waiDef = defence,
            speed = (int)(2.5f * point),
            addtional = new()
            {
                huixin = first, chuanjia = first, mingzhong = first,
                chaizhao = second, shanbi = second, huajie = second,
                gengu = point, wuxing = point, lingMin = point, congHui = point, qili = point, meili = point,
            },
        };
    }
}
