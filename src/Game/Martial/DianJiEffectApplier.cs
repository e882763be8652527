namespace Canglan.Game.Martial;

/// <summary>Adds to the player's numbers what they have read. Other people get nothing from classics.</summary>
public static class DianJiEffectApplier
{
    /// <summary>What feeds the totals of the stats.</summary>
    public static void ApplyPlayerEffectsBeforeStatuRefresh(Character character)
    {
        var statu = character.Statu;
        statu.hpAddtional += Sum(character, "气血");

        var attack = Sum(character, "攻击");
        statu.gongfaNeiAtt += attack;
        statu.gongfaWaiAtt += attack;

        var defence = Sum(character, "防御");
        statu.gongfaNeiDef += defence;
        statu.gongfaWaiDef += defence;
    }

    /// <summary>What the totals would overwrite.</summary>
    public static void ApplyPlayerEffectsAfterStatuRefresh(Character character)
    {
        character.Statu.addtional.huixin += Sum(character, "会心");
        character.Statu.addtional.mingzhong += Sum(character, "命中");
    }

    /// <summary>How many more forged attributes count.</summary>
    public static int GetExtraForgeLevel(Character character) =>
        Reached(character, BookItem.DUAN_ZAO).Sum(bonus => Math.Max(0, Amount(bonus)));

    static int Sum(Character character, string type) => DianJiSoMgr.Instance.dic.Keys
        .SelectMany(category => Reached(character, category)).Where(bonus => bonus.type == type).Sum(Amount);

    static IEnumerable<DianJiEffectData> Reached(Character character, string category)
    {
        if (!character.IsPlayer || !DianJiSoMgr.Instance.dic.TryGetValue(category, out var effect)) return [];
        var points = GameData.Player.GetBookAmount(category);
        return effect.allDatas.Where(bonus => points > 0 && points >= bonus.unLock);
    }

    static int Amount(DianJiEffectData bonus) => (int)MathF.Round(bonus.amount);
}
