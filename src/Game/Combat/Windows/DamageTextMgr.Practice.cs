namespace Canglan.Game.Combat;

/// Characters take long only when they are drawn for the first time, so a worker does that before the fight needs them.
partial class DamageTextMgr
{
    (string Words, TextStyle Style)[] needed = [];

    /// <summary>Gets ready to write what a fight of these is sure to need, as soon as somebody looks.</summary>
    public void Prepare(IReadOnlyList<EntityUnit> units)
    {
        const string Digits = "0123456789";

        needed =
        [
            .. units.SelectMany(unit => unit.current.AllQingGong().Select(art => (art.dataName, StanceOf(unit, art.rarity)))),
            (Digits, number.In(ColorMgr.GetDamageModeColor(DamageMode.Wai))),
            (Digits, number.In(ColorMgr.GetDamageModeColor(DamageMode.Nei))),
            ("挡闪", arc),
            .. units.SelectMany(unit => unit.attackSquence.squences).Select(move => (move.zhaoshi, moveName)).Distinct(),
            (Digits, critical.In(ColorMgr.Instance.YiPin)),
            .. units.SelectMany(unit => unit.skillses).Select(art => (art.skillName, SkillNameUI.Letter)).Distinct(),
        ];
    }

    protected override void Draw(Painter painter)
    {
        if (needed is not { Length: > 0 } texts) return;
        needed = [];
        Host.Current.Workers.Run("words of a fight", () => Array.ForEach(texts, text => DamageTextUI.Practise(text.Words, text.Style)));
    }
}
