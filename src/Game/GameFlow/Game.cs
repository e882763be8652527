using Canglan.Game.DevTools;
using Canglan.Game.Online;

namespace Canglan.Game.GameFlow;

/// <summary>The game's way onto the stage: its scenes, and the title as the first of them.</summary>
public static class Game
{
    public const string Title = "MenuScene", Loading = "Loading", Play = "GameScene", MapEditor = "MapEditor";

    public static void Boot(Host host)
    {
        Diagnostics.Start();
        host.Scenes.Register(Title, () => Scene(new StartMenu()));
        host.Scenes.Register(Loading, () => Scene(new CoverScene()));
        host.Scenes.Register(Play, () => Scene(new GameScene()));
        if (host.Options.Workshop) host.Scenes.Register(MapEditor, () => Scene(new MapCreater()));
        host.Farewell = () => NetWorkPlyaerMgr.I.FinishUpload();
        host.Scenes.Load(Title);
        host.Root.Add(new LocalNotificationService());
        if (host.Options.Workshop) host.Root.Add(new WorkshopKey());
        if (host.Preferences.HaveBegunAnew) NetWorkPlyaerMgr.I.TellBegunAnew("设置");
        host.Preferences.Refused += fault =>
            NetWorkPlyaerMgr.I.ShowWarning($"设置没有存上。\r\n{FaultWords.ForWriting(host.Options.DataFolder, fault)}");
        host.Root.Start(DataFolder.Tidy);
    }

    /// <summary>Initialises all windows of a scene before the first of them is shown.</summary>
    static Node Scene(Node scene)
    {
        foreach (var window in scene.Subtree().OfType<WindowUI>().ToArray()) window.WindowInit();
        return scene;
    }
}
