/*
 * Runs a long random life to see that dealings with people neither double nor lose anything. Each
 * deed brings a random person to the player, clicks one button of the conversation and answers
 * until all is quiet, then compares the belongings of everybody before and after. Every eighth
 * deed ends the month, and every 96th also saves and loads. Belongings is a snapshot taken when
 * constructed, so one must be made before the deed and another after it.
 */
using Canglan.Game.Characters;
using Canglan.Game.Combat;
using Canglan.Game.Foundation;
using Canglan.Game.GameFlow;
using Canglan.Game.Interaction;
using Canglan.Game.Items;
using Canglan.Game.Law;
using Canglan.Game.Npc;
using Canglan.Stage;
using Canglan.Stage.Controls;
using Canglan.Stage.Input;

namespace Canglan.Lives.Tests;

/// <summary>Somebody does whatever can be done to people, answers at random, and leaves wherever there is a way out.</summary>
public class DeedsTowardsPeopleTests : LifeScene
{
    /// <summary>
    /// 1000 deeds make 125 months, with a load after every 96 deeds, ten in all besides the first.
    /// The last two numbers are limits that keep an endless dialog or wheel from hanging the test.
    /// </summary>
    const int Deeds = 1000, DeedsAMonth = 8, MonthsBetweenLoads = 12, MostAnswers = 400, FramesOfAPatientThief = 600;

    /// <summary>
    /// Space stands twice, so it makes up half of the presses.
    /// </summary>
    static readonly Key[] keys = [Key.Space, Key.Space, Key.Enter, Key.Escape];

    static PlayerManager Calendar => PlayerManager.Instance;

    [Fact]
    public void NothingIsDoubledAndNothingVanishes()
    {
        BeginLife();
        NewWorld.Fill();
        GoOn(Save());
        for (var deed = 1; deed <= Deeds; deed++)
        {
            // Set again for every deed, so that a load in between can't leave the run without
            // them.
            CombatSystem.Instance.Screen = null;
            CombatSystem.Instance.onStartTrigger.actions = [BeStrongSometimes];
            MenuWindow.I.openCondition = () => false;   // it leads out of the life
            DoSomethingToSomebody();
            if (deed % DeedsAMonth != 0) continue;
            Calendar.ToNewRound(tipweight: false, isPlayerControl: true);
            AnswerUntilQuiet("a month's end");
            Assert.Empty(Belongings.Doubles());
            if (deed % (DeedsAMonth * MonthsBetweenLoads) == 0) GoOn(Save());
        }
        var (done, lives) = (GameData.I.characterEvent, AchivementData.I);
        // Each kind of deed must have succeeded at least once, or the run could pass without
        // having tried what it is meant to check.
        Assert.DoesNotContain(0, (int[])[done.winCount, done.xunChou, done.giftCount, lives.stealsuccessCount, lives.robsuccessCount, lives.shuoQing]);
    }

    void DoSomethingToSomebody()
    {
        var person = Somebody();
        GameData.I.currentRoundLeft = Host.Random.Next(1, 31);
        GameData.I.characterEvent.badFrame = 0;     // arrests have a test of their own
        GameData.Player.Statu.currrentHpRate = 1;
        GameData.Player.Refresh();
        // The snapshot comes after the person has been chosen and moved, so only the deed itself
        // lies between the two.
        var (month, fight, before) = (GameData.I.roundCount, CombatSystem.Instance.Fight, new Belongings());

        ConverstionWindow.I.Show(person);
        Player.Wait(0.1);
        var buttons = ConverstionWindow.I.Subtree().OfType<ConversionButtonUI>().ToArray();
        var deed = buttons[Host.Random.Next(buttons.Length)];
        deed.Click();
        AnswerUntilQuiet(deed.Label);

        Assert.All(CharacterMgr.Instance.characters, other => Assert.InRange(other.character.renQingToPlayer, 0, 10));
        // A month's end changes belongings by itself, so such deeds aren't compared. A different
        // Fight object shows that the deed led to a fight.
        if (GameData.I.roundCount == month) before.Compare(deed.Label, isAfterFight: CombatSystem.Instance.Fight != fight);
    }

    CharacterBehavior Somebody()
    {
        var people = CharacterMgr.Instance.characters;
        CharacterBehavior person;
        // Draws again while the person is in prison. Somebody must be free, or this never ends.
        do person = people[Host.Random.Next(people.Count)];
        while (person.IsInPrison());
        var character = person.character;
        (character.relationWithPlayer, character.renQingToPlayer) = (Host.Random.Next(-90, 90), Host.Random.Next(11));
        person.MoveTo(GameData.I.currentPos);
        // Has to follow MoveTo, or the list for the player's cell would lack the newcomer.
        Calendar.currentCellCharacter = CharacterMgr.Instance.GetCurrentCellCharacter(GameData.I.currentPos);
        return person;
    }

