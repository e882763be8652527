/*
 * Rebuilds a person's numbers in one pass over the shared CharacterStatu. Refresh first empties
 * the three blocks of additions, so gear isn't counted twice when it runs again. What the base
 * numbers depend on goes in before statu.Refresh, and what builds on its results comes after. The
 * helper classes each add their share to the same object, and later ones read what earlier ones
 * left there.
 */
namespace Canglan.Game.Characters;

/// <summary>Works out a person's numbers from all that they are, know and wear. The order of the steps decides.</summary>
public sealed class CharacterCombat(Character character)
{
    const string TwiceTheArts = "武神在世";
    const int LeastHealth = 100;

    public void Init()
    {
        character.health = 100;
        CharacterPersonalityRule.EnsureCharacterPersonality(character);
        // Called on the person and not on this component, so that an override of Refresh takes
        // effect.
        character.Refresh();
    }

    public void Refresh()
    {
        var statu = character.Statu;
        // OfType drops the empty slots, which are null, and IsWorn then decides about the rest.
        List<EquiomentData> worn = [.. character.allWearEquips.OfType<EquiomentData>().Where(EquiomentData.IsWorn)];
        var moreForged = DianJiEffectApplier.GetExtraForgeLevel(character);

        statu.Init();
        (statu.addtional, statu.sect, statu.addtionGongFa) = (default, default, default);
        CharacterCombatEquipmentRefresher.AddAttributes(statu, worn);
        AddArts();
        AddSect(statu);
        ForEachEffect(worn, (effect, piece) => effect.OnCharacterRefreshHp(character, piece));
        DianJiEffectApplier.ApplyPlayerEffectsBeforeStatuRefresh(character);
        // Has to stand before statu.Refresh, unlike the other forged attributes.
        CharacterCombatEnhancementCalculator.AddHealth(statu, worn, moreForged);

        statu.Refresh();

        // Must come before AddWeapon and AddArmor, which take the forged amounts from addtional
        // and scale them.
        CharacterCombatEnhancementCalculator.Add(statu, worn, moreForged);
        ForEachEffect(worn, (effect, piece) => effect.OnCharacterRefresh(character, piece));
        DianJiEffectApplier.ApplyPlayerEffectsAfterStatuRefresh(character);
        CharacterCombatJiYiEffectApplier.Apply(character);
        CharacterCombatEquipmentRefresher.AddWeapon(statu, worn);
        CharacterCombatEquipmentRefresher.AddArmor(statu, worn);
        CharacterCombatEquipmentRefresher.AddElements(statu, worn);
        CharacterWuXingEffectCalculator.Apply(character);
        ShangBingManager.Instance.CalculateShangBing(character);
        character.OnRefreshEnd();

        // Comes after OnRefreshEnd, so the floor of 100 also holds for what an override does to
        // the limit, and before health is set from it.
        statu.hpLimit = Math.Max(LeastHealth, statu.hpLimit);
        statu.SetHpWithRate();
    }

    public int GetWuXing(WuXingXiangXing phase) => character.Statu.Get(phase);

    /// <summary>
    /// A part at 0.7 that takes 0.5 more stops at 1. A part not hurt before gets the rate as given.
    /// </summary>
    public void AddShangBing(BodyPart part, float rate) => character.shangBingRate[part] =
        character.shangBingRate.TryGetValue(part, out var old) ? Math.Min(1, old + rate) : rate;

    public void OnHpChange() => character.Statu.OnHpChange();

    void AddArts()
    {
        // Counted from zero each time, since the loop adds up the cost of all learned arts,
        // equipped or not.
        character.ziZhi = 0;
        foreach (var art in character.learnedGongFaDatas)
        {
            art.AttachToCharacter(character);
            character.ziZhi += art.ziZhiCost;
            art.sectAttributes?.EnhanceToChatacter(character);
        }
    }

    void AddSect(CharacterStatu statu)
    {
        // Without a sect, or with an id that leads to none, nothing is added.
        if (character.menPaiID == "" || GameData.World.GetSectById(character.menPaiID) is not { } sect) return;
        foreach (var id in sect.AllParts)
        {
            if (SectCellDataMgr.Instance.GetDataByID(id) is not { } perk) continue;
            perk.AttributeFix(statu);
            perk.EffectFix(statu);
        }
        // Stands after the loop so that the factor also covers what the perks gave. The cast drops
        // the fraction: 25 becomes 37.
        if (!sect.part_04.Contains(TwiceTheArts)) return;
        statu.gongfaNeiAtt = (int)(statu.gongfaNeiAtt * 1.5f);
        statu.gongfaWaiAtt = (int)(statu.gongfaWaiAtt * 1.5f);
    }

    static void ForEachEffect(List<EquiomentData> worn, Action<EquipEffect, EquiomentData> act)
    {
        foreach (var piece in worn)
        {
            // A name without an effect is passed over. The same effect on two pieces acts twice,
            // once with each piece.
            foreach (var name in piece.allEffect)
                if (EquipEffectMgr.Instance.GetEffect(name) is { } effect) act(effect, piece);
        }
    }
}
