namespace Canglan.Game.Combat;

/// <summary>An art as its owner uses it in one fight.</summary>
public sealed class Skill
{
    public string skillName = "";

    /// The style, such as 拳法.
    public string gType = "";

    /// Damage without and within, before the stances of the fight.
    public int waiAtt, neiAtt;

    /// How many opponents it hits, and how many of those get its buff.
    public int targetAmount, buffAmount;
    public EleAtt elementAtt;
    public Buff? buff;
    public Effect? effect;

    /// What must hold before the effect comes.
    public EffectCondition? effectCondition;

    /// <summary>Hits opponents by chance, and each of them within and without.</summary>
    public void OnAction(EntityUnit self, List<EntityUnit> enemies)
    {
        Damage[] damages = [new(DamageMode.Nei, Force(self, neiAtt, self.neiAtt)), new(DamageMode.Wai, Force(self, waiAtt, self.waiAtt))];
        EntityUnit[] targets = [.. enemies];
        Host.Current.Random.Shuffle(targets);
        targets = targets[..Math.Min(targetAmount, targets.Length)];

        foreach (var target in targets)
        {
            var element = ElementFactor(self, target);
            foreach (var damage in damages) target.OnHit(damage * element, self, 1, AttackSquenceMgr.Fists);
        }
        if (buff != null)
            foreach (var target in targets.Take(buffAmount)) target.AddBuff(buff with { });

        var affected = effect == null ? [] : targets.Where(target => effectCondition?.Check(self.current, target.current) ?? true).ToArray();
        foreach (var target in affected)
        {
            effect!.OnEffect(damages, self, target);
            self.Fight.Tell(new EffectActed(target, effect.id));
        }
        Record(self.Fight, targets.Length, affected.Length);
    }

    int Force(EntityUnit self, int attack, float stance)
    {
        var character = self.current;
        attack += (int)(attack * 0.003f * MathF.Pow(Math.Max(0, character.Combat.GetWuXing(character.MainWuXing)), 0.75f));
        var style = gType switch
        {
            "拳法" => self.quanfa,
            "刀法" => self.daofa,
            "九流" => self.jiuliu,
            "奇门" => self.qimen,
            _ => 0,
        };
        return (int)MathF.Round((style + stance) * attack + attack);
    }

    /// Nobody is without any element: otherwise the first point of it would decide fights.
    float ElementFactor(EntityUnit self, EntityUnit target)
    {
        const int Least = 20;

        return elementAtt == EleAtt.None ? 1 : AttributeHelper.CalaulteElementAtt(
            Math.Max(Least, AttributeHelper.GetEleAtt(elementAtt, self.current) + self.combatAtt.GetEleAtt(elementAtt)),
            Math.Max(Least, AttributeHelper.GetObEleAtt(elementAtt, target.current) + target.combatAtt.GetObEleAtt(elementAtt)));
    }

    void Record(Fight fight, int tested, int passed)
    {
        var (chance, note) = (effect, buff, effectCondition) switch
        {
            (null, null, _) => (0, "无附带效果"),
            (null, _, _) => (100, "附带状态"),
            (_, _, null) => (100, "无条件效果"),
            _ => (tested == 0 ? 0 : (int)MathF.Round(passed * 100f / tested), "条件效果"),
        };
        BattleLogManager.RecordSkillEffectChance(fight.Round, skillName, chance, note);
    }
}
