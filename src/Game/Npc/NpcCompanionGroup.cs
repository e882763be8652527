namespace Canglan.Game.Npc;

/// <summary>People who travel together.</summary>
[MessagePackObject(true)]
public sealed class NpcCompanionGroup
{
    public string groupId = "", leaderId = "";

    /// In the order of joining, the leader among them.
    public List<string> memberIds = [];

    /// Where they gather before they set out.
    public Loc meetLoc;
    public NpcCompanionGroupState state;

    /// Months spent waiting for somebody, and how many they will wait.
    public int waitRounds, waitTimeout;

    /// Months on the road together, and the month in which they set out.
    public int roundInCompanion, formedRound;
}
