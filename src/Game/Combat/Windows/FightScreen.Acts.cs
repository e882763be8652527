/*
 * Plays an act, a list of fight events computed beforehand, strictly in order. PlayAct sets the
 * pace where something begins, Play hands each event to its handler, and EndAction sends the actor
 * home. Handlers either await their own time or call Linger, which only delays the next step that
 * waits for AllSeen. BeginTurn sets the actor, which EndAction and Leave clear; the dead gather in
 * a set until LetFall. Units must already be in unitOf and plateOf when an event names them.
 */
namespace Canglan.Game.Combat;

/// What each event looks like. Words and flinches come at once; only blows, names of arts and falls take time, and they wait
/// until what came before has been seen.
partial class FightScreen
{
    /// Between two actions, with the way back to one's place.
    const double Interval = 0.4, WayBack = 0.28;

    readonly HashSet<CombatUnitUI> falling = [];
    CombatUnitUI? actor;

    async Task PlayAct(IReadOnlyList<FightEvent> act)
    {
        for (var i = 0; i < act.Count; i++)
        {
            // The pace is chosen by looking ahead in the act. In the first round a move that is
            // evaded runs at pace 2, and the next event of these kinds chooses anew.
            if (act[i] is TurnBegan or AttackBegan or MoveMade or SkillUsed) Hurry(IsInVain(act, i));
            // UseSkill runs towards its target before the hit is played, so the target is sought
            // now. It stays null if nobody is struck or evades in the rest of the act, and then
            // the unit does not run.
            if (act[i] is SkillUsed) firstTarget = act.Skip(i).Select(TargetOf).FirstOrDefault(target => target != null);
            await Play(act[i]);
        }
        await EndAction();
    }

    static EntityUnit? TargetOf(FightEvent happened) => happened switch
    {
        Struck(var unit, _, _) => unit,
        Evaded(var unit, _) => unit,
        _ => null,
    };

    async Task Play(FightEvent happened)
    {
        // An event without a case here passes with nothing shown.
        switch (happened)
        {
            case Spoke(var unit, var line): await Speak(unit, line); break;
            case LinedUp(var units): await ShowSpeed(units); break;
            case TookStance(var unit, var art): await TakeStance(unitOf[unit], art); break;
            case RoundBegan(var round, var more): BeginRound(round, more); break;
            case TurnBegan(var unit, var again): BeginTurn(unitOf[unit], again); break;
            case HealthChanged(var unit, var hp, var limit, var recoverable): ChangeHealth(unit, hp, limit, recoverable); break;

            case BuffGained(var unit, var id): GainBuff(unit, id); break;
            case BuffLost(var unit, var id): plateOf[unit].RemoveBuff(id); break;
            case BuffActed(var unit, var id, var mode, var amount): ActOfBuff(unitOf[unit], id, mode, amount); break;
            case InjuryHurt(var unit, var part, var amount):
                texts.ShowNote(unitOf[unit], $"{amount}", Palette.Cinnabar, SpriteMgr.GetSprite($"{part}"));
                Linger(0.3);
                break;

            case AttackBegan(var unit, var target): await Approach(unitOf[unit], unitOf[target]); break;
            // The bonus is a fraction: 0.125 is written as 12.5%.
            case SawThrough(var unit, _, var bonus): texts.ShowNote(unitOf[unit], $"[识破] +{bonus * 100:0.0}%伤害"); break;
            case MoveMade(var unit, var target, var name, _): await Strike(unitOf[unit], unitOf[target], name); break;
            case Struck(var unit, var mode, var weapon): await Flinch(unitOf[unit], mode, weapon); break;
            case DamageShown(var unit, var damage): await ShowDamage(unitOf[unit], damage); break;
            case Evaded(var unit, _): await Evade(unitOf[unit]); break;
            case Defended(var unit, _): Defend(unitOf[unit]); break;
            case Festered(var unit, var mode, var amount):
                texts.ShowGroup(unitOf[unit], mode == DamageMode.Nei ? "攻心" : "伤口", amount, ColorMgr.GetDamageModeColor(mode));
                break;
            case Healed(var unit, var amount): Heal(unitOf[unit], amount); break;
            case EquipmentActed(var unit, var effect, _): texts.ShowEquipEffect(unitOf[unit], effect); break;

            case StanceRolled(var unit, var success, var chance): await RollStance(unitOf[unit], success, chance); break;
            case SkillUsed(var unit, var art): await UseSkill(unitOf[unit], art); break;
            case EffectActed(var unit, var effect): texts.Show(unitOf[unit], effect); break;
            case MessageAdded(var text): messages.AddMessage(text); break;
            case Died(var unit): falling.Add(unitOf[unit]); break;
        }
    }

    async Task Speak(EntityUnit unit, string line)
    {
        await Wait.RealSeconds(0.75);
        // The game clock stands still while the sheet is open, but the wait above counts real
        // seconds, so the line must be held back here.
        await Wait.Until(() => !runAwaySheet.ActiveSelf);
        TalkMgr.I.Show(unit.current, line, isLeft: false, interaction: false);
        await Wait.RealSeconds(1.2);
    }

    async Task ShowSpeed(IReadOnlyList<EntityUnit> units)
    {
        foreach (var unit in units) texts.ShowNote(unitOf[unit], $"速度{unit.speed}");
        await Wait.Seconds(0.8);
    }

