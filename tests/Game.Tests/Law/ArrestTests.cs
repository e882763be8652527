/*
 * Plays encounters with the constables from the first words to fine, fight or prison, with the
 * real windows on a map scene. One test sends a thousand random arrests through them with random
 * keys; the others follow a single path and check its price. The constructor builds cities, hero
 * and windows, which all arrests of a test share, so StandBeforeTheLaw has to clear what the last
 * one left. Taken goods go to chests in the cities, which lets Things show that none is lost.
 */
using Canglan.Game.Characters;
using Canglan.Game.Combat;
using Canglan.Game.Foundation;
using Canglan.Game.GameFlow;
using Canglan.Game.Interaction;
using Canglan.Game.Items;
using Canglan.Game.Law;
using Canglan.Game.Martial;
using Canglan.Game.Tests.World;
using Canglan.Game.World;
using Canglan.Stage.Input;

namespace Canglan.Game.Tests.Law;

/// <summary>Arrests with every window that they need, and no more: a thousand of them have to be quick.</summary>
public class ArrestTests : MapScene
{
    /// <summary>
    /// Keys that a hasty player might hit. Space stands twice and so comes up twice as often as
    /// each other key.
    /// </summary>
    static readonly Key[] impatience = [Key.Space, Key.Enter, Key.Escape, Key.D1, Key.D2, Key.D3, Key.D4, Key.Space];

    static PlayerManager Month => PlayerManager.Instance;

    public ArrestTests()
    {
        // The world gets a city for every one on the map, as the arrests need places to be in and
        // chests to put goods in.
        foreach (var cell in MapData.I.cityDatas)
            Life.worldData.cityDatas.Add(cell.des, new() { cityId = cell.des, type = cell.type, loc = cell.index });
        // Tags and braces in the name have to survive every text that mentions the hero. Refresh
        // and the first health follow, because he has to be fit for a fight.
        Hero.cNamhe = "<b>{官衔}</b>";
        Hero.Refresh();
        Hero.statu.FirstInitHp();
        Host.Scenes.Add(new DayMgr());
        Put<CityWindow>();
        Put<CityTravelWindow>();
        Put<StatuCanvas>();
        Put<TalkMgr>();
        Put<SelectFuntionWindow>();
        Put<BeforeCombatWindow>();
        Put<CombatResultWindow>();
        Put<LoadingWindow>();
    }

    static GameData Life => GameData.I;
    static PlayerCharacter Hero => Life.playerCharacter;

    [Fact]
    public void EveryArrestEndsOnceAndNothingButMoneyIsLost()
    {
        const int Arrests = 1000;
        // The fixed seed makes the test's own choices the same in each run.
        var random = new Random(7);
        for (var arrest = 1; arrest <= Arrests; arrest++)
        {
            StandBeforeTheLaw(random);
            // Counted after the preparations and before anything can be taken, so the same sum has
            // to come out at the end.
            var (things, wanted) = (Things(), Life.characterEvent.badFrame);
            if (random.Next(4) == 0) TakeTheCoach(random);
            Session.I.Director.Play("arrest", MingBuEncounterService.StartEncounter);
            // Presses one random key every 0.3 seconds until the game is idle. An encounter that
            // hangs is given up after 500 keys, 150 seconds of game time, and the message tells
            // which arrest it was and what the screen showed.
            for (var moment = 0; Month.IsBusy; moment++)
            {
                Assert.True(moment < 500, $"arrest {arrest}, wanted {wanted}:\n{Player.Look()}");
                Host.Input.PressKey(new(impatience[random.Next(impatience.Length)]));
                Host.Frame(0.3);
            }

            // Confiscated things move from the bag to a chest, so the sum stays even when the hero
            // loses all. Money is left out on purpose.
            Assert.Equal(things, Things());
            Assert.False(Session.I.IsArrest);
        }
        // After all those arrests the month must still turn, once and without hindrance.
        var month = Life.roundCount;
        Month.ToNewRound(tipweight: false, isPlayerControl: true);
        Assert.Equal(month + 1, Life.roundCount);
    }

    [Fact]
    public void WhoeverPaysIsQuitsWithTheLaw()
    {
        (Hero.money, Life.characterEvent.badFrame) = (1000, 14.9f);
        // Grades 0 to 6 and then 0 and 1 again, nine pieces in all; afterwards 4 are left to him
        // and 5 lie in the only chest.
        for (var i = 0; i < 9; i++) Hero.AddItem(EquipmentFactory.GenerateEquipment(i % 7, -1));
        MeetConstables();
        Player.Click("缴纳罚款并上缴赃物（取最大），消除全部通缉");
        Player.Wait(1);

        Assert.InRange(Hero.money, 400, 900);
        Assert.Equal((0f, 4, 5), (Life.characterEvent.badFrame, Hero.equiomentData.Count, Chests().Single().equipments.Count));
        Assert.False(Month.IsBusy || PlayerPrisonRoundService.IsPlayerInPrison);
    }

