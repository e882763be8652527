/*
 * Walks through the making of a character with keys and clicks at fixed times: first words, five
 * questions, drawn cards, overview and the first step into the world. Begin loads the play scene
 * without a save, Answer gets past the questions, and Settle goes from the cards into the world.
 * These helpers have to run in that order, since each relies on the window the one before has led
 * to. Many checks read the shared preview behind Hero, which the windows fill as the player goes
 * on.
 */
using Canglan.Game.Foundation;
using Canglan.Game.GameFlow;
using Canglan.Game.World;
using Canglan.Play;
using Canglan.Stage;
using Canglan.Stage.Input;

namespace Canglan.Lives.Tests;

/// <summary>The first minutes of a life, as a player goes through them.</summary>
public class NewLifeTests : WindowTest
{
    /// <summary>
    /// Read anew at each use, so it still points to the current preview after the scene has been
    /// loaded again.
    /// </summary>
    static AttributePreview Hero => StartingAttView.ap;

    [Fact]
    public void TheScriptPlaysFromTheTitleToTheFirstStep()
    {
        BeginAtTheTitle();

        Assert.Equal(new Loc(5, 5), GameData.I.currentPos);
        Assert.Equal((1, 29), (GameData.I.roundCount, PlayerManager.Instance.RoundLefe));
        Assert.Equal(Hero.name, GameData.I.folderName);
        Assert.True(GameData.I.HasKnown(new(4, 10)));
        Picture("MainUI-first-step");
    }

    [Fact]
    public void QuestionsCantBeAnsweredBeforeTheyHaveBeenAsked()
    {
        Begin();
        Player.Wait(2);
        Picture("MCQMgrWindow-first-words");
        Player.Wait(4.5);
        Player.Press(Key.D1);
        // The key came before the first question was open, so no answer may have been counted.
        Assert.Equal(default, Hero.answers);
        for (var question = 1; question <= 5; question++)
        {
            Player.Wait(3.6);
            Picture($"MCQMgrWindow-{question}");
            // The second press comes in the same moment, before the next question is open, and
            // must not answer it in advance.
            Player.Press(Key.D3);
            Player.Press(Key.D3);   // a second press counts for nothing
        }
        // Adds up what all five answers gave; a doubled or lost answer would change the sum.
        Assert.Equal(58, Hero.answers.Listed().Sum(entry => entry.Amount));
        Player.Wait(0.3);
        Assert.Contains("属性变化：金+2、气力+3、魅力+3", Player.Look());
    }

    [Fact]
    public void CardsCanBeDrawnAgainButNotWhileTheyAreDealt()
    {
        Begin();
        Answer();
        Player.Wait(0.5);
        Assert.Contains("(定下此生)", Player.Look());
        Player.Wait(1.5);
        Picture("ExperienceWindow");
        var (first, total) = (Hero.exp, Hero.Total);

        Host.Root.Find<ExperienceUi>()!.change.Click();
        Player.Wait(0.5);
        // A single change drops the first of four cards, moves the others up by one and puts a new
        // one last: A B C D becomes B C D E.
        Assert.Equal(first[1..], Hero.exp[..3]);
        Assert.NotEqual(first[0], Hero.exp[3]);
        // Draws all four again, so the cards and their total must both differ.
        Player.Click("四段重抽");
        Player.Wait(1);
        Assert.NotEqual(first, Hero.exp);
        Assert.NotEqual(total, Hero.Total);
    }

    [Fact]
    public void TheOverviewStartsAnewWheneverItIsOpened()
    {
        Begin();
        Answer();
        Player.Wait(3);
        Player.Click("定下此生");
        Player.Wait(1);
        Player.Press(Key.Left);
        // The back-reference asks for the same number on both sides of the slash, such as 24/24:
        // the last face of all.
        Assert.Matches(@"\b(\d\d+)/\1\b", Player.Look());     // before the first face comes the last
        var name = Hero.name;
        Player.Press(Key.Escape);
        Player.Wait(1);
        Player.Click("女");
        Player.Click("定下此生");
        Player.Wait(1);
        Picture("LastOverViewWindow");
        Assert.Equal("女_01", Hero.iconId);
        Player.Click(Hero.exp[0].nAme);
        Player.Wait(0.3);
        Assert.Contains(Hero.exp[0].des, Player.Look());
        Player.Click("确认");
        Player.Wait(0.3);
        // Reopening has given another name, although the player had seen one before going back.
        Assert.NotEqual(name, Hero.name);

        Player.Click(Hero.name);
        // Selects the whole name so that Delete empties it; without a name the way into the world
        // is shown in round brackets, and with one in square brackets.
        Host.Input.PressKey(new(Key.A, Control: true));
        Player.Press(Key.Delete);
        Assert.Contains("(踏入江湖)", Player.Look());
        Player.Type("<b>阿</b>");
        // Markup typed by the player must stay plain text in the name.
        Assert.Equal("<b>阿</b>", Hero.name);
        Player.Press(Key.Enter);   // ends the typing, and only the next one starts
        Assert.Contains("[踏入江湖]", Player.Look());
    }

    [Fact]
    public void ASuccessorBeginsTwentyYearsLaterInTheSameWorld()
    {
        Begin();
        Answer();
        Settle();
        HearTheFirstWords();
        var (world, predecessor) = (GameData.World, GameData.Player);
        var people = world.allCharacters.Count;
        Assert.InRange(people, 600, 700);   // two presses have made one world
        GameData.I.roundCount = 100;
        GameData.I.knownCity.Add("city_yangxi");

        // Not awaited, because the flow goes on only while Answer and Settle play its windows.
        _ = Session.I.Flows.Start(() =>
            StartingWindow.Instance.Succeed(new(predecessor.jiYiDic, predecessor.allLearndBooks)));
        Answer();
        Settle();
        // Twenty years are 240 months, so round 100 becomes round 340, with a full month ahead.
        Assert.Equal((340, 30), (GameData.I.roundCount, PlayerManager.Instance.RoundLefe));
        Assert.Empty(GameData.I.knownCity);
        // The world is the same object with as many people as before, but the player is a new one.
        Assert.Equal((world, people), (GameData.World, world.allCharacters.Count));
        Assert.NotSame(predecessor, GameData.Player);
        Assert.Empty(WindowUI.currentOpenWindow);
    }

    void Begin()
    {
        // Static, so it must be cleared before the scene loads and asks whether to go on from a
        // file.
        DataManager.hasFile = false;
        Host.Scenes.Load(Game.GameFlow.Game.Play);
        Host.Frame();
    }

    void HearTheFirstWords()
    {
        Player.Wait(3);
        foreach (var key in new[] { Key.Space, Key.Enter, Key.Enter })
        {
            Player.Press(key);
            Player.Wait(0.5);
        }
    }

    /// <summary>From the experiences into the world.</summary>
    void Settle()
    {
        Player.Wait(2);
        Player.Press(Key.Enter);
        Player.Press(Key.Enter);   // doesn't leap over the name and the face
        Player.Wait(1);
        Player.Press(Key.Enter);
        Player.Press(Key.Enter);
        Player.Wait(7);
    }

    void Answer()
    {
        // The first words take their time; keys pressed during them would count for nothing.
        Player.Wait(6);
        for (var question = 1; question <= 5; question++)
        {
            Player.Wait(3.6);
            Player.Press(Key.D1);
        }
    }
}
