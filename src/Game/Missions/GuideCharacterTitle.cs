namespace Canglan.Game.Missions;

/// <summary>The story goes on when the player bears this title, from the next month on. It doesn't speak to a prisoner.</summary>
[MessagePackObject(true)]
public sealed class GuideCharacterTitle : GuideMission
{
    public string title = "";

    public override void RoundPass()
    {
        if (PlayerPrisonRoundService.IsPlayerInPrison) return;
        if (GameData.Player.WuXue() >= CharacterTypeMgr.Instance.GetWuXue(title)) MissionComplet();
    }
}
