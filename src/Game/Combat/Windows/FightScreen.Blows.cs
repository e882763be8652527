namespace Canglan.Game.Combat;

/// Blows and arts. Whoever strikes comes as near as his weapon needs; at the contact both stand still for a moment, which gives
/// weight to the blow.
partial class FightScreen
{
    /// The shares of a blow at which it lands, and at which the next can follow.
    const float Landing = FigureFrames.Contact, Follow = 0.7f;

    const double HitStop = 0.07, HeavyHitStop = 0.12, QuickPace = 2, HeavyPace = 1.25;

    int movesMade;
    bool isHeavy;

    /// <summary>The art that is being used, and whom it will hit first.</summary>
    Skill? skill;
    EntityUnit? firstTarget;

    async Task Approach(CombatUnitUI unit, CombatUnitUI target)
    {
        await AllSeen();
        if (!unit.Throws) await Dash(unit, InReach(unit, target, Movement.Sweep));
    }

    async Task Dash(CombatUnitUI unit, SKPoint place)
    {
        unit.Do(Movement.Dash);
        await unit.MoveTo(place, 0.2 / pace, Ease.InOut);
    }

    static SKPoint InReach(CombatUnitUI unit, CombatUnitUI target, Movement blow) =>
        new(target.Home.X - unit.Ahead * (unit.ReachOf(blow) - 10), target.Home.Y + 4);

    /// Quick blows in turn, and a heavy one at the end.
    async Task Strike(CombatUnitUI unit, CombatUnitUI target, string name)
    {
        if (movesMade > 0) await unit.Done(Follow);
        isHeavy = ++movesMade == unit.Entity.attackSquence.squences.Count;
        var kicks = (movesMade + fight!.Round) % 2 == 0 && !unit.Throws;
        var blow = isHeavy ? Movement.Strike : kicks ? Movement.Kick : Movement.Sweep;
        unit.Do(blow, isHeavy ? HeavyPace : QuickPace);
        texts.ShowImage(unit, name);
        if (!unit.Throws) _ = unit.MoveTo(InReach(unit, target, blow), 0.14);
        await unit.Done(Landing);
        if (!unit.Throws) return;
        effects.Show(target, FightEffect.Darts);
        await Wait.Seconds(0.2);
    }

    async Task Flinch(CombatUnitUI unit, DamageMode mode, string weapon)
    {
        if (skill != null) await Wait.Seconds(0.09);
        AduioMgr.Instance.PlayHit(weapon);
        var stop = isHeavy ? HeavyHitStop : HitStop;
        unit.Do(Movement.Hurt);
        unit.Hold(stop);
        actor?.Hold(stop);
        unit.ThrowBack(isHeavy ? 70 : 30);
        effects.Show(unit, skill == null ? FightEffect.Hit : EffectOf(skill, mode), isHeavy ? 1.4f : 1);
        if (isHeavy) Shake(skill == null ? 8 : 13);
        Linger(0.25);
    }

    static FightEffect EffectOf(Skill art, DamageMode mode) => mode == DamageMode.Wai ? FightEffect.Hit : art.elementAtt switch
    {
        EleAtt.RanShao => FightEffect.Fire,
        EleAtt.HanBing => FightEffect.Frost,
        EleAtt.LeiDian => FightEffect.Thunder,
        EleAtt.DaDi => FightEffect.Earth,
        EleAtt.KongQi => FightEffect.Air,
        _ => FightEffect.PalmWave,
    };

    void Shake(float by) => cameraShakeRect.Shake(by, 0.3);

    async Task ShowDamage(CombatUnitUI unit, Damage damage)
    {
        texts.Show(unit, damage);
        if (damage.critcal) Shake(10);
        Linger(0.5);
        if (skill == null) await Wait.Seconds(0.05);
    }

    async Task Evade(CombatUnitUI unit)
    {
        if (skill != null) await Wait.Seconds(0.09);
        AduioMgr.Instance.PlayMoment("miss");
        unit.Do(Movement.Dodge);
        unit.ThrowBack(110);
        texts.ShowArc(unit, "闪", Palette.Malachite, forward: false);
        Linger(0.3);
    }

    void Defend(CombatUnitUI unit)
    {
        unit.Do(Movement.Guard);
        effects.Show(unit, FightEffect.Block);
        texts.ShowArc(unit, "挡", Palette.Azurite, forward: true);
    }

    /// The land grows dark, the name is written, and then all targets are struck, one right after the other.
    async Task UseSkill(CombatUnitUI unit, Skill art)
    {
        const float Side = 90;
        const double Longest = 10;

        await AllSeen();
        var blow = ArtPoses.Of(art.gType);
        var banner = unit.Ahead > 0 ? left : right;
        AduioMgr.Instance.PlaySkill();
        _ = combatArea.Animate(0.25, share => combatArea.Darkness = share);
        await Dash(unit, new(ground.Width!.Value / 2 - unit.Ahead * Side, unit.Home.Y));
        unit.Do(blow, 0.5);
        await unit.Done(FigureFrames.Wound);
        unit.Hold(Longest);
        await banner.Show(art.skillName, isSpeedUp);
        await Wait.Seconds(0.35 / pace);

        banner.Hide();
        _ = combatArea.Animate(0.4, share => combatArea.Darkness = 1 - share);
        (skill, isHeavy) = (art, true);
        unit.Release();
        if (firstTarget is { } target && !unit.Throws)
            _ = unit.MoveTo(InReach(unit, unitOf[target], blow), 0.2, Ease.In);
        await unit.Done(Landing);
    }
}
