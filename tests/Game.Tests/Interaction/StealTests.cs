/*
 * Plays a theft from the conversation through the choice of loot and the turning wheel to what
 * follows: nothing, a warning, an argument or a fight. Begin, Choose and Steal build on each other
 * and carry the test up to the confirmation, the wheel and the stopped wheel. The constructor sets
 * up a victim who owns just one ring, a witness, and 10 days left in the month. Starting a theft
 * costs 3 of those days, whatever comes of it.
 */
using Canglan.Game.Combat;
using Canglan.Game.GameFlow;
using Canglan.Game.Interaction;
using Canglan.Game.Items;
using Canglan.Game.Law;
using Canglan.Game.Npc;
using Canglan.Stage.Controls;
using Canglan.Stage.Input;

namespace Canglan.Game.Tests.Interaction;

public class StealTests : MeetingScene
{
    readonly CharacterBehavior victim, witness;
    readonly EquiomentData ring;

    public StealTests()
    {
        (victim, witness, ring) = (Meet(), Meet(), EquipmentFactory.GenerateEquipment(2, 60));
        victim.character.Inventory.Clear();
        victim.character.AddItem(ring);
        Life.currentRoundLeft = 10;     // by night
        Player.Wait(0.5);
    }

    /// <summary>
    /// Where the wheel stands when it is stopped: in the best part of the arc, in the rest of the
    /// arc, or outside it. Green and Gold both win the item, but Gold is noticed.
    /// </summary>
    public enum Stop { Green, Gold, Beside }

    /// <summary>
    /// The relation before the deed decides whether the victim lets it pass. At -49 the thief is
    /// let off although the relation ends at -102, while Gold at -60 ends at only -83 and has to
    /// argue. The last two rows mark the border between -49 and -50.
    /// </summary>
    [Theory]
    [InlineData(Stop.Green, 0, "", 0, 0)]
    [InlineData(Stop.Green, -60, "", 0, 0)]
    [InlineData(Stop.Gold, 0, "(....算了)", 23, 1)]
    [InlineData(Stop.Gold, -60, "狡辩求生", 23, 1)]
    [InlineData(Stop.Beside, -49, "今天心情好放你一马,下次绝不轻饶", 53, 1)]
    [InlineData(Stop.Beside, -50, "狡辩求生", 53, 1)]
    public void TheWheelSaysHowItEnds(Stop stop, float relation, string answer, float grudge, float wanted)
    {
        victim.character.relationWithPlayer = relation;
        Steal(stop);
        var isStolen = stop != Stop.Beside;
        Assert.Equal(isStolen, Hero.equiomentData.Contains(ring));
        Assert.Equal(!isStolen, victim.character.equiomentData.Contains(ring));
        Assert.Equal(relation - grudge, victim.character.relationWithPlayer);
        // A theft that is noticed costs 3 with the witness as well, whose relation starts at 0.
        Assert.Equal(grudge > 0 ? -3 : 0, witness.character.relationWithPlayer);
        Assert.Equal(wanted, Life.characterEvent.BadFrame);
        // Of the 10 days 7 are left, and the extra key presses in Steal must not spend more.
        Assert.Equal((7, 2), (Life.currentRoundLeft, Life.characterEvent.stealCount));
        if (isStolen)
        {
            Player.Wait(3);
            Picture("steal-loot");
            Assert.Equal((true, $"偷窃自{victim.GetName()}"), (ring.isStolen, ring.gainWay));
            Player.Click("关闭");
        }
        Player.Wait(2);
        Picture($"steal-{stop}-{relation}");

        Assert.False(StealWindow.I.IsActive);
        if (answer != "") Assert.Contains(answer, Player.Look());
        // The question how to argue is still open here and its flow still waits, so the checks for
        // a finished deed below don't apply.
        if (answer == "狡辩求生") return;
        Player.Press(Key.Space);
        Player.Wait(0.5);
        Assert.False(Session.I.IsActing);
        Assert.True(ConverstionWindow.I.IsActive);
    }

