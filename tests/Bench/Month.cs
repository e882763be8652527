using System.Diagnostics;
using Canglan.Game.Foundation;
using Canglan.Game.GameFlow;
using Canglan.Stage;
using Canglan.Stage.Input;

namespace Canglan.Bench;

/// <summary>What the rules of a month cost in a whole world, while it is new and when it is old.</summary>
static class Month
{
    const int Months = 24, Old = 50 * 12;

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
        while (PlayerManager.Instance.IsBusy)
        {
            host.Frame();
            if (WarningWindow.IsReady && WarningWindow.I.OpenSelf) host.Input.PressKey(new(Key.Enter));     // news
        }
    }
}
