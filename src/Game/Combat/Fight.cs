namespace Canglan.Game.Combat;

/// <summary>
/// One fight, from the first stance to the injuries that people take home. It knows no screen: take <see cref="Acts"/> one by one
/// and show what each of them tells, or run through them at once.
/// </summary>
public sealed class Fight
{
    /// The player gives up when nobody has won by then.
    const int LastRound = 200;

    const float FatiguePerRound = 0.05f;

    readonly List<FightEvent> told = [];

    public Fight(List<Character> players, List<Character> enemies, CombatType combatType, string place)
    {
        (this.combatType, this.place) = (combatType, place);
        BattleLogManager.StartBattle(combatType, place);
        playerUnits = Enter(players, "player");
        enemyUnits = Enter(enemies, "enemy");
        baseAllUnits = [.. playerUnits, .. enemyUnits];
        current = playerUnits.First(unit => unit.current.IsPlayer);
        allUnits = [.. baseAllUnits.OrderByDescending(unit => unit.speed)];

        var player = current.current.Statu;
        if (player.hpLimit * 0.5f > player.currentHp) Earn("饱经风霜");
        if (playerUnits.Count < enemyUnits.Count) Earn("以少胜多");
    }

    public CombatType combatType { get; }

    /// <summary>The picture behind the fight follows from it.</summary>
    public string place { get; }

    /// <summary>Constables want to arrest the player, who can surrender.</summary>
    public bool IsMingBu { get; init; }

    /// <summary>The player's own fighter.</summary>
    public EntityUnit current { get; }

    /// <summary>Everybody who came.</summary>
    public IReadOnlyList<EntityUnit> baseAllUnits { get; }

    /// <summary>Who still stands, in the order in which they act.</summary>
    public List<EntityUnit> allUnits { get; }

    public List<EntityUnit> playerUnits { get; }
    public List<EntityUnit> enemyUnits { get; }

    /// <summary>What the deeds of this fight are worth.</summary>
    public LiLianData currentData { get; } = new();

    /// <summary>Rounds that are over.</summary>
    public int currentRountCount { get; private set; }

    /// <summary>Nobody has won yet, and the player hasn't fled.</summary>
    public bool isBattle { get; private set; } = true;

    public bool isPlayerWin { get; private set; }
    public bool isRunAwayOver { get; private set; }

    /// <summary>The round that is being fought, counted from 1.</summary>
    public int Round => currentRountCount + 1;

    /// <summary>How much harder everybody hits than in the first round.</summary>
    public float Fatigue => currentRountCount * FatiguePerRound;

    /// <summary>The opening, then one action after the other until the fight is decided.</summary>
    public IEnumerable<IReadOnlyList<FightEvent>> Acts()
    {
        if (!isBattle) yield break;     // the first words were enough
        Tell(new LinedUp([.. allUnits]));
        foreach (var unit in allUnits) Turn(unit.CalculateQingGong);
        yield return TakeTold();

        while (isBattle)
        {
            BattleLogManager.StartRound(Round);
            Tell(new RoundBegan(Round, Fatigue));
            foreach (var unit in allUnits) unit.CanActAgain = true;

            // By place: when somebody falls who has already acted, the next in line loses the turn.
            for (var i = 0; isBattle && i < allUnits.Count; i++)
            {
                var unit = allUnits[i];
                Turn(() => unit.OnAction(EnemiesOf(unit)));
                Check();
                yield return TakeTold();
            }
            if (!isBattle) break;
            BattleLogManager.EndRound(Round);
            if (++currentRountCount == LastRound) Decide(win: false);
        }
        yield return TakeTold();    // what running away has cost
    }

    /// <summary>Gives the fight up, which costs health unless it is only for practice. False if it is already decided.</summary>
    public bool RunAway(out int lostHp)
    {
        lostHp = 0;
        if (!isBattle) return false;
        if (combatType != CombatType.QieCuo && current.CurrentHp > 1)
        {
            lostHp = Math.Max(1, (int)MathF.Round(current.CurrentHp * 0.3f));
            current.CurrentHp -= lostHp;
        }
        BattleLogManager.RecordAction(Round, IsMingBu ? "玩家选择投降" : "玩家选择逃跑");
        isRunAwayOver = true;
        Decide(win: false);
        return true;
    }

    public void Tell(FightEvent happened) => told.Add(happened);

    /// <summary>Adds a deed to what the fight is worth.</summary>
    public void Earn(string deed) => currentData.Add(deed, CombatAttributeFactory.Instance.GetAsset(deed)!.baseLilian);

    public List<EntityUnit> EnemiesOf(EntityUnit unit) => unit.IsPlayerSide ? enemyUnits : playerUnits;

    /// <summary>Takes the fallen out of the fight, once.</summary>
    internal void OnDead(EntityUnit unit)
    {
        if (!allUnits.Remove(unit)) return;
        (unit.IsPlayerSide ? playerUnits : enemyUnits).Remove(unit);
        unit.Dead();
    }

    List<EntityUnit> Enter(List<Character> side, string tag) =>
        [.. side.Select((character, i) => new EntityUnit(character, tag) { id = $"{tag}_{i}", Fight = this })];

    /// Whatever goes wrong in a turn, the next one comes.
    static void Turn(Action turn) => Steps.Run("turn", turn);

    IReadOnlyList<FightEvent> TakeTold()
    {
        FightEvent[] act = [.. told];
        told.Clear();
        return act;
    }

    /// When both sides fall at once, the player has won.
    void Check()
    {
        if (enemyUnits.Count == 0) Decide(win: true);
        else if (playerUnits.Count == 0) Decide(win: false);
    }

    void Decide(bool win)
    {
        const int QuickRounds = 3;

        (isBattle, isPlayerWin) = (false, win);
        BattleLogManager.EndRound(Round);
        if (win && Round <= QuickRounds) Earn("速战速决");
        foreach (var unit in baseAllUnits) unit.ConverToCharacter();
        BattleLogManager.EndBattle(win, isRunAwayOver);
    }
}
