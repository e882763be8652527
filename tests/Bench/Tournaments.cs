using Canglan.Game.Characters;
using Canglan.Game.Combat;
using Canglan.Game.Factions;
using Canglan.Game.GameFlow;

namespace Canglan.Bench;

/// <summary>How often players of each title win all six matches of the four tournaments that come by themselves.</summary>
static class Tournaments
{
    const int Times = 150;

    static readonly WuLinDaHuiType[] kinds = [WuLinDaHuiType.Low7, WuLinDaHuiType.Low5, WuLinDaHuiType.Low3, WuLinDaHuiType.High];

    public static void Print()
    {
        World.Make();
        var names = kinds.Select(kind => WuLinDaHuiConfig.GetOrDefault(kind).DisplayName);
        Console.WriteLine($"\nTournaments in a new world: all six matches won (matches won)\ntitle       {string.Join("  ", names)}");
        foreach (var (title, asset) in CharacterTypeMgr.Instance.allTitleAssets.Index())
            Console.WriteLine($"{asset.title}  {string.Join("  ", kinds.Select(kind => Report(title, kind)))}");
    }

    static string Report(int title, WuLinDaHuiType kind)
    {
        int[] won = [.. Enumerable.Range(0, Times).Select(_ => MatchesWon(Fights.Hero(title), kind))];
        return $"{won.Count(matches => matches == DaHuiBracket.Rounds) / (float)Times,4:0 %} {$"({won.Average():0.0})",-5}";
    }

    static int MatchesWon(PlayerCharacter hero, WuLinDaHuiType kind)
    {
        GameData.I.playerCharacter = hero;
        var tournament = new WuLinDaHuiData { wuLinDaHuiData = kind, cityID = GameData.World.allCities[0].cityId };
        if (tournament.GetCharacters() is not { } fighters) return 0;
        var bracket = new DaHuiBracket(fighters);
        while (!bracket.IsWon && Fights.Duel(hero, bracket.CurrentPlayerTarget!.c!, CombatType.QieCuo).isPlayerWin)
        {
            bracket.WinMatch();
            if (!bracket.IsWon) bracket.PassOthers();
        }
        foreach (var id in tournament.eventCharacters) CharacterMgr.Instance.GetCharacterById(id)!.hasEvent = false;
        return bracket.currentRound;
    }
}