    /// <summary>
    /// Runs at the start of a fight. In half of them the first unit of each side is set so that the
    /// player should win easily, the others stay as they are, so both outcomes get their turn.
    /// </summary>
    void BeStrongSometimes()
    {
        var fight = CombatSystem.Instance.Fight!;
        if (Host.Random.Next(2) == 0) (fight.playerUnits[0].CurrentHp, fight.enemyUnits[0].CurrentHp) = (100_000, 1);
    }

    void AnswerUntilQuiet(string deed)
    {
        // Quiet means that nothing is acting, the calendar isn't busy and no window is active.
        // Each pass gives one random answer, or none if there is nothing to click, and then lets
        // some time go by.
        for (var answers = 0; Session.I.IsActing || Calendar.IsBusy || WindowUI.currentOpenWindow.Exists(window => window.IsActive); answers++)
        {
            Assert.True(answers < MostAnswers, $"{deed} doesn't end:\n{Player.Look()}");
            if (StealWindow.I.isRunning && Host.Random.Next(2) == 0) StopWheel();
            else if (Host.Random.Next(2) == 0) Player.Press(keys[Host.Random.Next(keys.Length)]);
            else if (Choices() is { Length: > 0 } choices) choices[Host.Random.Next(choices.Length)].Click();
            Player.Wait(0.2 * Host.Random.Next(1, 4));
        }
    }

    void StopWheel()
    {
        var wheel = StealWindow.I.Find<LockWheel>()!;
        // Waits until the arc covers the angle 90, but for 600 frames at most. Space is pressed in
        // any case, so a theft can also fail.
        for (var frames = 0; frames < FramesOfAPatientThief && !StealWindow.IsAngleInRange(90, wheel.ArcStart, wheel.ArcLength); frames++) Host.Frame();
        Player.Press(Key.Space);
    }

    /// <summary>
    /// The last active window in the list is the one that gets the answers. With none open the
    /// result is empty, not null.
    /// </summary>
    static Clickable[] Choices() => WindowUI.currentOpenWindow.LastOrDefault(window => window.IsActive)?.Subtree().OfType<Clickable>()
        .Where(choice => choice is { IsActive: true, IsEnabled: true }).ToArray() ?? [];

    /// <summary>Everything that people and the player have.</summary>
    sealed class Belongings
    {
        /// <summary>
        /// Computed on construction and kept as plain numbers, since People is a live query that
        /// would show the later state. The sum is a long, so many purses can't overflow it.
        /// </summary>
        readonly long money = People.Sum(person => (long)person.money);
        readonly int favour = People.Sum(person => person.renQingToPlayer);
        readonly int items = People.Sum(person => person.itemByCount.Values.Sum());
        readonly int errands = GameData.I.currentMissions.Count;
        /// <summary>
        /// A set drops repetitions, so it can only tell what is missing. Doubles looks for the
        /// repetitions on its own.
        /// </summary>
        readonly HashSet<object> things = [.. Things()];

        static IEnumerable<Character> People =>
            CharacterMgr.Instance.characters.Select(person => person.character).Append(GameData.Player);

        public static IEnumerable<object> Doubles() => Things().GroupBy(thing => thing).Where(same => same.Count() > 1).Select(same => same.Key);

        /// <summary>A beaten player loses items that nobody gets. An errand pays, and a favour or an errand can bring new items.</summary>
        public void Compare(string deed, bool isAfterFight)
        {
            var now = new Belongings();
            // An errand fewer than before counts as paid. With 3 errands, then 2, more coins and
            // more items are accepted. With 3 and 3, the coins must match exactly, and more items
            // need favour spent.
            var isPaid = now.errands < errands;
            Assert.True(now.money == money || isPaid && now.money > money, $"{deed}: {money} coins, then {now.money}");
            Assert.True(now.items == items || isAfterFight && now.items < items || now.items > items && (isPaid || now.favour < favour),
                $"{deed}: {items} items, then {now.items}");
            // New things may have come, but each earlier one must still belong to somebody.
            Assert.True(now.things.IsSupersetOf(things), $"{deed}: something is gone");
            Assert.Empty(Doubles());
        }

        /// <summary>
        /// Equipment goes by its sncCode, in the bag and on the body alike, so a piece that is in
        /// both places, or with two people, turns up as a double.
        /// </summary>
        static IEnumerable<object> Things() => People.SelectMany(person => (IEnumerable<object>)
        [
            .. person.allMiji, .. person.allBooks, .. person.equiomentData.Select(piece => piece.sncCode),
            .. person.allWearEquips.Where(EquiomentData.IsWorn).Select(piece => piece!.sncCode),
        ]);
    }
}
