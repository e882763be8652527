using System.Text.RegularExpressions;
using Canglan.Game.Exploration;
using Canglan.Game.Foundation;
using Canglan.Game.GameFlow;
using Canglan.Game.Interaction;
using Canglan.Game.Items;
using Canglan.Game.Missions;
using Canglan.Game.World;
using Canglan.Stage.Input;

namespace Canglan.Play;

/// <summary>What takes many clicks, as a patient player does it.</summary>
public static partial class Journey
{
    const int MostMoments = 500, MostColumns = 8;

    /// Whatever of these can be clicked leads on.
    static readonly string[] onTheRoad = ["确认", "启 程", "关闭"], inAdventures = ["知道了", "开战", "x 1", "确定", "第1张", "离开"],
        inMazes = ["确定", "离开", "退出奇遇", "满载而归", "关闭"];

    static readonly Key[] answers = [Key.Space, Key.Enter, Key.D1, Key.Escape];

    /// <summary>Somebody stands on the map, and nothing is going on.</summary>
    public static bool IsFree => GameData.I is { roundCount: > 0 } && !LoadingWindow.IsCovering
        && !PlayerManager.Instance.IsBusy && !WindowUI.IsMapCovered;

    /// <summary>Goes to the nearest place whose name or danger says that, however many months it takes.</summary>
    public static void GoTo(this Player player, string what)
    {
        var place = GameData.World.allAdventures
            .Where(place => (place.GetName() + place.GetDes_Second()).Contains(what))
            .MinBy(place => Loc.Dictence(place.currentPos, GameData.I.currentPos));
        player.GoTo(place?.currentPos ?? throw new PlayException($"no place is \"{what}\""));
    }

    public static void GoTo(this Player player, Loc target)
    {
        for (var moment = 0; GameData.I.currentPos != target || PlayerControl.Instance.isMoving; moment++)
        {
            if (moment == MostMoments) throw new PlayException($"the way to {target} doesn't end:\n{player.Look()}");
            if (!PlayerControl.Instance.isMoving && !onTheRoad.Any(player.TryClick))
            {
                // With too heavy a bag the month only warns, and the walk waits for the player to end it.
                if (player.Look().Contains("过月后动身") && player.TryClick("过 月")) player.Wait(3);
                try { player.ClickCell(target.x, target.y); }
                catch (PlayException) { }   // a new month is still being announced
            }
            player.Wait(0.5);
        }
        do player.Wait(3);
        while (onTheRoad.Any(player.TryClick));     // a town's gate next to it, or the end of the month
    }

    /// <summary>Goes through the adventure that the player has entered, to its end or his own.</summary>
    public static void PlayAdventure(this Player player)
    {
        for (var moment = 0; AdventureWindow.I.IsActive || AdventureReward.I.IsActive; moment++)
        {
            if (moment == MostMoments) throw new PlayException($"the adventure doesn't end:\n{player.Look()}");
            if (WarningWindow.I.OpenSelf) player.Press(Key.Enter);
            else if (!inAdventures.Any(player.TryClick) && player.TryClick("补满气血")) player.TakeFirstCell();
            player.Wait(1);
        }
    }

    /// <summary>Explores the maze that the player has entered as far as his legs carry him, and leaves with what he has found.</summary>
    public static void PlayMaze(this Player player)
    {
        var explorer = DiscoverMap.Instance is { } maze ? new Explorer(maze) : throw new PlayException("the player is in no maze");
        for (var moment = 0; DiscoverMapWindow.I.IsActive; moment++)
        {
            if (moment == MostMoments) throw new PlayException($"the maze doesn't end:\n{player.Look()}");
            if (TalkMgr.I.IsActive) player.Press(Key.Space);
            else if (SelectFuntionWindow.I.IsActive) player.Press(Key.D1);
            else if (!inMazes.Any(player.TryClick))
            {
                if (explorer.Next() is { } next) player.TryClick($"{next.pos.x}_{next.pos.y}");
                else player.TryClick("离开奇遇");
            }
            player.Wait(0.3);
        }
    }

