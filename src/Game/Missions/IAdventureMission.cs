namespace Canglan.Game.Missions;

/// <summary>A mission that is done when its own adventure is won. It can be tried as often as the player wants.</summary>
public interface IAdventureMission : IBoundInteractionMission
{
    string AdventureID { get; }

    /// <summary>The adventure, also while it has left the map after a defeat.</summary>
    ref AdventureData? Adventure { get; }

    string IBoundInteractionMission.PlaceTag => "adventure";

    string IBoundInteractionMission.BoundInteractionSncCode
    {
        get => Adventure?.sncCode ?? "";
        set => Adventure!.sncCode = value;
    }

    InteractionData? IBoundInteractionMission.RestorePlace(InteractionData? found) =>
        Adventure = found as AdventureData ?? Adventure ?? NewAdventure();

    AdventureData? NewAdventure()
    {
        if (AdventureAssetMgr.Instance.Get(AdventureID) is not { } asset) return null;
        var place = new AdventureData { advType = InteractionData.TYPE_ADVENTURE, moreDatas = ((MissionBase)this).moreDatas };
        place.Init(default, asset);
        place.roundLeft = ((MissionBase)this).exsitTime;
        return place;
    }
}
