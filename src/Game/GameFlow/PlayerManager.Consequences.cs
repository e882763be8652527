namespace Canglan.Game.GameFlow;

/// What a month's end brings the player, and the missions that are fulfilled by what they carry.
partial class PlayerManager
{
    /// <summary>The craft skill that the world expects of the player.</summary>
    public int jiYi_Recomoned => throw new NotImplementedException();

    /// <summary>Whoever carries too much loses some of it.</summary>
    public void CalculateDrop() => throw new NotImplementedException();

    /// <summary>At most one thing happens in the world, and rarely that.</summary>
    public void RandomEvents() => throw new NotImplementedException();

    /// <summary>Unlocks what the player's craft skills deserve.</summary>
    public void ChengJiuCheck() => throw new NotImplementedException();

    /// <summary>Hands in the goods of one mission that asks for them, the newest first.</summary>
    public void CheckRequireMission() => throw new NotImplementedException();

    /// <summary>Completes the missions whose goods or valuables were bound for this town.</summary>
    public void CheckCarrireMisison(string cityID) => throw new NotImplementedException();

    public void OnAdventureFinish() => throw new NotImplementedException();
}
