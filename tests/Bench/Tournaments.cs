/*
 * Sends ten new heroes of each title into each kind of tournament, in each of thirty new worlds,
 * and prints how many win everything and how many matches they win on average. MatchesWon plays
 * one tournament by duels until the hero loses or the bracket is won. World.Make replaces the
 * shared world, so only the lists in Print last from one world to the next.
 */
using Canglan.Game.Characters;
using Canglan.Game.Combat;
using Canglan.Game.Factions;
using Canglan.Game.GameFlow;

namespace Canglan.Bench;

/// <summary>
/// How often players of each title win all six matches of the four tournaments that come by themselves. Three strong people of a
/// world decide that, so only many worlds tell.
/// </summary>
static class Tournaments
{
    const int Worlds = 30, Times = 10;

    static readonly WuLinDaHuiType[] kinds = [WuLinDaHuiType.Low7, WuLinDaHuiType.Low5, WuLinDaHuiType.Low3, WuLinDaHuiType.High];

    public static void Print()
    {
        var titles = CharacterTypeMgr.Instance.allTitleAssets;
        // A cell is null until the first world fills it, and ends with 30 × 10 = 300 results.
        var won = new List<int>[titles.Count, kinds.Length];
        for (var world = 0; world < Worlds; world++)
        {
            World.Make();
            for (var title = 0; title < titles.Count; title++)
            {
                for (var kind = 0; kind < kinds.Length; kind++)
                    (won[title, kind] ??= []).AddRange(
                        Enumerable.Range(0, Times).Select(_ => MatchesWon(Fights.Hero(title), kinds[kind])));
            }
        }
        var names = kinds.Select(kind => WuLinDaHuiConfig.GetOrDefault(kind).DisplayName);
        Console.WriteLine($"\nTournaments in new worlds: all six matches won (matches won)\ntitle       {string.Join("  ", names)}");
        foreach (var (title, asset) in titles.Index())
            Console.WriteLine($"{asset.title}  {string.Join("  ", kinds.Select((_, kind) => Report(won[title, kind])))}");
    }

    /// <summary>
    /// 45 full wins among 300 results print as 15 %, followed by the average in brackets.
    /// </summary>
    static string Report(List<int> won) =>
        $"{won.Count(matches => matches == DaHuiBracket.Rounds) / (float)won.Count,4:0 %} {$"({won.Average():0.0})",-5}";

    static int MatchesWon(PlayerCharacter hero, WuLinDaHuiType kind)
    {
        GameData.I.playerCharacter = hero;
        var tournament = new WuLinDaHuiData { wuLinDaHuiData = kind, cityID = GameData.World.allCities[0].cityId };
        // A tournament without fighters counts as no match won and lowers the average.
        if (tournament.GetCharacters() is not { } fighters) return 0;
        var bracket = new DaHuiBracket(fighters);
        while (!bracket.IsWon && Fights.Duel(hero, bracket.CurrentPlayerTarget!.c!, CombatType.QieCuo).isPlayerWin)
        {
            bracket.WinMatch();
            if (!bracket.IsWon) bracket.PassOthers();
        }
        // The next heroes meet the same world, where these fighters would otherwise stay marked as
        // taken.
        foreach (var id in tournament.eventCharacters) CharacterMgr.Instance.GetCharacterById(id)!.hasEvent = false;
        return bracket.currentRound;
    }
}