    /// <summary>
    /// The rows sit around the limits: 10 still means no prison, 10.5 means 12 months, and above 20
    /// the term may reach 24. From 15 on the rows expect no fine besides.
    /// </summary>
    [Theory]
    [InlineData(4, true, 0, 0)]
    [InlineData(10, true, 0, 0)]
    [InlineData(10.5f, true, 12, 12)]
    [InlineData(15, false, 12, 12)]
    [InlineData(20.5f, false, 12, 24)]
    [InlineData(35, false, 12, 24)]
    public void ALostFightCostsTheMoreTheMoreOneIsWanted(float wanted, bool isFined, int least, int most)
    {
        (Hero.money, Life.characterEvent.badFrame) = (1000, wanted);
        Hero.AddItem(EquipmentFactory.GenerateEquipment(1, -1));
        // Running away as soon as the fight starts makes the defeat certain, whatever the strength
        // of the two sides.
        CombatSystem.Instance.onStartTrigger.Add(() => CombatSystem.Instance.RunAway());
        MeetConstables();
        // Paying is offered only below 30; above that the fight is what remains.
        Assert.Equal(wanted < 30, Player.Look().Contains("缴纳罚款"));
        Player.Click("与名捕战斗");
        Player.Wait(1);
        Player.Press(Key.Space);
        Player.Wait(3);
        Player.Press(Key.Space);
        Player.Wait(4);
        Player.Press(Key.Enter);
        Player.Wait(1);

        Assert.Equal((0f, isFined), (Life.characterEvent.badFrame, Hero.money < 1000));
        Assert.InRange(Life.playerPrisonData.monthsLeft, least, most);
        // Only a prisoner is taken to a town; after a mere fine he stays where he was.
        Assert.Equal(most > 0, Month.currentCell.IsInTown);
        Assert.Single(Chests());
        Assert.False(Month.IsBusy);
    }

    /// <summary>
    /// The last number is how many calls are expected after two passes: one where he is wanted
    /// enough, and none where 5.1 sinks too low.
    /// </summary>
    [Theory]
    [InlineData(5.3f, 12, 1)]
    [InlineData(5.1f, 12, 0)]       // what is forgotten this month counts already
    public void ConstablesComeOnceAMonthAndForCertainAfterMissingOftenEnough(float wanted, int missed, int callers)
    {
        (Life.characterEvent.badFrame, Life.characterEvent.mingBuPity) = (wanted, missed);

        // The values are set again before the second pass, so a lower figure or a reset count
        // cannot be what holds the constables back; only the rule of one visit a month can.
        Life.characterEvent.OnRoundPass();
        (Life.characterEvent.badFrame, Life.characterEvent.mingBuPity) = (wanted, missed);
        Life.characterEvent.OnRoundPass();

        Assert.Equal((callers, callers), (Month.roundActions.Count, Life.characterEvent.mingBuCount));
    }

    /// <summary>
    /// The first two rows lie on a line, 0.625 more for 1,500 points. On it 20,000 would give about
    /// 5.8, so the 3 expected there shows that the growth ends.
    /// </summary>
    [Theory]
    [InlineData(10_500, 1.875f)]
    [InlineData(12_000, 2.5f)]
    [InlineData(20_000, 3)]
    public void AboveTheLaddersTopConstablesAreStrongerAsAWhole(int score, float scale) =>
        Assert.Equal(scale, MingBuTeamBuilder.CalculateOverflowBattleScale(score, 9000), 0.001f);

    /// <summary>
    /// Space passes over the opening words, after which the choices can be clicked.
    /// </summary>
    void MeetConstables()
    {
        Session.I.Director.Play("arrest", MingBuEncounterService.StartEncounter);
        Player.Wait(0.5);
        Player.Press(Key.Space);
        Player.Wait(0.5);
    }

    static IEnumerable<StorageChestData> Chests() => Life.worldData.allCities.SelectMany(city => city.storageChests);

    void StandBeforeTheLaw(Random random)
    {
        // Works on a copy, because closing a window changes the list; the half second lets them
        // disappear.
        foreach (var window in WindowUI.currentOpenWindow.ToArray()) window.Close();
        Host.Frame(0.5);
        Life.playerPrisonData = new();
        foreach (var city in Life.worldData.allCities) city.storageChests.Clear();
        (Life.roundCount, Life.currentRoundLeft) = (6, 30);    // no save at its end
        // One arrest in three is for little, below 12, so the mild outcomes come up often enough
        // beside the severe ones.
        Life.characterEvent.badFrame = random.Next(3) == 0 ? random.Next(12) : random.Next(80);
        // Debts occur as well, since a fine must not get stuck on a purse that is empty or below
        // zero.
        Hero.money = random.Next(5) == 0 ? -random.Next(100) : random.Next(5000);
        Month.BringTo(AnyCity(random).loc);
        while (Hero.allMiji.Count < random.Next(6)) Hero.AddItem(GongFaGenerate.Instance.Generate(random.Next(7), 0));
        while (Hero.equiomentData.Count < random.Next(6)) Hero.AddItem(EquipmentFactory.GenerateEquipment(random.Next(7), -1));
        if (random.Next(2) == 0) Hero.AddItem("菜肴_1", random.Next(90));
    }

    /// He arrives while the constables are speaking already.
    void TakeTheCoach(Random random)
    {
        // Enough for any fare, so the journey cannot fail for want of money.
        Hero.money = 100_000;
        CityWindow.I.Show(CellData.Town, AnyCity(random), playSound: false);
        // Started but not awaited: the journey is still under way when the caller begins the
        // arrest, and the two have to get along.
        Session.I.Flows.Start(() => CityWindow.I.OnDistaionClick(AnyCity(random).cityId));
        Host.Frame(0.3);
        Host.Input.PressKey(new(Key.Enter));
    }

    static CityData AnyCity(Random random) => Life.worldData.allCities[random.Next(Life.worldData.allCities.Count)];

    /// <summary>
    /// Adds up manuals, equipment, stacks, worn pieces and the contents of all chests. IsWorn
    /// leaves out the slots that hold nothing.
    /// </summary>
    static int Things() => Hero.allMiji.Count + Hero.equiomentData.Count + Hero.itemByCount.Values.Sum()
        + Hero.allWearEquips.Count(EquiomentData.IsWorn)
        + Chests().Sum(chest =>
            chest.mijiItems.Count + chest.equipments.Count + chest.stackItems.Sum(stack => stack.amount));
}
