namespace Canglan.Game.Missions;

/// <summary>Whatever the player can follow over the map: a mission or a person.</summary>
public interface ITrack
{
    Loc GetLoc();
    string GetName();

    /// <summary>Whether the way there can be shown.</summary>
    bool HasDistance();

    /// <summary>The player follows it from now on.</summary>
    void OnTrack() { }

    /// <summary>The player follows something else now.</summary>
    void OnDisTrack();
    string GetSncCode();
}
