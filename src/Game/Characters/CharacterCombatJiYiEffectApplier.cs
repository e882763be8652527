/*
 * Turns skill levels into combat bonuses, mostly a small factor times the level to a power below
 * 1, so each further level gives less. It runs after statu.Refresh because it scales the finished
 * speed.
 */
namespace Canglan.Game.Characters;

/// <summary>What craft skills do for a fighter.</summary>
static class CharacterCombatJiYiEffectApplier
{
    public static void Apply(Character character)
    {
        var statu = character.Statu;
        // By ref, because a plain local would be a copy of the struct and the bonuses would be
        // lost.
        ref var addtional = ref statu.addtional;
        var lightness = 0.02f * Power(JiYiData.SHENFA, 0.7f);
        addtional.speedFix += lightness;
        // At level 10 lightness is about 0.1, so a speed of 200 becomes 220.
        statu.speed = (int)MathF.Round(statu.speed + lightness * statu.speed);

        var toughness = 0.05f * Power(JiYiData.JIANREN, 0.55f);
        addtional.neishangShangbingRate -= toughness;
        addtional.waishangShangbingRate -= toughness;

        var practice = 0.015f * Power(JiYiData.LIANWU, 0.65f);
        addtional.neiFinalAttFix += practice;
        addtional.waiFinalAttFix += practice;

        var hardness = 0.015f * Power(JiYiData.LIANTI, 0.65f);
        addtional.neiDamageDefFix -= hardness;
        addtional.waiDamageDefFix -= hardness;

        addtional.criticalDamage += 0.05f * Power(JiYiData.JINGMIAO, 0.75f);
        // Level 0 gives 60, and level 10 gives 449 + 60 = 509.
        character.maxZiZhi = MaxZiZhi(character.GetJiYiLevel(JiYiData.NEIXIU));

        float Power(string skill, float exponent) => MathF.Pow(character.GetJiYiLevel(skill), exponent);
    }

    /// <summary>The aptitude for arts that a level of 内修 gives.</summary>
    public static int MaxZiZhi(int level) => (int)MathF.Round(40 * MathF.Pow(level, 1.05f)) + 60;
}
