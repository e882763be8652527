/*
 * Finds which effect a character's elements have and adds its bonuses to Statu.addtional. Apply
 * stores the effect and its id on the character, whatever they are, and goes on to the bonuses
 * only for Zeng and Jian. Since it adds, running it twice on the same addtional counts the bonuses
 * twice.
 */
namespace Canglan.Game.Characters;

/// <summary>How well a person's two strongest elements get on, and what comes of it.</summary>
static class CharacterWuXingEffectCalculator
{
    /// <summary>
    /// A strongest element of 19 has no effect; from 20 on the other checks follow.
    /// </summary>
    const int LeastMain = 20;
    const string Balance = "五行混沌";

    public static void Apply(Character character)
    {
        (character.currentEffect, character.currentEffectID) = GetEffect(character);
        if (character.currentEffect is not (Character.WuXingEffect.Zeng or Character.WuXingEffect.Jian)) return;
        if (WuXingMgr.Instance.GetAsset(character.currentEffectID) is not { } asset) return;

        ref var addtional = ref character.Statu.addtional;
        addtional.waiFinalAttFix += asset.waiAttAdd;
        addtional.neiFinalAttFix += asset.neiAttAdd;
        addtional.neiDamageDefFix += asset.neiShang;
        addtional.waiDamageDefFix += asset.waiShang;
        addtional.neishangShangbingRate += asset.neiZangShouShang;
        addtional.waishangShangbingRate += asset.waiShouShang;
    }

    static (Character.WuXingEffect, string Id) GetEffect(Character character)
    {
        var main = character.MainWuXing;
        if (character.Combat.GetWuXing(main) < LeastMain) return (Character.WuXingEffect.None, "");
        // Balance is asked first, since even five nearly equal elements have a strongest pair that
        // would decide otherwise.
        if (IsWuXingHunYuan(character.Statu)) return (Character.WuXingEffect.HunDun, Balance);

        var effect = WuXingMgr.GetWuXingEffect(main, character.SecondWuXing);
        return (effect, effect == Character.WuXingEffect.None ? ""
            : WuXingMgr.Instance.GetEffectAssetID(main, good: effect == Character.WuXingEffect.Zeng));
    }

    /// All five are within a seventh of their average.
    static bool IsWuXingHunYuan(CharacterStatu statu)
    {
        int[] all = [statu.jin, statu.mu, statu.shui, statu.huo, statu.tu];
        var average = all.Sum() / 5;
        // The bound is strict: around an average of 70, values from 61 to 79 pass, while 60 and 80
        // fail.
        return all.All(value => Math.Abs(value - average) < average / 7f);
    }
}
