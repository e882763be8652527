namespace Canglan.Game.Combat;

/// <summary>A line of the log of a fight, with what stands in it. What doesn't apply is empty, a chance then -1.</summary>
public sealed record BattleLogEvent(int roundIndex, BattleLogEventType eventType, string content)
{
    public int amount { get; init; }
    public string sourceName { get; init; } = "";
    public string targetName { get; init; } = "";

    /// <summary>The art; 普攻 for the ordinary attack.</summary>
    public string skillName { get; init; } = "";

    /// <summary>内伤 or 外伤.</summary>
    public string damageMode { get; init; } = "";
    public bool isCritical { get; init; }

    /// <summary>In percent.</summary>
    public int triggerChance { get; init; } = -1;
    public int hitChance { get; init; } = -1;
    public int effectChance { get; init; } = -1;
    public string chanceNote { get; init; } = "";

    /// <summary>The move of an ordinary attack.</summary>
    public string attackMove { get; init; } = "";

    /// <summary>The stance succeeded.</summary>
    public bool isSuccess { get; init; }
}

public enum BattleLogEventType
{
    System,
    RoundStart,
    RoundEnd,
    Action,
    Skill,
    QingGong,
    Damage,
    Evade,
    Result,
}
