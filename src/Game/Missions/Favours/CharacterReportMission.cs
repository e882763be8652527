namespace Canglan.Game.Missions;

/// <summary>An errand that ends when the giver hears how it went.</summary>
[MessagePackObject(true)]
public abstract class CharacterReportMission : CharacterMission, IReportableMission
{
    protected abstract string TooEarly { get; }

    /// <summary>Where the player has to go before the report.</summary>
    protected abstract Loc GoalLoc { get; }

    public override Loc GetLoc() => IsReadyToReport() ? WhereIs(targetCharacterSnc) ?? baseLoc : GoalLoc;

    public void ReportToGiver()
    {
        if (!IsReadyToReport()) MessageUI.Tell(TooEarly);
        else if (GameData.I.currentMissions.Contains(this)) MissionComplet();
    }
}
