namespace Canglan.Game.Combat;

/// <summary>
/// Somebody's part in one fight: the numbers that it changes, and what a fighter does and suffers. The person behind it learns
/// of it only at the end, in <see cref="ConverToCharacter"/>.
/// </summary>
public sealed partial class EntityUnit
{
    public int hpLimit;

    /// The highest life that healing still reaches. Only the player's falls, with every hit.
    public int maxRecoverHp;

    /// Attack within and without, and the part of it that the elements don't count in.
    public int neiDamage, waiDamage, baseneiDamage, basewaiDamage;
    public int neiDef, waiDef, speed;

    /// What stances make of the damage of arts, in all and by style.
    public float neiAtt, waiAtt, quanfa, daofa, jiuliu, qimen;
    public CombatAtt combatAtt = new([]);

    /// What share of the damage doesn't count.
    public float finalNeiHurtFix, finalWaiHurtFix;

    /// At most one of each id.
    public readonly List<Buff> buffs = [];

    int currenthp;

    public EntityUnit(Character character, string tag)
    {
        var statu = character.Statu;
        (current, this.tag) = (character, tag);
        currenthp = Math.Max(1, statu.currentHp);
        hpLimit = statu.hpLimit;
        maxRecoverHp = Math.Min(hpLimit, currenthp);
        (neiDamage, waiDamage, baseneiDamage, basewaiDamage) = (statu.neiAtt, statu.waiAtt, statu.neiAttBase, statu.waiAttBase);
        (neiDef, waiDef, speed) = (statu.neiDef, statu.waiDef, statu.speed);
        (finalNeiHurtFix, finalWaiHurtFix) = (statu.addtional.finalNeiHurtFix, statu.addtional.finalWaiHurtFix);

        allEquips = [.. character.allWearEquips.OfType<EquiomentData>()];
        attackSquence = AttackSquenceMgr.Instance.Get(character.WeaponInHand);
        skillses = [.. character.AllEquipWoGong.Select(art => SkillFactory.GenerateSkill(character, art))];
        character.OnGianJiYiExp(JiYiData.NEIXIU, 0.1f);
    }

    /// <summary>Unique within the fight, such as player_0.</summary>
    public required string id { get; init; }

    /// <summary>"player" or "enemy".</summary>
    public string tag { get; }

    public required Fight Fight { get; init; }

    /// <summary>Who is fighting.</summary>
    public Character current { get; }

    public string Name => current.cNamhe;
    public bool IsPlayerSide => tag == "player";
    public bool IsDead => currenthp < 1;

    /// <summary>The moves of the ordinary attack, by the weapon in hand.</summary>
    public AttackSquenceAsset attackSquence { get; }

    public IReadOnlyList<Skill> skillses { get; }
    public IReadOnlyList<EquiomentData> allEquips { get; }

    /// <summary>Whoever falls below 1 leaves the fight.</summary>
    public int CurrentHp
    {
        get => currenthp;
        set
        {
            currenthp = Math.Max(0, value);
            Tell(new HealthChanged(this, currenthp, hpLimit, maxRecoverHp));
            if (IsDead) Fight.OnDead(this);
        }
    }

    /// <summary>Takes the place of a buff of the same id.</summary>
    public void AddBuff(Buff buff)
    {
        var old = buffs.FindIndex(other => other.buffID == buff.buffID);
        if (old < 0) buffs.Add(buff);
        else buffs[old] = buff;
        Tell(new BuffGained(this, buff.buffID));
    }

    public void RemoveBuff(Buff buff)
    {
        if (buffs.RemoveAll(other => other.buffID == buff.buffID) > 0) Tell(new BuffLost(this, buff.buffID));
    }

    public override string ToString() => $"{Name} ({id})";

    void Tell(FightEvent happened) => Fight.Tell(happened);
}
