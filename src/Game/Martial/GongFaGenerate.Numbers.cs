/*
 * Rolls the numbers of new arts: each grows from a base amount along a power curve of the grade,
 * and some then stray from it at random. Make and the public getters of this class call NewWuGong,
 * NewLianTi or NewQingGong, which set kind and grade along with the numbers. Finish takes the art
 * from there and calls SetWuXing, which reads the grade already set.
 */
namespace Canglan.Game.Martial;

/// What an art can do, by its kind and grade.
partial class GongFaGenerate
{
    /// How far an art's own numbers stray from those of its grade.
    const float Spread = 0.25f;

    /// The damage within and without, and the attributes that count.
    static readonly Dictionary<string, (float Nei, float Wai, RelyAtt[] Relies)> styles = new()
    {
        ["拳法"] = (0.7f, 0.3f, [Rely(Attributes.GenGu, 0.6f), Rely(Attributes.Congying, 0.3f), Rely(Attributes.Wuxing, 0.1f)]),
        ["刀法"] = (0.1f, 0.9f, [Rely(Attributes.GenGu, 0.4f), Rely(Attributes.Liqi, 0.5f), Rely(Attributes.Wuxing, 0.1f)]),
        ["九流"] = (0.5f, 0.5f, [Rely(Attributes.LingMin, 0.6f), Rely(Attributes.Liqi, 0.3f), Rely(Attributes.MeiLi, 0.1f)]),
        ["奇门"] = (0.9f, 0.1f, [Rely(Attributes.LingMin, 0.3f), Rely(Attributes.Congying, 0.6f), Rely(Attributes.MeiLi, 0.1f)]),
        ["剑法"] = (0.4f, 0.9f, [Rely(Attributes.GenGu, 0.4f), Rely(Attributes.Liqi, 0.5f), Rely(Attributes.Wuxing, 0.3f)]),
        ["掌法"] = (0.65f, 0.65f, [Rely(Attributes.GenGu, 0.6f), Rely(Attributes.Congying, 0.3f), Rely(Attributes.Wuxing, 0.3f)]),
        ["枪法"] = (0.5f, 0.8f, [Rely(Attributes.LingMin, 0.5f), Rely(Attributes.Liqi, 0.4f), Rely(Attributes.MeiLi, 0.3f)]),
        ["棍法"] = (1.1f, 0.2f, [Rely(Attributes.Wuxing, 0.3f), Rely(Attributes.Congying, 0.6f), Rely(Attributes.MeiLi, 0.3f)]),
    };

    /// <summary>The attributes that a style relies on; none for an unknown style.</summary>
    public List<RelyAtt> SetRelyAttribute(string type) => styles.TryGetValue(type, out var style) ? [.. style.Relies] : [];

    /// <summary>Rolls anew what a light-body art strengthens, and how fast it is.</summary>
    public void GetQingGongEff(QingGongData art, Rarity rarity)
    {
        // Speed follows the grade alone, without straying: a grade value of 3 gives 2 * 4^2 = 32.
        art.speed = (int)MathF.Round(Grown(2, rarity, 2));
        // Replaces the whole list, so a second roll doesn't pile up. Each effect is drawn on its
        // own, so the same one can come twice.
        art.effectAmount = [.. Enumerable.Range(0, Extras(rarity)).Select(_ =>
            new EffectAmount { rate = MathF.Round(Strayed(Grown(35, rarity, 1))), effId = EFFEC_LIST.Random() })];
    }

    WuGongData NewWuGong(string style, Rarity rarity)
    {
        var art = new WuGongData { gongfaType = style, rarity = rarity, damageModleData = DamageModleData.Random() };
        // An unknown style leaves both rates as WuGongData sets them, and its atts come out empty.
        if (styles.TryGetValue(style, out var of))
        {
            art.neiRate = of.Nei + 0.07f * (int)rarity;
            art.waiRate = of.Wai + 0.07f * (int)rarity;
        }
        art.elementAttack = (EleAtt)Host.Current.Random.Next(6);
        // The rates must be set by now. For 拳法 at grade value 2 they are 0.84 and 0.44, and attack
        // is about 148.6, so neiAtt is 125 and waiAtt 65.
        var attack = Grown(42, rarity, 1.15f);
        art.waiAtt = (int)MathF.Round(attack * art.waiRate);
        art.neiAtt = (int)MathF.Round(attack * art.neiRate);
        art.atts = SetRelyAttribute(style);
        return art;
    }

    static LianTiData NewLianTi(Rarity rarity)
    {
        // Both are cut to whole numbers before they stray, and the stray part is cut towards zero,
        // with a roll of its own for each. At grade value 0, health 85 ends between 64 and 106.
        var (health, defence) = ((int)Grown(85, rarity, 1.65f), (int)Grown(6, rarity, 1.35f));
        return new()
        {
            gongfaType = GongFaData.LianTi,
            rarity = rarity,
            hpAddtional = health + (int)(health * Stray()),
            defAddtional = defence + (int)(defence * Stray()),
            attAmounts = [.. Enumerable.Range(0, Extras(rarity)).Select(_ => AttAmount.Random((int)Grown(5, rarity, 1.25f)))],
        };
    }

    QingGongData NewQingGong(Rarity rarity)
    {
        var art = new QingGongData { gongfaType = GongFaData.QingGong, rarity = rarity };
        GetQingGongEff(art, rarity);
        return art;
    }

    static void SetWuXing(GongFaData art)
    {
        art.wuXing = (WuXingXiangXing)Host.Current.Random.Next(5);
        // A grade value of 3 gives about 15.16, cut to 15.
        art.wuXingAmout = (int)Grown(5, art.rarity, 0.8f);
    }

    /// The attributes or effects that come with an art.
    static int Extras(Rarity rarity) => rarity switch
    {
        < Rarity.SiPin => 1,
        Rarity.Yipin => 3,
        _ => 2,
    };

    /// A number of 七品, as it is at a higher grade.
    static float Grown(float first, Rarity rarity, float growth) => first * MathF.Pow((int)rarity + 1, growth);

    /// <summary>
    /// From -0.25 up to, but not including, 0.25, as NextSingle stays below 1.
    /// </summary>
    static float Stray() => (Host.Current.Random.NextSingle() * 2 - 1) * Spread;
    static float Strayed(float amount) => amount + amount * Stray();

    static RelyAtt Rely(Attributes attribute, float share) => new() { attId = attribute, effective = share };
}
