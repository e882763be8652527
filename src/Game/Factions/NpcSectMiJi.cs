namespace Canglan.Game.Factions;

/// <summary>The manuals made for a sect.</summary>
[MessagePackObject(true)]
public sealed class NpcSectMiJi
{
    public List<GongFaData> items = [];
}