    /// <summary>Whether words help is up to chance, but one of both ends follows.</summary>
    [Theory]
    [InlineData("聪颖辩解")]
    [InlineData("魅力辩解")]
    [InlineData("悟性辩解")]
    [InlineData("放弃辩解")]
    public void WhoeverIsCaughtArguesOrFights(string manner)
    {
        victim.character.relationWithPlayer = -60;
        Steal(Stop.Beside);
        Player.Wait(2);
        Player.Press(Key.Escape);       // there is no way round the question
        Player.Wait(0.5);
        // The label goes on after the name of the manner, so the full text is looked up by its
        // beginning before it is clicked.
        Player.Click(Host.Root.Subtree().OfType<OptionButton>().Single(option => option.IsActive && option.Label.StartsWith(manner)).Label);
        Player.Wait(0.5);
        var lines = 0;
        for (; TalkMgr.I.IsActive; lines++)
        {
            Player.Press(Key.Space);
            Player.Wait(0.5);
        }

        Assert.False(ConverstionWindow.I.IsActive);
        // Giving up leads to the fight without a word. An argument that fails takes 3 lines and
        // then the fight; one that helps takes 2 and ends the matter. The number of lines
        // therefore tells which end it was, and the next two checks rely on that.
        Assert.Equal(manner == "放弃辩解" ? 0 : BeforeCombatWindow.I.IsActive ? 3 : 2, lines);
        Assert.Equal(lines != 2, BeforeCombatWindow.I.IsActive);
        Assert.Equal(lines != 2, Session.I.IsActing);
    }

    [Theory]
    [InlineData(true, "战斗胜利后对方逃离")]
    [InlineData(false, "落荒而逃")]
    public void AfterTheFightNobodyStays(bool isWon, string news)
    {
        CombatSystem.Instance.Screen = null;
        victim.character.relationWithPlayer = -60;
        Steal(Stop.Beside);
        Player.Wait(2);
        Player.Click("放弃辩解");
        Fight(isWon);
        ReadAll();

        Assert.NotEqual(Village, victim.currentPos);
        // The latest entry of the world's history must tell the outcome, so nothing else may be
        // written after it.
        Assert.EndsWith(news, Life.worldHistoryDatas[^1].content);
        Assert.False(StealWindow.I.IsActive || ConverstionWindow.I.IsActive);
    }

    /// <summary>
    /// Escape works as long as the wheel turns. The 3 days are already paid, but the victim
    /// remembers nothing since no attempt was made.
    /// </summary>
    [Fact]
    public void BeforeTheWheelIsStoppedAThiefCanGiveUpButTheDaysAreGone()
    {
        Choose();
        Player.Press(Key.Escape);
        Player.Wait(1);
        Assert.Equal((false, false), (StealWindow.I.IsActive, Session.I.IsActing));
        Assert.Equal(7, Life.currentRoundLeft);
        Assert.Empty(victim.character.npcMemories);
    }

    [Fact]
    public void ThieveryNeedsTime()
    {
        // Less than the 3 days a theft takes, so the game offers to pass the month instead.
        // Accepting moves round 30 to 31 and drops the theft along with the conversation.
        Life.currentRoundLeft = 2.5f;
        Begin();
        Player.Wait(1);
        Player.Click("过月");
        Player.Wait(8);
        Assert.Equal(31, Life.roundCount);
        Assert.False(ConverstionWindow.I.IsActive);
        Assert.False(Session.I.IsActing);
    }

    void Begin()
    {
        ConverstionWindow.I.Show(victim);
        Player.Wait(0.5);
        Player.Click("偷窃");
        Player.Wait(0.5);
        Player.Click("确定");
        Player.Wait(0.5);
    }

    /// <summary>
    /// The word 偷窃 is clicked twice in all: Begin clicks it in the conversation, and here it
    /// confirms the chosen ring. Afterwards the wheel is turning.
    /// </summary>
    void Choose()
    {
        Begin();
        Player.Click(ring.nAme);
        Player.Wait(0.5);
        Picture("steal-choice");
        Player.Click("偷窃");
        Player.Wait(0.5);
        Picture("steal");
    }

    /// <summary>
    /// Stops the wheel in the wanted zone by watching it frame by frame. The second Space and the
    /// Escape come after the stop and must change nothing, neither a second attempt nor a way out.
    /// </summary>
    void Steal(Stop stop)
    {
        Choose();
        var wheel = StealWindow.I.Find<LockWheel>()!;
        for (var frames = 0; Under() != stop; frames++)
        {
            // Ends the test with a failure if the zone doesn't come round within 200 frames, where
            // the loop would otherwise run on.
            Assert.InRange(frames, 0, 200);
            Host.Frame();
        }
        Player.Press(Key.Space);
        Player.Press(Key.Space);
        Player.Press(Key.Escape);

        // Both zones begin at ArcStart, so the shorter best part has to be asked first; Gold is
        // what remains of the arc beyond it.
        Stop Under() => StealWindow.IsAngleInRange(90, wheel.ArcStart, wheel.BestLength) ? Stop.Green
            : StealWindow.IsAngleInRange(90, wheel.ArcStart, wheel.ArcLength) ? Stop.Gold : Stop.Beside;
    }
}
