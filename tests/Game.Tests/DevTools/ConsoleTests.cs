/*
 * Drives the developer tools the way a player would, by keys and clicks. The main test opens the
 * console, clicks through its pages, and compares the titles clicked with those declared on
 * TestMgr, while the collected log and a copy of the game data show whether a command did damage.
 * Two smaller classes check that the console stays away without the workshop, and that the size
 * calculator copes with an object that refers to itself.
 */
using System.Reflection;
using Canglan.Game.DevTools;
using Canglan.Game.Foundation;
using Canglan.Game.GameFlow;
using Canglan.Stage;
using Canglan.Stage.Controls;
using Canglan.Stage.Input;

namespace Canglan.Game.Tests.DevTools;

/// The test console in a new life.
public sealed class ConsoleTests() : WindowTest(workshop: true)
{
    [Fact]
    public void AllCommandsCanBeClickedAndNoRuleIsBroken()
    {
        BeginAtTheTitle();
        var lines = new List<LogLine>();
        Player.Press(Key.F12);
        Player.Wait(0.5);
        Player.Click("所选世家");
        Player.Click(TestMgr.I.GetFamilyOptions()[^1].Label);
        Player.Click("所选成员");
        Picture("console-menu");
        Player.Press(Key.Escape);
        // The last family option has index 4, no member was picked, hence -1, and Escape must have
        // left the console itself open.
        Assert.Equal((4, -1, true), (TestMgr.I.selectedFamilyIndex, TestMgr.I.selectedMemberIndex, TestConsole.I.OpenSelf));
        Host.Log.Written += lines.Add;

        var pages = Host.Root.Find<TestConsole>()!.Subtree().OfType<TabBar>().Single().Tabs.Select(tab => tab.Label).ToArray();
        var clicked = new HashSet<string>();
        foreach (var page in pages)
        {
            Player.Click(page);
            lines.Clear();
            // The titles are copied to an array before the first click, because a click can change
            // the tree that is being walked.
            foreach (var title in Host.Root.Subtree().OfType<TestCommand>().Select(row => row.Subtree().OfType<PushButton>().Single().Text).ToArray())
            {
                Player.Click(title);
                clicked.Add(title);
                Player.Wait(0.5);
                // A command may open windows of its own. They are closed until the console is on
                // top again, or the next title could not be clicked.
                for (; WindowUI.currentOpenWindow[^1] is not TestConsole; Player.Wait(0.5)) Player.Press(Key.Escape);
            }
            // The log was cleared when the page was opened, so only the lines of this page are
            // judged.
            if (page == "验证") Assert.DoesNotContain(lines, line => line.Kind != LogKind.Message);
            Picture($"console-{page}");
        }
        var commands = typeof(TestMgr).GetMethods().Select(method => method.GetCustomAttribute<AdmBtn>()?.Title).OfType<string>();
        // Fails for a command that no page offers, and also for a title used by two methods, since
        // the clicked titles are a set.
        Assert.Equal(commands.Order(), clicked.Order());

        var loaded = Host.Records.Copy(GameData.I);
        // The copy is bound to the shared records first; after that nothing may differ from the
        // running game, whatever the commands did to it.
        loaded.BindSharedRecords();
        Assert.Equal([], Sample.Differences(GameData.I, loaded));
    }
}

public sealed class WithoutWorkshopTests : WindowTest
{
    [Fact]
    public void NobodyElseMeetsTheConsole()
    {
        Host.Scenes.Load(Game.GameFlow.Game.Title);
        Player.Press(Key.F12);

        Assert.Null(Host.Root.Find<WorkshopKey>());
        Assert.DoesNotContain(new GameScene().Subtree(), node => node is TestConsole);
    }
}

public sealed class DeveloperToolTests : GameTest
{
    [Fact]
    public void AnObjectIsMeasuredOnceEvenIfItHoldsItself()
    {
        var node = new Knot { Number = 1, Word = "abc", Numbers = new int[10] };
        node.Self = node;

        var sizes = ObjectFieldSizeCalculator.CalculateFieldSizes(node);

        // The sizes come in the order of the fields. They fit 4 for the int, 8 + 3 * 2 for the
        // word, 8 + 10 * 4 for the array, and a bare 8 both for the reference to itself and for
        // null.
        Assert.Equal([4L, 14L, 48L, 8L, 8L], sizes.Values);
    }

    sealed class Knot
    {
        public int Number;
        public string Word = "";
        public int[] Numbers = [];
        public Knot? Self;
        public string? Nothing = null;
    }
}
