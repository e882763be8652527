namespace Canglan.Game.Combat;

/// Injuries: those that somebody brings, and those that they take home.
partial class EntityUnit
{
    static readonly BodyPart[] inner = [BodyPart.XinZang, BodyPart.Gan, BodyPart.Fei, BodyPart.ZuoShen, BodyPart.YouShen];
    static readonly BodyPart[] outer = [BodyPart.ZuoShou, BodyPart.YouShou, BodyPart.ZuoTui, BodyPart.YouTui, BodyPart.PenGu];

    /// <summary>Gained in this fight.</summary>
    public OrderedDictionary<BodyPart, float> shangBingCacah { get; } = [];

    /// <summary>A fall always threatens to break something.</summary>
    internal void Dead()
    {
        const float Fall = 0.3f;

        Tell(new Died(this));
        CauculateShangBing(DamageMode.Nei, Fall);
        CauculateShangBing(DamageMode.Wai, Fall);
    }

    /// <summary>The person takes home what is left of their life, and their injuries. Practice leaves no traces.</summary>
    public void ConverToCharacter()
    {
        const float Hardened = 0.8f;

        if (Fight.combatType == CombatType.QieCuo) return;
        foreach (var (part, severity) in shangBingCacah)
        {
            current.AddShangBing(part, severity);
            current.OnGianJiYiExp(JiYiData.JIANREN, Hardened);
        }
        var statu = current.Statu;
        statu.currrentHpRate = (float)(current.IsPlayer ? Math.Min(CurrentHp, maxRecoverHp) : CurrentHp) / hpLimit;
        statu.currentHp = Math.Max(1, (int)(statu.currrentHpRate * statu.hpLimit));
        current.Refresh();
    }

    /// <param name="rate">What share of all life the hit took.</param>
    void CauculateShangBing(DamageMode mode, float rate)
    {
        if (rate < 0.1f) return;
        if (rate > 1) rate = 0.95f;
        var statu = current.Statu;
        var proneness = (mode == DamageMode.Wai ? statu.waiShangRate : statu.neishangRate)
            - 0.05f * MathF.Pow(current.GetJiYiLevel(JiYiData.JIANREN), 0.55f);
        if (!Helper.GetChance((int)(110 * MathF.Pow(rate, 0.7f) * (1 + proneness)))) return;
        var part = Host.Current.Random.GetItems(mode == DamageMode.Wai ? outer : inner, 1)[0];
        shangBingCacah[part] = shangBingCacah.GetValueOrDefault(part) + 0.35f * MathF.Pow(rate, 0.9f);
    }

    void HurtByInjuries(ActionType moment)
    {
        foreach (var (part, severity) in current.shangBingRate)
        {
            var hurt = ShangBingManager.Instance.GetAsset(part)?.OnEffect(this, severity, moment) ?? 0;
            if (hurt > 0) Tell(new InjuryHurt(this, part, hurt));
        }
    }
}