    async Task TakeStance(CombatUnitUI unit, QingGongData art)
    {
        texts.ShowQingGong(unit, art.dataName, art.rarity);
        // Stances follow each other 0.1 seconds apart and overlap. At pace 1, three of them are
        // shown at 0, 0.1 and 0.2, and are seen by 1.1.
        await Wait.Seconds(0.1);
        Linger(0.8);
    }

    void BeginRound(int round, float more)
    {
        roundText.Content = $"第{round}回合";
        piLao.Content = more > 0 ? $"全场额外+{more * 100:0.00}%伤害" : "";
        if (more > 0) piLao.PunchScale(0.2f, 0.25);
        // Round 1 gives 1, round 5 gives 1.6, and from round 11 it stays at 2.5. It takes effect
        // when Hurry next sets the pace.
        haste = 1 + 0.15 * Math.Clamp(round - 1, 0, 10);
    }

    /// <summary>
    /// With movesMade at 0 the first Strike waits for no earlier blow, and without a skill hits
    /// count as plain ones.
    /// </summary>
    void BeginTurn(CombatUnitUI unit, bool again)
    {
        texts.OnRoundPass();
        (actor, movesMade, skill, isHeavy) = (unit, 0, null, false);
        unit.IsActing = plateOf[unit.Entity].IsActing = true;
        if (again) texts.Show(unit, "唯快不破");
    }

    void ChangeHealth(EntityUnit unit, int hp, int limit, int recoverable)
    {
        // The numbers come from the event, since the fight is computed ahead and the unit's own
        // may already be later ones.
        plateOf[unit].Show(hp, limit, recoverable);
        if (unit == fight!.current) player.Show(hp, limit, recoverable);
    }

    void GainBuff(EntityUnit unit, string id)
    {
        plateOf[unit].AddBuff(id);
        texts.Show(unitOf[unit], id);
    }

    void ActOfBuff(CombatUnitUI unit, string id, DamageMode mode, int amount)
    {
        texts.Show(unit, amount > 0 ? $"{id}-{amount}" : id, amount > 0 ? ColorMgr.GetDamageModeColor(mode) : null);
        Linger(0.5);
    }

    void Heal(CombatUnitUI unit, int amount)
    {
        effects.Show(unit, FightEffect.Heal);
        texts.ShowGroup(unit, "回生", amount, ColorMgr.GetRarityColor(Rarity.LiuPin));
        Linger(0.4);
    }

    async Task RollStance(CombatUnitUI unit, bool success, int chance)
    {
        texts.ShowNote(unit, $"架势{(success ? "成功" : "失败")}{chance}%", success ? null : Palette.PaleInk);
        // The last plain blow gets to the point where another may follow; then those it killed
        // fall, before any art begins.
        await unit.Done(Follow);
        await LetFall();
    }

    async Task EndAction()
    {
        await LetFall();
        // No turn began in this act, so nobody has to go back.
        if (actor == null) return;
        if (!actor.HasFallen && actor.Offset != actor.Home)
        {
            await actor.Done(Follow);
            actor.Do(Movement.Dodge);
            await actor.MoveTo(actor.Home, WayBack / pace, Ease.InOut);
        }
        await AllSeen();
        actor.IsActing = plateOf[actor.Entity].IsActing = false;
        (actor, skill) = (null, null);
        // The way back and this rest make up Interval: 0.28 + 0.12 seconds at pace 1, half of each
        // at pace 2.
        await Wait.Seconds((Interval - WayBack) / pace);
    }

    /// Who has died is struck until the attack is over, and only then falls.
    async Task LetFall()
    {
        const double LastFall = 0.65;

        if (falling.Count == 0) return;
        // One side is empty, so this is the last fall: it shakes the screen and plays at 0.65 of
        // the usual speed.
        var isDecided = fight!.enemyUnits.Count == 0 || fight.playerUnits.Count == 0;
        if (isDecided) Shake(16);
        foreach (var unit in falling)
        {
            unit.Do(Movement.Fall, isDecided ? LastFall : 1);
            // Not awaited, so all who died fall and fade together; the single wait below lasts as
            // long as the fade.
            _ = plateOf[unit.Entity].FadeTo(0.5f, 0.7);
        }
        falling.Clear();
        await Wait.Seconds(0.7);
    }

    /// The player leaps out of the picture, and whoever was striking goes back to his place.
    async Task Leave()
    {
        // RunAway cancels the act before this starts, and it may have stopped at any wait: with a
        // unit marked, away from home or held in the middle of an art, or with the land dark. So
        // all of that is undone here for everybody.
        var fled = unitOf[fight!.current];
        actor = null;
        foreach (var unit in unitOf.Values)
        {
            unit.IsActing = plateOf[unit.Entity].IsActing = false;
            unit.Release();
            if (unit != fled) _ = unit.MoveTo(unit.Home, 0.3);
        }
        (combatArea.Darkness, skill) = (0, null);
        left.Hide();
        right.Hide();
        fled.Do(Movement.Dodge, 0.6);
        _ = fled.FadeTo(0, 0.7, Ease.In);
        // From a home at 560 this ends at -200, beyond the left edge. Only this move is awaited;
        // the fade beside it takes the same 0.7 seconds.
        await fled.MoveTo(fled.Offset - new SKPoint(760, 60), 0.7, Ease.In);
    }
}
