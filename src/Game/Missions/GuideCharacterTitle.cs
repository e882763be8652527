namespace Canglan.Game.Missions;

/// <summary>The story goes on when the player bears this title.</summary>
[MessagePackObject(true)]
public sealed class GuideCharacterTitle : GuideMission
{
    public string title = "";
}
