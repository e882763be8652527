namespace Canglan.Game.DevTools;

/// <summary>
/// F12 opens what the running scene has for whoever builds the game. It lies above every window, so it works in all of them.
/// </summary>
public sealed class WorkshopKey : Panel
{
    protected override bool OnKey(KeyEvent key)
    {
        if (key.Key != Key.F12) return false;
        if (Host.Current.Scenes.Active == GameFlow.Game.Title) Host.Current.Scenes.Load(GameFlow.Game.MapEditor);
        else if (!TestConsole.IsReady || GameFlow.GameData.I is not { roundCount: > 0 }) return false;     // there is no life yet
        else if (TestConsole.I.OpenSelf) TestConsole.I.Close();
        else TestConsole.I.Open();
        return true;
    }
}
