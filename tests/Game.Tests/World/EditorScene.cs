/*
 * Loads the title with the workshop on, clicks two buttons away and presses F12, so that a derived
 * test starts with the editor open. The waits let one window give way before the next input
 * arrives.
 */
using Canglan.Game.World;
using Canglan.Stage.Input;

namespace Canglan.Game.Tests.World;

/// <summary>The editor of the land, opened on the title.</summary>
public abstract class EditorScene : WindowTest
{
    protected EditorScene(OwnContent? content = null) : base(workshop: true, content)
    {
        Host.Scenes.Load(Game.GameFlow.Game.Title);
        Player.Wait(0.2);
        Player.Click("知道了");
        Player.Wait(0.5);
        Player.Click("都留着");
        Player.Wait(0.5);
        Player.Press(Key.F12);
        Player.Wait(0.2);
    }

    protected static MapCreater Editor => MapCreater.Instance;

    /// <summary>Decorations and lights.</summary>
    protected IEnumerable<MapPicture> Placed => Host.Root.Subtree().OfType<MapPicture>();
}
