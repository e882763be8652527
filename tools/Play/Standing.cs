/*
 * Checks that a world stays sound when one life follows another. Standing.Now and Testament.Now
 * copy figures out of the running life, so that those of one life can still be compared once the
 * next has begun. FaultsOfAnHeir needs both from the predecessor, while FaultsOfTheWorld looks at
 * the live world alone. The checks are lazy and partly read the live game, so they must be
 * enumerated while the life in question is being played.
 */
using Canglan.Game.Characters;
using Canglan.Game.Factions;
using Canglan.Game.GameFlow;
using Canglan.Game.Law;

namespace Canglan.Play;

/// <summary>How far somebody has come in a world that others have lived in before.</summary>
readonly record struct Standing(string Name, int Month, float Days, int Lives, int Score, int Missions, int Rank, bool IsInPrison)
{
    /// <summary>
    /// Added to the month of the testament: a life that ends in month 100 is followed by one that
    /// begins in month 340.
    /// </summary>
    const int MonthsBetweenLives = 240;

    /// <summary>
    /// Needs a running life, since it reads GameData.I and its player without a check for null.
    /// </summary>
    public static Standing Now() => new(GameData.Player.cNamhe, GameData.I.roundCount, GameData.I.currentRoundLeft, GameData.I.lunHui,
        GameData.Player.WuXue(), GameData.I.currentMissions.Count, CharacterMgr.Instance.GetPlayerFixedRankIndex(),
        PlayerPrisonRoundService.IsPlayerInPrison);

    /// <summary>What is wrong in any life of a world in which every one has ended in the same sect.</summary>
    public static IEnumerable<string> FaultsOfTheWorld()
    {
        var (life, sect) = (GameData.I, GameData.I.sect);
        string[] gear = [.. life.lastLifeEquips.Select(piece => piece.sncCode)], past = [.. life.allHistortyC.Select(one => one.characterId)];
        // lunHui is taken as the number of lives that have ended, so the life being played must
        // not be among the names yet.
        if (past.Length != life.lunHui) yield return $"{life.lunHui} lives have left {past.Length} names";
        if (past.Distinct().Count() < past.Length) yield return "somebody has lived twice";
        if (gear.Distinct().Count() < gear.Length) yield return "an heirloom lies in two places";
        // A missing sect counts as no heads, which is right only while no life has ended.
        if ((sect?.chuanRenDatas.Count ?? 0) != life.lunHui) yield return $"{life.lunHui} lives, but {sect?.chuanRenDatas.Count} heads of the sect";
        // Anything but exactly one is reported, so a sect that is missing from the world is found
        // as well as one that is there twice.
        if (sect != null && life.worldData.allSects.Count(one => one.id == sect.id) != 1) yield return "the world doesn't know the sect once";
        if (life.worldData.allCharacters.DistinctBy(one => one.character.characterId).Count() < life.worldData.allCharacters.Count)
            yield return "somebody is there twice";
        if (CharacterMgr.Instance.cById[Character.CHRARCTER_ID] != GameData.Player) yield return "the world knows another player";
    }

    /// <summary>What is wrong with an heir who has just set out.</summary>
    public IEnumerable<string> FaultsOfAnHeir(Standing predecessor, Testament will)
    {
        if (Lives != predecessor.Lives + 1) yield return $"after {predecessor.Lives} lives come {Lives}";
        var born = will.Month + MonthsBetweenLives;
        // An heir must be looked at before any day is spent, because 30 days must be left of the
        // very month of birth.
        if ((Month, Days) != (born, 30)) yield return $"{Days} days are left of month {Month}, and the life began in {born}";
        // Without a sect the left side is null, which differs from any number, so that is reported
        // too.
        if (GameData.I.sect?.legacyPoint != will.Points) yield return $"the sect has {GameData.I.sect?.legacyPoint} points and not {will.Points}";
        // A negative rank stands for none here, so rank 0 is already a fault.
        if (Rank >= 0 || IsInPrison || GreatLife.HasErrand) yield return $"something of the last life goes on: {this}";
        if (GameData.Player.menPaiID != GameData.I.sect?.id) yield return "the heir doesn't belong to the sect";
        if (Session.I.RoundActions.Count > 0) yield return "somebody still waits for the one before";
    }

    public IEnumerable<string> FaultsOfAFirst()
    {
        if (this is not { Lives: 0, Month: 1 }) yield return $"{this} begins a world";
    }
}

/// <summary>What a life would leave to its sect if it ended now, and when that would be.</summary>
readonly record struct Testament(int Month, int Points)
{
    /// <summary>
    /// Must be taken before the life ends. With a sect, its points and those of inheriting are
    /// added, such as 50 and 20 to 70; without one, only the points of founding count.
    /// </summary>
    public static Testament Now() => new(GameData.I.roundCount,
        GameData.I.sect is { } sect ? sect.legacyPoint + LifeEnd.PointsOfInheriting : LifeEnd.PointsOfFounding);
}
