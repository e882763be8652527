using System.Diagnostics;
using Canglan.Game.Foundation;
using Canglan.Game.GameFlow;
using Canglan.Stage;
using Canglan.Stage.Controls;
using Canglan.Stage.Input;

namespace Canglan.Bench;

/// <summary>What the rules of a month cost in a whole world, while it is new and when it is old.</summary>
static class Month
{
    const int Months = 24, Old = 50 * 12, MostFrames = 100_000;

    public static void Measure()
    {
        using var data = new ScratchFolder();
        using var host = data.NewHost();
        World.Make();
        Pass(host);   // the code is compiled
        Figure.Print("month", Middle(), "s");
        while (GameData.I.roundCount < Old) Pass(host);
        Figure.Print("month-after-50-years", Middle(), "s");

        double Middle() => Enumerable.Range(0, Months).Select(_ => Seconds()).Order().ElementAt(Months / 2);

        double Seconds()
        {
            var begun = Stopwatch.GetTimestamp();
            Pass(host);
            return Stopwatch.GetElapsedTime(begun).TotalSeconds;
        }
    }

    /// <summary>A month of a player who does nothing.</summary>
    public static void Pass(Host host)
    {
        PlayerManager.Instance.ToNewRound(tipweight: false, isPlayerControl: true);
        Settle(host);
    }

    /// <summary>Lets time pass until nobody wants anything of the player, who pays if he may, and fights if he must.</summary>
    public static void Settle(Host host)
    {
        for (var frames = 0; PlayerManager.Instance.IsBusy; frames++)
        {
            if (frames == MostFrames) throw new InvalidOperationException($"Month {GameData.I.roundCount} doesn't end.");
            host.Frame();
            host.Input.PressKey(new(Key.Enter));    // news, and the notice of a sentence
            if (!SelectFuntionWindow.IsReady || !SelectFuntionWindow.I.IsActive) continue;
            OptionButton[] ways = [.. SelectFuntionWindow.I.Subtree().OfType<OptionButton>()];
            (Array.Find(ways, way => way.Label.Contains("罚款")) ?? ways[^1]).Click();
        }
    }
}
