namespace Canglan.Game.Combat;

/// <summary>
/// One thing that happens in a fight. A screen plays them one after the other; the fight itself has already gone on by then, so
/// only what stands in the event is true at its moment.
/// </summary>
public abstract record FightEvent;

/// <summary>The first words of the opponents' leader.</summary>
public sealed record Spoke(EntityUnit Unit, string Line) : FightEvent;

/// <summary>All fighters, the fastest first: they will act in this order.</summary>
public sealed record LinedUp(IReadOnlyList<EntityUnit> Units) : FightEvent;

/// <summary>A stance succeeded at the beginning.</summary>
public sealed record TookStance(EntityUnit Unit, QingGongData Art) : FightEvent;

/// <param name="Round">Counted from 1.</param>
/// <param name="Fatigue">How much harder all blows have become: 0.05 is 5 %.</param>
public sealed record RoundBegan(int Round, float Fatigue) : FightEvent;

/// <param name="Again">The fighter was quick enough to act twice.</param>
public sealed record TurnBegan(EntityUnit Unit, bool Again) : FightEvent;

/// <summary>Life has changed. Healing reaches no further than to what is recoverable.</summary>
public sealed record HealthChanged(EntityUnit Unit, int Hp, int Limit, int Recoverable) : FightEvent;

/// <summary>The buff is new, or as fresh as new.</summary>
public sealed record BuffGained(EntityUnit Unit, string BuffID) : FightEvent;

public sealed record BuffLost(EntityUnit Unit, string BuffID) : FightEvent;

/// <summary>A buff does its work at the beginning of a turn. With 眩晕 nothing else comes of that turn.</summary>
public sealed record BuffActed(EntityUnit Unit, string BuffID, DamageMode Mode, int Amount) : FightEvent;

/// <summary>An old injury hurts.</summary>
public sealed record InjuryHurt(EntityUnit Unit, BodyPart Part, int Amount) : FightEvent;

/// <summary>The ordinary attack begins; its moves follow.</summary>
public sealed record AttackBegan(EntityUnit Unit, EntityUnit Target) : FightEvent;

/// <summary>The fighter knows another trick of the opponent's; every blow on them hurts that much more from now on.</summary>
public sealed record SawThrough(EntityUnit Unit, EntityUnit Target, float Bonus) : FightEvent;

/// <summary>One move of an attack, such as 截江. What comes of it follows.</summary>
public sealed record MoveMade(EntityUnit Unit, EntityUnit Target, string Name, DamageMode Mode) : FightEvent;

/// <summary>Somebody is hit: the moment to flinch, and to hear the weapon ("无" is silent).</summary>
public sealed record Struck(EntityUnit Unit, DamageMode Mode, string WeaponType) : FightEvent;

/// <summary>The number of a hit. Those of an attack come together, after its last move.</summary>
public sealed record DamageShown(EntityUnit Unit, Damage Damage) : FightEvent;

/// <summary>闪</summary>
public sealed record Evaded(EntityUnit Unit, EntityUnit From) : FightEvent;

/// <summary>挡: hardly anything came through.</summary>
public sealed record Defended(EntityUnit Unit, EntityUnit From) : FightEvent;

/// <summary>A wound or a poison makes a hit worse: 伤口 outside, 攻心 inside. Amounts of one action add up.</summary>
public sealed record Festered(EntityUnit Unit, DamageMode Mode, int Amount) : FightEvent;

/// <summary>回生. Amounts of one action add up.</summary>
public sealed record Healed(EntityUnit Unit, int Amount) : FightEvent;

/// <summary>An effect of a worn piece has acted, such as 余雷 of a 武器.</summary>
public sealed record EquipmentActed(EntityUnit Unit, string EffectName, string EquipType) : FightEvent;

/// <summary>架势: whether an art follows the attack.</summary>
/// <param name="Chance">What is told with it, in percent.</param>
public sealed record StanceRolled(EntityUnit Unit, bool Success, int Chance) : FightEvent;

/// <summary>An art is used: its name first, then what it does.</summary>
public sealed record SkillUsed(EntityUnit Unit, Skill Skill) : FightEvent;

/// <summary>An art's further effect on somebody: 追击 or 回生.</summary>
public sealed record EffectActed(EntityUnit Unit, string EffectID) : FightEvent;

/// <summary>A line for the stacked messages; the same one again only counts up.</summary>
public sealed record MessageAdded(string Text) : FightEvent;

public sealed record Died(EntityUnit Unit) : FightEvent;
