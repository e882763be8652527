/*
 * Works out health, attack, defence, speed, evasion and critical chance from the summed
 * attributes. The bases come first, AddElements then builds on them, and the points of health come
 * last. The attributes are read from self, addtional, sect and addtionGongFa, so these must be
 * filled before Refresh runs.
 */
namespace Canglan.Game.Characters;

partial class CharacterStatu
{
    /// <summary>Turns attributes into numbers. It sets six second attributes anew: add to them only afterwards.</summary>
    public void Refresh()
    {
        // With baseHp 100, gengu 10, no addition and a share of 0.5 this gives 250 × 1.5 = 375.
        hpLimit = More(addtionGongFa.hpFix, baseHp + hpAddtional + 15 * gengu);
        waiAttBase = More(addtionGongFa.waiAtt, (int)((qili * 0.9f + wuxing * 0.1f + meili * 0.1f) * 6.5f) + gongfaWaiAtt);
        neiAttBase = More(addtionGongFa.neiAtt, (int)((wuxing * 0.1f + qili * 0.2f + congHui * 0.6f) * 6.5f) + gongfaNeiAtt);
        waiDefBase = More(addtionGongFa.waiDef, (int)((meili * 0.1f + gengu * 0.4f + lingMin * 0.2f) * 2) + gongfaWaiDef);
        neiDefBase = More(addtionGongFa.neiDef, (int)((wuxing * 0.1f + congHui * 0.5f + lingMin * 0.2f) * 2) + gongfaNeiDef);
        speed = Round(wuxing * 0.1f + 0.9f * lingMin) + speedAddtionl;
        evade = self.evade + addtional.evade;
        critical = self.critical + addtional.critical;
        criticalDamageFix = self.criticalDamage + 2 + addtional.criticalDamage;
        AddElements();
        // Last, because AddElements still changes hpLimit.
        currentHp = (int)(currrentHpRate * hpLimit);
    }

    /// Metal strengthens blows, fire the inner force, wood health, earth the defence, and water finds every gap.
    void AddElements()
    {
        const float PerPoint = 0.65f;

        // A jin of 16 gives a share of 0.008, so a base of 1000 gains 8; a negative jin takes as
        // much away.
        waiAtt = waiAttBase + Round(Share(jin) * waiAttBase);
        neiAtt = neiAttBase + Round(Share(huo) * neiAttBase);
        // Unlike attack, defence doesn't fall below its base when tu is negative.
        waiDef = waiDefBase + Round(Math.Max(0, Share(tu)) * waiDefBase);
        neiDef = neiDefBase + Round(Math.Max(0, Share(tu)) * neiDefBase);
        // A mu of 10 adds 424 health, one of -10 takes 424 away.
        hpLimit += Round(Math.Sign(mu) * (MathF.Pow(Math.Abs(mu), 1.18f) * 28));

        addtional.chuanjia = (int)(huo * PerPoint * 1.5f);
        addtional.chaizhao = addtional.huajie = (int)(mu * PerPoint * 3);
        addtional.shanbi = (int)(tu * PerPoint * 3);
        addtional.mingzhong = addtional.huixin = (int)(shui * PerPoint * 3);

        // At shui 50 critical gains 4 and evade 5. At -50 critical loses 4, but not below zero,
        // and evade loses nothing.
        critical = Math.Max(0, critical + Math.Sign(shui) * (int)MathF.Pow(Math.Abs(shui) * 0.5f, 0.45f));
        evade = Math.Max(0, evade + (int)MathF.Pow(Math.Max(0, shui) * 0.5f, 0.55f));
    }

    static int More(float share, int value) => (int)((1 + share) * value);

    /// <summary>
    /// The root is taken of the absolute value, since a fractional power of a negative number is
    /// NaN; the sign is put back afterwards.
    /// </summary>
    static float Share(int element) => Math.Sign(element) * (MathF.Pow(Math.Abs(element), 0.25f) * 0.004f);

    static int Round(float value) => (int)MathF.Round(value);
}
