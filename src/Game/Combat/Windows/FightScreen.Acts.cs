using Canglan.Stage.Controls;
using Canglan.Stage.Painting;
using SkiaSharp;

namespace Canglan.Game.Combat;

/// What each event looks like. Words and flinches come at once; only blows, names of arts and falls take time, and wait until what
/// was shown before them has been seen.
partial class FightScreen
{
    /// Between two actions.
    const double Interval = 0.4;

    /// How far into a blow the other one reacts, and when the next can follow.
    const float Landing = FigureFrames.Contact, Follow = 0.7f;

    readonly HashSet<CombatUnitUI> falling = [];
    CombatUnitUI? actor;
    int movesMade;
    double seen;

    /// <summary>The art that is being used; what it does to its targets follows.</summary>
    Skill? skill;

    async Task PlayAct(IReadOnlyList<FightEvent> act)
    {
        foreach (var happened in act) await Play(happened);
        await EndAction();
    }

    async Task Play(FightEvent happened)
    {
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
            case SawThrough(var unit, _, var bonus): texts.ShowNote(unitOf[unit], $"[识破] +{bonus * 100:0.0}%伤害"); break;
            case MoveMade(var unit, var target, var name, _): await Strike(unitOf[unit], unitOf[target], name); break;
            case Struck(var unit, var mode, var weapon): await Strike(unitOf[unit], mode, weapon); break;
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

    /// <summary>The next thing that takes time waits at least so long.</summary>
    void Linger(double seconds) => seen = Math.Max(seen, Host.Current.Clock.Time + seconds);

    Wait AllSeen() => Wait.Until(() => Host.Current.Clock.Time >= seen);

    async Task Speak(EntityUnit unit, string line)
    {
        await Wait.RealSeconds(0.75);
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
        await Wait.Seconds(0.1);
        Linger(0.8);
    }

    void BeginRound(int round, float more)
    {
        roundText.Content = $"第{round}回合";
        piLao.Content = more > 0 ? $"全场额外+{more * 100:0.00}%伤害" : "";
        if (more > 0) piLao.PunchScale(0.2f, 0.25);
    }

    void BeginTurn(CombatUnitUI unit, bool again)
    {
        texts.OnRoundPass();
        (actor, movesMade, skill) = (unit, 0, null);
        unit.IsActing = plateOf[unit.Entity].IsActing = true;
        unit.SetAsLastSibling();
        if (again) texts.Show(unit, "唯快不破");
    }

    void ChangeHealth(EntityUnit unit, int hp, int limit, int recoverable)
    {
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

    async Task Approach(CombatUnitUI unit, CombatUnitUI target)
    {
        await AllSeen();
        if (!unit.Throws) await Dash(unit, InReach(unit, target, Movement.Sweep));
    }

    static async Task Dash(CombatUnitUI unit, SKPoint place)
    {
        unit.Do(Movement.Dash);
        await unit.MoveTo(place, 0.2, Ease.InOut);
    }

    static SKPoint InReach(CombatUnitUI unit, CombatUnitUI target, Movement blow) =>
        new(target.Home.X - unit.Ahead * (unit.ReachOf(blow) - 10), target.Home.Y + 4);

    /// Quick blows in turn, and a heavy one at the end.
    async Task Strike(CombatUnitUI unit, CombatUnitUI target, string name)
    {
        if (movesMade > 0) await unit.Done(Follow);
        var isLast = ++movesMade == unit.Entity.attackSquence.squences.Count;
        var blow = isLast ? Movement.Strike : (movesMade + fight!.Round) % 2 == 0 && !unit.Throws ? Movement.Kick : Movement.Sweep;
        unit.Do(blow, isLast ? 1 : 1.35);
        if (!unit.Throws) _ = unit.MoveTo(InReach(unit, target, blow), 0.14);
        texts.ShowImage(unit, name);
        await unit.Done(Landing);
    }

    async Task Strike(CombatUnitUI unit, DamageMode mode, string weapon)
    {
        if (skill != null) await Wait.Seconds(0.09);
        AduioMgr.Instance.PlayHit(weapon);
        unit.Do(Movement.Hurt);
        unit.Hold(0.07);
        actor?.Hold(0.07);
        ShowEffect(unit, skill == null ? FightEffect.Hit : EffectOf(skill, mode));
        _ = unit.Animate(0.4, share => unit.Offset = unit.Home - new SKPoint(unit.Ahead * 34 * share, 0), Ease.Swing(1));
        if (skill != null || movesMade == actor?.Entity.attackSquence.squences.Count) Shake(skill == null ? 7 : 12);
        Linger(0.25);
    }

    static FightEffect EffectOf(Skill skill, DamageMode mode) => mode == DamageMode.Wai ? FightEffect.Hit : skill.elementAtt switch
    {
        EleAtt.RanShao => FightEffect.Fire,
        EleAtt.HanBing => FightEffect.Frost,
        EleAtt.LeiDian => FightEffect.Thunder,
        EleAtt.DaDi => FightEffect.Earth,
        EleAtt.KongQi => FightEffect.Air,
        _ => FightEffect.PalmWave,
    };

    void ShowEffect(CombatUnitUI unit, FightEffect effect) =>
        GameObjectPool.Instance.Create(FxObject.Template, effects).Show(EffectsAgainst(unit)[effect], effectSize, unit.Home);

    void Shake(float by) => cameraShakeRect.Shake(by, 0.3);

    async Task ShowDamage(CombatUnitUI unit, Damage damage)
    {
        texts.Show(unit, damage);
        if (damage.critcal) Shake(10);
        Linger(0.5);
        if (skill == null) await Wait.Seconds(0.07);
    }

    async Task Evade(CombatUnitUI unit)
    {
        AduioMgr.Instance.PlayMoment("miss");
        unit.Do(Movement.Dodge);
        _ = unit.Animate(0.5, share => unit.Offset = unit.Home - new SKPoint(unit.Ahead * 60 * share, 0), Ease.Swing(1));
        texts.ShowArc(unit, "闪", Palette.Malachite, forward: false);
        Linger(0.3);
        if (skill != null) await Wait.Seconds(0.09);
    }

    void Defend(CombatUnitUI unit)
    {
        unit.Do(Movement.Guard);
        ShowEffect(unit, FightEffect.Block);
        texts.ShowArc(unit, "挡", Palette.Azurite, forward: true);
    }

    void Heal(CombatUnitUI unit, int amount)
    {
        ShowEffect(unit, FightEffect.Heal);
        texts.ShowGroup(unit, "回生", amount, ColorMgr.GetRarityColor(Rarity.LiuPin));
        Linger(0.4);
    }

    async Task RollStance(CombatUnitUI unit, bool success, int chance)
    {
        texts.ShowNote(unit, $"架势{(success ? "成功" : "失败")}{chance}%", success ? null : Palette.PaleInk);
        await unit.Done(Follow);
        await LetFall();
    }

    /// The land grows dark, the name is written, and then all targets are struck at once.
    async Task UseSkill(CombatUnitUI unit, Skill art)
    {
        await AllSeen();
        var banner = unit.Ahead > 0 ? left : right;
        AduioMgr.Instance.PlaySkill();
        _ = combatArea.Animate(0.25, share => combatArea.Darkness = share);
        await Dash(unit, new(960 - unit.Ahead * 170, 830));
        unit.Do(Movement.Strike, 0.5);
        await unit.Done(FigureFrames.Wound);
        unit.Hold(60);
        await banner.Show(art.skillName, isSpeedUp);
        await Wait.Seconds(0.35);
        banner.Hide();
        _ = combatArea.Animate(0.4, share => combatArea.Darkness = 1 - share);
        skill = art;
        unit.Release();
        await unit.Done(Landing);
    }

    async Task EndAction()
    {
        await LetFall();
        await AllSeen();
        if (actor == null) return;
        if (!actor.HasFallen && actor.Offset != actor.Home)
        {
            actor.Do(Movement.Dodge);
            await actor.MoveTo(actor.Home, 0.28, Ease.InOut);
        }
        actor.IsActing = plateOf[actor.Entity].IsActing = false;
        (actor, skill) = (null, null);
        await Wait.Seconds(Interval);
    }

    /// Who has died is struck until the attack is over, and only then falls.
    async Task LetFall()
    {
        if (falling.Count == 0) return;
        foreach (var unit in falling) unit.Do(Movement.Fall);
        falling.Clear();
        await Wait.Seconds(0.7);
    }

    /// The player turns away from the fight and is gone.
    async Task Leave()
    {
        var unit = unitOf[fight!.current];
        unit.Do(Movement.Dodge);
        await unit.MoveTo(unit.Offset - new SKPoint(900, 0), 0.6, Ease.In);
    }
}
