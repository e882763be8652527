namespace Canglan.Game.GameFlow;

/// <summary>The way into whatever waits on the player's cell.</summary>
public sealed class PlaceDeed : Mist
{
    readonly Deed adventureBtn = new("遭遇", "icons/sign-fight", Key.D4, LookAtPlace) { Tooltip = "先打听清楚，再决定进不进" };

    public PlaceDeed()
    {
        Padding = new(60, 50, 60, 40);
        Add(adventureBtn);
        SetActive(false);
    }

    /// <summary>A walk only passes by.</summary>
    public void Refresh()
    {
        var wasThere = ActiveSelf;
        var place = PlayerControl.Instance.isMoving ? null : PlaceHere();
        SetActive(place != null);
        if (place == null) return;
        (adventureBtn.Sign, adventureBtn.Note) = (place.GetSprite(), place.GetName());
        if (!wasThere) adventureBtn.PunchScale();
    }

    static void LookAtPlace() => InteractionViewUI.I.Show(PlaceHere());

    /// <summary>What stands there, or an adventure that a mission still wants after the player has lost or fled.</summary>
    static InteractionData? PlaceHere()
    {
        var here = PlayerManager.Instance.currentPos;
        var missions = GameData.I.currentMissions.Where(mission => mission.targetLoc == here);
        return GameData.World.TryGetInteractionAt(here) ?? missions.OfType<IAdventureMission>().FirstOrDefault()?.Adventure;
    }
}
