using Canglan.Game.Characters;
using Canglan.Game.Factions;
using Canglan.Game.Foundation;
using Canglan.Game.GameFlow;
using Canglan.Game.Interaction;
using Canglan.Game.Missions;
using Canglan.Stage.Controls;
using Canglan.Stage.Input;

namespace Canglan.Play;

/// <summary>
/// Gives one great life after another to a sect, with restless hands: presses, holds and doubles keys, clicks around, ends months,
/// saves, and leaves for the title at any moment. Whoever sets out then, an heir, somebody from a save or the first of a new
/// world, is looked at in their first free moment.
/// </summary>
public sealed class Dynasty
{
    const int MostDeeds = 1500, LivesInAWorld = 12, MostFrames = 12, Remembered = 60;

    /// What leads on in each window. Elsewhere anything is tried.
    static readonly Dictionary<Type, Key> ways = new()
    {
        [typeof(WarningWindow)] = Key.Enter, [typeof(FuntionWindows)] = Key.Enter, [typeof(TalkMgr)] = Key.Space,
        [typeof(GuideWindow)] = Key.Space, [typeof(RewardPanel)] = Key.Space, [typeof(SectWindow)] = Key.D5,
        [typeof(ZhuanShengTween)] = Key.Space, [typeof(MCQMgrWindow)] = Key.D1, [typeof(ExperienceWindow)] = Key.Enter,
        [typeof(LastOverViewWindow)] = Key.Enter,
    };

    /// What the buttons there say, the first thing first.
    static readonly Dictionary<Type, string[]> choices = new()
    {
        [typeof(CreateSect)] = ["择一词条", "择一主功", "开宗立派"], [typeof(SectCellView)] = ["＋"], [typeof(SectWuGongSelect)] = ["法"],
    };

    readonly Player player;
    readonly Random random;
    readonly RandomDeeds deeds;
    readonly Queue<string> memory = new();
    PlayerCharacter? hero;
    (string File, Standing Life)? saved;
    bool isFromSave;
    Testament will;
    int count;

    public Dynasty(Player player, int seed)
    {
        (this.player, random) = (player, new(seed));
        deeds = new(player.Host, random);
    }

    /// <summary>Lives that have ended, others that were left for the title, and new worlds.</summary>
    public int Ended { get; private set; }
    public int Left { get; private set; }
    public int Worlds { get; private set; }

    public override string ToString() => $"{Ended} lives ended, {Left} left for the title, {Worlds} new worlds";

    /// <exception cref="PlayException">Something is wrong, or nothing goes on any more.</exception>
    public void Play(int lives)
    {
        for (count = 0; Ended < lives; count++)
        {
            if (count == MostDeeds) throw Wrong("nothing goes on any more");
            if (player.Host.Scenes.Active == Game.GameFlow.Game.Title) Enter();
            else if (Journey.IsFree && GameData.Player != hero) SetOut();
            else
            {
                if (IsGreat) will = Testament.Now();
                Act(random.Next(6) == 0 ? Disturb() : LeadOn());
            }
            if (player.Exceptions.Count > 0) throw Wrong(player.Exceptions[0]);
        }
    }

    /// <summary>The life that is to end is still being lived.</summary>
    bool IsGreat => GameData.I is { } life && life.playerCharacter == hero && !life.allHistortyC.Contains(hero);

    string Folder => Path.GetDirectoryName(saved!.Value.File)!;

    /// <summary>Goes on from the last save, or begins a new world when this one has seen enough.</summary>
    void Enter()
    {
        if (saved?.Life.Lives >= LivesInAWorld) saved = null;
        isFromSave = saved != null;
        if (isFromSave) DataManager.LoadGameFile(SaveSlots.Newest(Folder)!);
        else DataManager.hasFile = false;
        StartMenu.Instance.OnStart();
        player.Wait(1);
    }

    /// <summary>Somebody else is on the road: from a save, as an heir, or as the first of a world.</summary>
    void SetOut()
    {
        var now = Standing.Now();
        string[] faults = [.. Standing.FaultsOfTheWorld(),
            .. isFromSave ? FaultsOfALoad(now) : saved is { } last ? now.FaultsOfAnHeir(last.Life, will) : now.FaultsOfAFirst()];
        if (faults.Length > 0) throw Wrong(string.Join("; ", faults));
        if (!isFromSave)
        {
            if (saved == null) Worlds++;
            else Ended++;
            Begin();
        }
        (hero, isFromSave, count) = (GameData.Player, false, 0);
    }

    /// <summary>A later save, which the game has made by itself, may hold more.</summary>
    IEnumerable<string> FaultsOfALoad(Standing now)
    {
        var (file, life) = saved!.Value;
        if (SaveSlots.Newest(Folder) == file && now != life) yield return $"{life} has become {now}";
    }

    void Begin()
    {
        var old = saved == null ? null : Folder;
        GreatLife.Begin(random);
        saved = (player.Save(), Standing.Now());
        if (old != null) SaveSlots.Delete(old);
    }

    void Act(RandomDeed deed)
    {
        var isDoubled = deed.Again != deed.Do || random.Next(4) == 0;
        memory.Enqueue(isDoubled ? $"{deed.Name}, twice" : deed.Name);
        if (memory.Count > Remembered) memory.Dequeue();
        deed.Do();
        if (isDoubled)
        {
            for (var frames = random.Next(MostFrames); frames > 0; frames--) player.Host.Frame();
            deed.Again();
        }
        player.Wait(random.Next(4) == 0 ? 4 * random.NextDouble() : 0.2);
    }

    RandomDeed LeadOn()
    {
        if (GuideManager.Instance.IsLit) return deeds.ClickOne("过 月") ?? deeds.Press(Key.Space);
        if (WindowUI.currentOpenWindow.FindLast(window => window.TakesKeys) is not { } front)
            return IsGreat ? deeds.Press(Key.G) : new("wait", Nothing, Nothing);
        if (ways.TryGetValue(front.GetType(), out var key)) return deeds.Press(key);
        return choices.GetValueOrDefault(front.GetType())?.Select(deeds.ClickOne).FirstOrDefault(deed => deed != null) ?? deeds.Choose();
    }

    RandomDeed Disturb() => random.Next(100) switch
    {
        0 => new("leave", Leave, Nothing),
        < 10 => new("close the window", () => player.Host.Closing(), () => player.TryClick("留下")),
        < 20 => new("save", Save, Nothing),
        < 30 when IsGreat => new("spend more days than there are", EndMonth, EndMonth),
        < 40 when IsGreat => deeds.Press(Key.Space),
        < 60 when IsGreat => deeds.Choose(),
        < 80 => deeds.Hold(),
        _ => deeds.Press(Key.Escape),
    };

    static void Nothing() { }

    static void EndMonth() => PlayerManager.Instance.ToNewRound(tipweight: false, isPlayerControl: false);

    /// Whatever was going on has to be over then.
    void Leave()
    {
        Left++;
        hero = null;
        DataManager.I.BackToMenu();
    }

    void Save()
    {
        if (Journey.IsFree) MenuWindow.I.Open();
        player.Wait(0.1);
        player.TryClick("存档");
    }

    PlayException Wrong(string what) => new($"{what}\nafter {this}:\n{string.Join("\n", memory)}\n\n{player.Look()}");
}
