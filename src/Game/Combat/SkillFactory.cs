/*
 * Works out the numbers of a Skill from the owner's present attributes and the art's data.
 * GenerateSkill fills in the plain fields, then both attacks, then what comes with a hit, and each
 * step reads what the one before has set. Later changes to the character don't reach a finished
 * skill.
 */
namespace Canglan.Game.Combat;

/// <summary>Turns an art and its owner into a <see cref="Skill"/>.</summary>
public static class SkillFactory
{
    const float RARITY_DAMAGE_INCREASE = 0.2f, BASE_UNIT_DAMAGE = 7.6f, BaseAttackShare = 0.35f * 1.3f;

    public static Skill GenerateSkill(Character c, WuGongData wuGongData)
    {
        var (statu, model) = (c.Statu, wuGongData.damageModleData);
        var skill = new Skill
        {
            skillName = wuGongData.dataName,
            gType = wuGongData.gongfaType,
            targetAmount = Math.Max(1, model.targetAmount),
            elementAtt = wuGongData.elementAttack,
        };
        // Such an enemy's attacks are taken as they stand, and the early return leaves it without
        // buff, effect and condition.
        if (c is AdventureEnemy)
        {
            (skill.neiAtt, skill.waiAtt) = (statu.neiAtt, statu.waiAtt);
            return skill;
        }

        // Each attribute counts at least 1. Rarity adds 20% a step: a sum of 10 at rarity 3 gives
        // 10 * 1.6 * 7.6 = 121.6.
        var attributes = (float)wuGongData.atts.Sum(rely => GetAttAmount(c, rely.effective, rely.attId));
        var unit = (attributes + attributes * ((int)wuGongData.rarity * RARITY_DAMAGE_INCREASE)) * BASE_UNIT_DAMAGE;
        skill.neiAtt = Attack(wuGongData.currentNeiFixRate, statu.neiAttBase, statu.neiAttFinalFix);
        skill.waiAtt = Attack(wuGongData.currentWaiFixRate, statu.waiAttBase, statu.waiAttFinalFix);
        // Has to follow the attacks, since bleeding and poison are reckoned from them.
        GenerateBuffAndEffect(model, skill);
        return skill;

        // Share 1, base 100, unit 121.6 and two targets give (45.5 + 60.8) / 1.4, rounded to 76;
        // rates of 0.3 in all make it 99.
        int Attack(float share, int baseAttack, float more)
        {
            var divided = skill.targetAmount switch { 2 => 1.4f, 3 => 2, _ => 1 };
            var attack = MathF.Round((share * baseAttack * BaseAttackShare + unit * share / skill.targetAmount) / divided);
            return (int)MathF.Round((StyleRate(statu, skill.gType) + more) * attack + attack);
        }
    }

    /// <summary>What an attribute adds to an art that relies on it: at least 1.</summary>
    public static int GetAttAmount(Character c, float rate, Attributes a) =>
        Math.Max(1, (int)MathF.Round(c.Statu.Get(a) * rate));

    static void GenerateBuffAndEffect(DamageModleData model, Skill s)
    {
        const float Main = 0.65f, Other = 0.35f, Ticks = 3.5f;

        s.buffAmount = model.bufftargets;
        s.buff = model.buffType switch
        {
            BuffType.Dizzy => new DizzyBuff { roundCount = 1 },
            BuffType.Bleed => new BleedBuff(Tick(s.waiAtt, s.neiAtt)) { roundCount = 3 },
            BuffType.Posion => new PosionBuff(Tick(s.neiAtt, s.waiAtt)) { roundCount = 3 },
            _ => null,
        };
        s.effect = model.effectType switch
        {
            EffectType.AddtionalDamage => new AddtionDamage(),
            EffectType.Heal => new Leech(),
            _ => null,
        };
        // Without a condition, Skill.OnAction lets the effect come on every target hit.
        s.effectCondition = model.conditionType switch
        {
            EffectConditionType.XiangXingKeZhi => new WuXingKeZhiCheck(),
            EffectConditionType.WuXingYunZhuanZheng => new WuXingZhengCheck(),
            EffectConditionType.WuXingYunZhuanFu => new WuXingFuCheck(),
            _ => null,
        };

        // Bleeding takes the outer attack as main, poison the inner: 100 and 40 give 79 / 3.5,
        // rounded to 23.
        static int Tick(int main, int other) => (int)MathF.Round((main * Main + other * Other) / Ticks);
    }

    static float StyleRate(CharacterStatu statu, string style) => style switch
    {
        "拳法" or "掌法" => statu.quanfa,
        "刀法" or "剑法" => statu.daofa,
        "九流" or "枪法" => statu.jiuliu,
        "奇门" or "棍法" => statu.qimen,
        _ => 0,
    };
}
