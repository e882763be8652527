namespace Canglan.Game.Missions;

/// <summary>A mission that ends with a report to whoever asked for it.</summary>
public interface IReportableMission
{
    bool IsReadyToReport();
}
