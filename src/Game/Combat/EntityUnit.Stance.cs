/*
 * Rolls a fighter's light-body arts before the first round and writes what they give into the
 * numbers that later blows read. CalculateQingGong gathers the arts whose TryStance succeeds,
 * AddRates merges their rates by effect, and CountIn applies the sums. CountIn scales defence and
 * life in place, so a second run would compound them.
 */
namespace Canglan.Game.Combat;

/// The stances that light-body arts give at the beginning of a fight.
partial class EntityUnit
{
    const string SureStance = "踏雪无痕";

    /// <summary>Rolls for each art and counts in what comes of it. Once in a fight.</summary>
    public void CalculateQingGong()
    {
        var isSure = current.Relation.HasMasterPerk(SureStance);
        // The list is filled at once, so an art rolls and is logged a single time although the
        // result is used again below.
        List<QingGongData> taken = [.. current.AllQingGong().Where(art => TryStance(art, isSure))];
        CountIn(AddRates(taken, isSure));
        current.OnGianJiYiExp(JiYiData.NEIXIU, 0.1f * taken.Count);
        foreach (var art in taken) Tell(new TookStance(this, art));
        Tell(new HealthChanged(this, CurrentHp, hpLimit, maxRecoverHp));
    }

    bool TryStance(QingGongData art, bool isSure)
    {
        var chance = isSure ? 100 : QingGongData.FixedJiaShiRate;
        var succeeds = isSure || Helper.GetChance(chance);
        var text = string.Join('，', art.effectAmount.Select(effect =>
            $"{Localization.GetStr(effect.effId)}+{art.GetScaledEffectRate(effect):0.#}"));
        if (text == "") text = "无";
        else if (!succeeds) text += "（未生效）";
        BattleLogManager.RecordQingGongStance(Fight.Round, Name, art.dataName, chance, succeeds, text,
            isSure ? $"{SureStance}：架势必定成功，效果减半" : "");
        return succeeds;
    }

    /// A sure stance is worth half, and the last art takes the place of the others in what guards and guides a blow.
    static Dictionary<string, float> AddRates(List<QingGongData> arts, bool isSure)
    {
        var rates = new Dictionary<string, float>();
        foreach (var art in arts)
        {
            foreach (var effect in art.effectAmount)
            {
                var rate = art.GetScaledEffectRate(effect);
                // Rates of 30 and then 20 for one effect make 50 by chance. Sure stances make 25
                // of them if the effect adds up, otherwise 10.
                if (!isSure) rates[effect.effId] = rates.GetValueOrDefault(effect.effId) + rate;
                else if (AddsUp(effect.effId)) rates[effect.effId] = rates.GetValueOrDefault(effect.effId) + rate / 2;
                else rates[effect.effId] = rate / 2;
            }
        }
        return rates;

        static bool AddsUp(string effect) =>
            effect is "拳法发挥" or "刀法发挥" or "九流发挥" or "奇门发挥" or "外功发挥" or "内功发挥" or "气血加成";
    }

    void CountIn(Dictionary<string, float> rates)
    {
        combatAtt = new(rates);
        quanfa += Share("拳法发挥");
        daofa += Share("刀法发挥");
        jiuliu += Share("九流发挥");
        qimen += Share("奇门发挥");
        waiAtt += Share("外功发挥");
        neiAtt += Share("内功发挥");
        waiDef += (int)(Share("外伤抵御") * waiDef);
        neiDef += (int)(Share("内伤抵御") * neiDef);

        var life = 1 + Share("气血加成");
        // Sets the field, not CurrentHp, so the change is told only at the end of
        // CalculateQingGong. With a rate of 100, life is about 1.17: 500 of 1000 becomes 587 of
        // 1174.
        currenthp = (int)MathF.Round(life * currenthp);
        hpLimit = Math.Max(currenthp, (int)MathF.Round(life * hpLimit));
        maxRecoverHp = currenthp;

        // The power flattens high rates: 100 gives about 0.174, and 50 still 0.113.
        float Share(string effect) => MathF.Pow(Math.Max(0, rates.GetValueOrDefault(effect)), 0.62f) * 0.01f;
    }
}
