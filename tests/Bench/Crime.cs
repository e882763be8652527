/*
 * Measures by simulation what crime costs and how long a prison cell holds. Print sets up one
 * world with a question window, then lets PrintLife run a hundred years for each pairing of a
 * crime rate and a place, and MonthsInCell a thousand prisoners for each skill. Both work on the
 * shared GameData and reset there what they measure.
 */
using Canglan.Game.Foundation;
using Canglan.Game.GameFlow;
using Canglan.Game.Items;
using Canglan.Game.Law;
using Canglan.Game.Martial;
using Canglan.Game.World;
using Canglan.Stage;
using Canglan.Stage.Controls;
using Canglan.Stage.Input;

namespace Canglan.Bench;

/// <summary>What the law makes of a life of crime: how often constables come, what they take, and how long a cell holds.</summary>
static class Crime
{
    const int Years = 100, Months = 12, Prisoners = 1000;
    const int Purse = 1000, Carried = 20;
    const float Robbery = 2, NoticedTheft = 1;

    public static void Print()
    {
        using var data = new ScratchFolder();
        using var host = data.NewHost();
        World.Make();
        PutQuestion(host);
        Console.WriteLine("\nwhoever pays each fine   wanted a month  steps to a town  arrests a year  of the purse  things");
        foreach (var (life, wanted) in new[] { ("a noticed theft", NoticedTheft), ("a robbery", Robbery), ("three robberies", 3 * Robbery) })
            foreach (var place in Places()) PrintLife(host, life, wanted, place);

        Console.WriteLine("\nmonths until a prisoner is out who tries the lock twice a month, by chance alone");
        foreach (var skill in new[] { 0, 25, 100 }) Console.WriteLine($"手艺{skill,3}  {MonthsInCell(skill):0.0}");
    }

    /// <summary>Without it the player could only fight.</summary>
    public static void PutQuestion(Host host)
    {
        var question = new SelectFuntionWindow();
        question.WindowInit();
        host.Scenes.Add(question);
    }

    static Loc[] Places()
    {
        var (map, town) = (WorldMap.Instance.Astar, GameData.GetCity("village_yudeng").loc);
        // The distance counts to the nearest town of all, not just to this one, so candidates are
        // sought with twice the steps. First throws if no place has exactly 6 or 12 steps.
        return [town, .. new[] { 6, 12 }.Select(steps => Loc.GetRoundLoc(town, 2 * steps)
            .First(loc => map.StepsToNearest(loc, cell => MapData.I[cell].IsInTown) == steps))];
    }

    static void PrintLife(Host host, string life, float wanted, Loc place)
    {
        // A new record for each row, kept for all its years, so that what one month leaves behind
        // counts in the next, but not in another row.
        GameData.I.characterEvent = new();
        var (crimes, paid, lost) = (GameData.I.characterEvent, 0f, 0);
        for (var month = 0; month < Years * Months; month++)
        {
            StandReady(place);
            crimes.badFrame += wanted;
            // Two rounds make a month, as in MonthsInCell.
            crimes.OnRoundPass();
            crimes.OnRoundPass();
            // Only a single waiting action is taken as an arrest. It is removed before it is
            // played, so that it can't be met again next month.
            if (PlayerManager.Instance.roundActions is not [var arrest]) continue;
            PlayerManager.Instance.roundActions.Clear();
            Session.I.Director.Play("arrest", arrest.action);
            Month.Settle(host);
            // Works because StandReady has just filled the purse: with 700 left of 1000, this adds
            // 0.3.
            paid += 1 - (float)GameData.Player.money / Purse;
            lost += Carried - GameData.Player.equiomentData.Count;
        }
        var steps = WorldMap.Instance.Astar.StepsToNearest(place, cell => MapData.I[cell].IsInTown);
        Console.WriteLine($"{life,-24} {wanted,14}  {steps,15}  {(float)crimes.mingBuCount / Years,14:0.0}  "
            + $"{paid / crimes.mingBuCount,12:0 %}  {(float)lost / crimes.mingBuCount,6:0.0}");
    }

    /// <summary>
    /// Gives each month the same start, with a full purse, twenty pieces of equipment, no other
    /// items and no sentence, so that one arrest doesn't make the next look cheaper.
    /// </summary>
    static void StandReady(Loc place)
    {
        (PlayerManager.Instance.currentPos, Session.I.HasFight) = (place, false);
        GameData.I.playerPrisonData = new();
        var player = GameData.Player;
        player.money = Purse;
        player.itemByCount.Clear();
        while (player.equiomentData.Count < Carried) player.AddItem(EquipmentFactory.GenerateEquipment(0, -1));
    }

    static float MonthsInCell(int skill)
    {
        GameData.Player.GetJiYi(JiYiData.SHOUYI).level = skill;
        var tries = 0;
        for (var prisoner = 0; prisoner < Prisoners; prisoner++)
        {
            // New data sets the failed tries back to 0 for each prisoner, while within one stay
            // they add up before the next chance is calculated.
            GameData.I.playerPrisonData = new();
            for (tries++; !Helper.GetChance(PlayerPrisonEscapeService.CalculateEscapeChance()); tries++)
                GameData.I.playerPrisonData.lockpickFailCount++;
        }
        // The successful try counts too: two failures and a success are 3 tries, or 1.5 months.
        return tries / 2f / Prisoners;
    }
}