    /// <summary>Reads whatever the game tells, and does what its lessons ask for, to the end.</summary>
    public static void ReadOn(this Player player)
    {
        const int Silence = 4;
        for (int still = 0, moment = 0; still < Silence; still++)
        {
            if (++moment == MostMoments) throw new PlayException($"the talking doesn't end:\n{player.Look()}");
            player.Wait(0.5);
            WindowUI[] told = [TalkMgr.I, WarningWindow.I, GuideWindow.I, RewardPanel.I, LearnedMijiMask.I];
            if (told.LastOrDefault(window => window.IsActive) is { } last)
                player.Press(last == WarningWindow.I ? Key.Enter : Key.Space);
            else if (GuideManager.Instance.IsLit)
            {
                if (!player.TryClick("过 月")) player.Press(Key.Space);
            }
            else if (GuideManager.Instance.IsTeaching && FuntionWindows.I.IsActive) player.Press(Key.Enter);
            else continue;
            still = 0;
        }
    }

    /// <summary>Goes where the followed mission leads, and fights what waits there.</summary>
    public static void Follow(this Player player)
    {
        if (GameData.I.currentTrack is not { } followed) throw new PlayException("nothing is followed");
        player.BackToTheMap();
        player.GoTo(followed.GetLoc());
        player.ReadOn();
        if (GameData.I.currentTrack != followed) return;
        if (player.TryClick("遭遇")) player.Wait(0.5);
        for (var view = InteractionViewUI.I; view.IsActive; player.Wait(3)) player.Press(view.enterBtn.Shortcut);   // perhaps only in the next month
        player.PlayAdventure();
        player.ReadOn();
    }

    public static void BackToTheMap(this Player player)
    {
        for (var moment = 0; WindowUI.IsMapCovered; moment++)
        {
            if (moment == MostMoments) throw new PlayException($"there is no way back to the map:\n{player.Look()}");
            player.Press(Key.Escape);
            player.Wait(0.5);
        }
    }

    /// <summary>Lets months end one after another, and answers what they bring.</summary>
    public static void LetPass(this Player player, int months)
    {
        for (var last = GameData.I.roundCount + months; GameData.I.roundCount < last; player.AnswerAll())
        {
            player.BackToTheMap();
            PlayerManager.Instance.ToNewRound(tipweight: false, isPlayerControl: true);
        }
    }

    /// <summary>Answers whatever is told and asked with what comes first, until nothing is going on any more.</summary>
    public static void AnswerAll(this Player player)
    {
        for (var moment = 0; !IsFree; moment++)
        {
            if (moment == MostMoments) throw new PlayException($"month {GameData.I?.roundCount} goes on and on:\n{player.Look()}");
            if (WindowUI.IsMapCovered) player.Press(answers[moment % answers.Length]);
            player.Wait(0.5);
        }
    }

    /// <summary>Saves the life, and gives the file.</summary>
    public static string Save(this Player player)
    {
        var saved = GameData.I.SaveAll();
        player.WaitUntil(() => saved.IsCompleted, "the save");
        if (!saved.Result) throw new PlayException("nothing can be saved");
        return SaveSlots.Newest(SaveSlots.FolderOf(GameData.I))!;
    }

    /// <summary>Goes on from a save.</summary>
    public static void Load(this Player player, string file)
    {
        DataManager.LoadGameFile(file);
        player.Host.Scenes.Load(Game.GameFlow.Game.Play);
        player.Host.Frame();
        player.WaitUntil(() => GameData.I != null && !LoadingWindow.IsCovering, $"loading {Path.GetFileName(file)}");
    }

    /// <summary>Saves, loads, and answers what has changed on the way.</summary>
    public static IReadOnlyList<string> Reload(this Player player)
    {
        if (!IsFree) throw new PlayException("something is going on");
        MissionPlaces.Restore();    // a load brings back the places that the player has fled from
        var before = player.Host.Records.Copy(GameData.I);
        player.Load(player.Save());
        var differences = Likeness.Differences(before, GameData.I);
        player.Wait(2);
        return [.. differences.Where(IsNoWorkOfLoads)];
    }

    /// <summary>
    /// At each load people find company and set out to meet it, and with an odd number of sects one draws an enemy anew. Anything
    /// else that differs afterwards is a fault.
    /// </summary>
    public static bool IsNoWorkOfLoads(string difference) => !WorkOfLoads().IsMatch(difference);

    [GeneratedRegex(@"\.enemySectId|\.npcCompanion|\.allCharacters\[\d+\]\."
        + "(companionGroupId|hasEvent|hasMoveTarget|moveTarget|moveIntent|stayRounds|currentPos)")]
    private static partial Regex WorkOfLoads();

    static void TakeFirstCell(this Player player)
    {
        for (var column = 1; column <= MostColumns && !player.TryClick($"{column}-1"); column++) { }
    }
}
