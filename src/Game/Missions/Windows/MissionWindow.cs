namespace Canglan.Game.Missions;

/// <summary>What the player has taken on. No scene holds it yet, so nothing opens it.</summary>
public sealed class MissionWindow : WindowInstance<MissionWindow>;
