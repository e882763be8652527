namespace Canglan.Game.Missions;

/// <summary>Leads new players through their first deeds. There are no lessons yet.</summary>
public static class GuideSystem
{
    public static void OnStart() { }

    public static void OnLoadDataDone() { }
}
