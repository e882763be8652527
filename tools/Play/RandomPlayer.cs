using Canglan.Game.Combat;
using Canglan.Game.GameFlow;
using Canglan.Game.Law;
using Canglan.Stage;
using Canglan.Stage.Controls;

namespace Canglan.Play;

/// <summary>
/// Plays as somebody who has never seen the game and never thinks: clicks whatever can be clicked, presses, holds and doubles keys,
/// and breaks fights off at any moment. It notices when the game can't go on, and when time goes that nobody meant to spend.
/// </summary>
public sealed class RandomPlayer
{
    /// So many deeds without any change, or without a new month, are no accident.
    const int MostWithoutChange = 80, MostWithoutMonth = 3000;

    const int MonthsBetweenLoads = 15, DeedsInAPlace = 40, Remembered = 40, MostFrames = 60;

    /// An answer is heard in one of the next frames.
    const int FewestFrames = 3;

    readonly Player player;
    readonly Random random;
    readonly RandomDeeds deeds;
    readonly DaysWatch days;
    readonly WordsWatch words;
    readonly Queue<string> memory = new();
    readonly List<string> changes = [];
    readonly HashSet<string> warnings = [];
    Fight? fight;
    bool isPatient, isCounted;
    string look = "";
    int count, lastChange, lastMonth, lastLoad, nextOuting = DeedsInAPlace;

    public RandomPlayer(Player player, int seed)
    {
        (this.player, random) = (player, new(seed));
        (deeds, days, words) = (new(player.Host, random), new(player.Host), new(player.Host));
        player.Host.Log.Written += line =>
        {
            if (line.Kind == LogKind.Warning) warnings.Add(line.Message);
        };
    }

    /// <summary>Months that have passed, fights that were fought to their end, and others that were not.</summary>
    public int Months { get; private set; }
    public int Fights { get; private set; }
    public int Escapes { get; private set; }

    /// <summary>Time that went although nobody meant to spend it, words that are for no player, and what a load has changed.</summary>
    public IEnumerable<string> Faults => [.. days.Losses, .. words.Faults, .. changes];

    /// <summary>What the game itself found strange, such as a map without room.</summary>
    public IEnumerable<string> Warnings => warnings;

    /// <summary>The windows that he has clicked in, with the number of clicks.</summary>
    public IEnumerable<string> Windows => deeds.Known.GroupBy(known => known.Key.Split(':')[0])
        .Select(window => (Name: window.Key, Clicks: window.Sum(known => known.Value)))
        .OrderByDescending(window => window.Clicks).Select(window => $"{window.Name} {window.Clicks}");

    public override string ToString() =>
        $"{count} deeds, {deeds.Known.Count} different ones, {Months} months, {Fights} whole fights, {Escapes} broken off";

    /// <summary>Goes on until so many months have passed and so many fights were fought.</summary>
    /// <exception cref="PlayException">Nothing goes on any more.</exception>
    public void Play(int months, int fights = 0)
    {
        while (Months < months || Fights < fights)
        {
            if (IsWatchingAFight()) player.Wait(1);
            else if (Months >= lastLoad + MonthsBetweenLoads && Journey.IsFree) Reload();
            else if (count >= nextOuting && IsAtLarge) GoElsewhere();
            else Act(deeds.Choose());
            CountFights();
            if (++count % 10 == 0) LookForChange();
        }
        fight = null;
        days.Forget();
    }

    void Act(RandomDeed deed)
    {
        var (life, month) = (GameData.I, GameData.I?.roundCount ?? 0);
        var isDoubled = deed.Again != deed.Do || random.Next(4) == 0;
        days.Do(deed, isDoubled ? random.Next(FewestFrames, MostFrames) : null);
        player.Wait(random.Next(4) == 0 ? 2 * random.NextDouble() : 0.1);
        days.Compare(deed.Name);

        memory.Enqueue(isDoubled ? $"{deed.Name}, twice" : deed.Name);
        if (memory.Count > Remembered) memory.Dequeue();
        if (life != null && life.roundCount > month) (Months, lastMonth) = (Months + life.roundCount - month, count);
    }

    static bool IsAtLarge => Journey.IsFree && !PlayerPrisonRoundService.IsPlayerInPrison && GameData.I.currentRoundLeft > 1;

    void GoElsewhere()
    {
        nextOuting = count + DeedsInAPlace;
        Outings.Set(random);
        player.Wait(1);
    }

    void Reload()
    {
        lastLoad = Months;
        changes.AddRange(WorldCheck.Faults());
        changes.AddRange(player.Reload().Select(change => $"After loading: {change}"));
    }

    /// <summary>Two fights of three are seen through, unless something wants an answer.</summary>
    bool IsWatchingAFight() => isPatient && FightScreen.IsReady && FightScreen.I.IsActive
        && player.Host.Clock.Scale > 0 && random.Next(100) > 0
        && FightScreen.I.Subtree().OfType<PushButton>().Any(button => Sight.Reachable(player.Host, button) != null);

    void CountFights()
    {
        if (GameData.I == null || CombatSystem.Instance.Fight is not { } now) return;
        if (now != fight) (fight, isPatient, isCounted) = (now, random.Next(3) > 0, false);
        if (isCounted || now.isBattle) return;
        isCounted = true;
        if (now.isRunAwayOver) Escapes++;
        else Fights++;
    }

    void LookForChange()
    {
        words.Read();
        var now = player.Look();
        if (now != look) (look, lastChange) = (now, count);
        if (count - lastChange > MostWithoutChange) throw Stuck("nothing changes any more");
        if (count - lastMonth > MostWithoutMonth) throw Stuck("no month ends any more");
    }

    PlayException Stuck(string how) => new($"{how} after {this}:\n{string.Join("\n", memory)}\n\n{look}");
}
