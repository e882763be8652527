/*
 * Does a thousand random deeds to people in the village and checks after each that belongings and
 * money have neither doubled nor vanished. The main loop sets up company, moves and feelings,
 * takes stock, lets Do act out one conversation choice with random presses, and takes stock again.
 * Every 20th deed may be followed by a whole month. Choices come from Host.Random, and the state
 * lives in the game's shared instances, so each deed starts from what the last one left.
 */
using Canglan.Game.Characters;
using Canglan.Game.Combat;
using Canglan.Game.Foundation;
using Canglan.Game.GameFlow;
using Canglan.Game.Interaction;
using Canglan.Game.Items;
using Canglan.Game.Law;
using Canglan.Game.Npc;
using Canglan.Game.Tests.Interaction;
using Canglan.Stage.Controls;
using Canglan.Stage.Input;

namespace Canglan.Lives.Tests;

/// Somebody does whatever can be done to people, and presses and closes anything meanwhile.
public class ThousandDeedsTests : MeetingScene
{
    const int Deeds = 1000, MostPresses = 600, LeastCompany = 4;

    static readonly Key[] keys = [Key.Space, Key.Enter, Key.Escape];

    public ThousandDeedsTests()
    {
        CombatSystem.Instance.Screen = null;
        MenuWindow.I.openCondition = () => false;   // it leads out of the game
    }

    static List<CharacterBehavior> Here => PlayerManager.Instance.currentCellCharacter;

    [Fact]
    public void NothingIsDoubledAndNothingVanishes()
    {
        for (var deed = 0; deed < Deeds; deed++)
        {
            // A deed may have led the hero elsewhere or sent people away, so place and company are
            // restored before each one.
            if (PlayerManager.Instance.currentPos != Village) StandOn(Village);
            while (Here.Count < LeastCompany) Meet(Host.Random.Next(1, 12));
            Life.currentRoundLeft = Host.Random.Next(31);
            var person = Here[Host.Random.Next(Here.Count)];
            person.character.relationWithPlayer = Host.Random.Next(-100, 101);
            // The upper bound is excluded, so this gives 0 to 10, the very range checked below.
            // Starting at its edges tests that a deed can't push the value past them.
            person.character.renQingToPlayer = Host.Random.Next(11);
            // Taken after the random settings and just before the deed, so any difference is the
            // deed's own.
            var (month, things, money) = (Life.roundCount, Things(), Money());

            var done = Do(person);

            var then = Things();
            // Something handed over without being taken from its giver would be listed twice.
            Assert.Equal(then.Distinct().Count(), then.Count);
            // Also skips the month and the clone check below, so on deed 20 no extra month is
            // passed if the deed itself took one.
            if (Life.roundCount > month) continue;      // people have lived meanwhile
            // New things are allowed, lost ones are not. Money is stricter: it may change hands,
            // but the sum over everybody has to stay.
            Assert.True(!things.Except(then).Any(), $"{done} lost {string.Join(',', things.Except(then))}");
            Assert.Equal(money, Money());
            Assert.All(Everybody(), one => Assert.InRange(one.renQingToPlayer, 0, 10));
            if (deed % 20 == 0) PassMonth();
            if (deed % 100 == 0) Assert.Empty(Sample.Differences(person, person.BaseClone()));
        }
        var lives = AchivementData.I;
        // Shows that the random choices did reach talking, stealing and robbing, with successes,
        // so that the checks above were not passed by idle deeds.
        Assert.All(
            [lives.talkCount, lives.stealCount, lives.stealsuccessCount, lives.robCount, lives.robsuccessCount, lives.shuoQing],
            count => Assert.True(count > 0));
    }

    /// <summary>
    /// Returns the label of the choice, which names the deed in a failure message. At least one
    /// choice must be offered, or the pick fails.
    /// </summary>
    string Do(CharacterBehavior person)
    {
        ConverstionWindow.I.Show(person);
        Player.Wait(0.1);
        var offered = Buttons().OfType<ConversionButtonUI>().ToArray();
        var chosen = offered[Host.Random.Next(offered.Length)];
        if (Host.Random.Next(2) == 0) Decide(isWon: true);
        chosen.Click();
        // Presses at least three times even if nothing is going on, and then for as long as the
        // session is acting.
        for (var presses = 0; Session.I.IsActing || presses < 3; presses++)
        {
            Assert.True(presses < MostPresses, $"{chosen.Label} doesn't end:\n{Player.Look()}");
            // While the wheel runs, half of the turns stop it, a quarter press a key and a quarter
            // click a button. Otherwise keys and buttons share the turns evenly.
            if (StealWindow.I.isRunning && Host.Random.Next(2) == 0) StopWheel();
            else if (Host.Random.Next(2) == 0) Player.Press(keys[Host.Random.Next(keys.Length)]);
            else if (Buttons() is { Length: > 0 } buttons) buttons[Host.Random.Next(buttons.Length)].Click();
            Player.Wait(Host.Random.Next(3) * 0.3);
        }
        return chosen.Label;
    }

    /// <summary>
    /// Lets frames pass until the arc lies over 90 degrees and presses at that moment, so the theft
    /// succeeds often enough to be counted. The wheel must be on the screen.
    /// </summary>
    void StopWheel()
    {
        var wheel = StealWindow.I.Find<LockWheel>()!;
        while (!StealWindow.IsAngleInRange(90, wheel.ArcStart, wheel.ArcLength)) Host.Frame();
        Player.Press(Key.Space);
    }

    /// <summary>
    /// Random keys answer whatever the month brings, until the manager is no longer busy.
    /// </summary>
    void PassMonth()
    {
        PlayerManager.Instance.ToNewRound(tipweight: false, isPlayerControl: true);
        for (var presses = 0; PlayerManager.Instance.IsBusy; presses++)
        {
            Assert.True(presses < MostPresses, $"The month doesn't end:\n{Player.Look()}");
            Player.Press(keys[Host.Random.Next(keys.Length)]);
            Player.Wait(0.3);
        }
    }

    /// What lies on top, apart from what isn't about people.
    Clickable[] Buttons() => [.. Host.Root.Subtree().OfType<Clickable>().Where(button => button is { IsActive: true, IsEnabled: true } && button.FindAbove<MainUI>() == null)];

    static IEnumerable<Character> Everybody() => [Hero, .. CharacterMgr.Instance.characters.Select(person => person.character)];

    /// <summary>
    /// The cast makes the sum run in long, whatever the type of money.
    /// </summary>
    static long Money() => Everybody().Sum(one => (long)one.money);

    /// <summary>
    /// OfType drops nulls, such as a missing ride, and equipment with an empty code is left out, so
    /// an empty slot counts neither as a thing nor as a loss.
    /// </summary>
    static List<object> Things() =>
        [.. Everybody().SelectMany(Belongings).OfType<object>().Where(thing => thing is not EquiomentData { sncCode: "" })];

    /// <summary>
    /// Takes in worn and carried things alike, so putting something on is no loss, as long as it
    /// stands in one of the lists at a time.
    /// </summary>
    static IEnumerable<object?> Belongings(Character one) =>
        [.. one.equiomentData, .. one.allMiji, .. one.allBooks, .. one.allWearEquips, one.ride];
}
