/*
 * Adds coloured differences to an item description that is already written. BuildWithDelta makes
 * one table of numbers for each piece, then takes a key from every line with TryGetLineLabel and
 * looks it up in both. The keys must come out the same from the line and from
 * BuildStatsByLineLabel, so a change to the wording of the description or to a key has to be made
 * on both sides; a line whose key isn't found stays as it is.
 */
using Table = System.Collections.Generic.Dictionary<string, int>;

namespace Canglan.Game.Characters;

/// <summary>
/// Writes into a piece's description how each of its numbers differs from another piece's. It knows a line by how
/// <see cref="EquiomentData.GetDes"/> builds it.
/// </summary>
public static class EquipmentDetialDiffTextBuilder
{
    const string DeltaPositiveColor = TextColor.Green, DeltaNegativeColor = TextColor.Red;
    const string RichTextLineBreak = "\r\n", ColorEnd = "</color>";

    /// <param name="extraForgeLevel">How many forged attributes more than usual are in force on both.</param>
    public static string BuildWithDelta(
        string originText, EquiomentData viewing, EquiomentData? equipped, int extraForgeLevel = 0)
    {
        // Without a worn piece of the same type there is nothing to compare, and the text comes
        // back unchanged.
        if (!EquiomentData.IsWorn(equipped) || equipped.type != viewing.type) return originText;
        Table own = BuildStatsByLineLabel(viewing, extraForgeLevel), other = BuildStatsByLineLabel(equipped, extraForgeLevel);
        // A number that the other piece lacks counts as 0 there, so 12 shows (+12). What only the
        // other piece has isn't shown, since no line is added.
        return string.Join(RichTextLineBreak, originText.Split(RichTextLineBreak).Select(line =>
            TryGetLineLabel(line) is { } key && own.TryGetValue(key, out var value)
                ? WithDelta(line, value - other.GetValueOrDefault(key))
                : line));
    }

    static string WithDelta(string line, int delta)
    {
        // The difference goes behind the last colour tag, so it doesn't take on the colour of the
        // number. A line without such a tag stays unchanged.
        var end = line.LastIndexOf(ColorEnd, StringComparison.Ordinal);
        return delta == 0 || end < 0 ? line : line.Insert(end + ColorEnd.Length, " " + BuildDeltaRichText(delta));
    }

    /// <summary>
    /// A negative number brings its own minus sign; the plus has to be written.
    /// </summary>
    static string BuildDeltaRichText(int delta) =>
        delta > 0 ? $"<color={DeltaPositiveColor}>(+{delta}){ColorEnd}" : $"<color={DeltaNegativeColor}>({delta}){ColorEnd}";

    /// What a line is about, or null when it has no number to compare.
    static string? TryGetLineLabel(string line)
    {
        if (line.StartsWith('[')) return Between(line, "[", "]");
        if (line.Contains("[铭刻-"))    // first, since anything may stand in its maker's name
            return Between(line, "</b>", "<color=")?.Trim() is { Length: > 0 } attribute ? BuildMingKeKey(attribute) : null;
        // A line with [一]阶力量 +5 gives the key 锻造_一_力量.
        return Between(line, "[", "]阶") is { } step ? BuildForgeStageKey(step, Between(line, "]阶", " +") ?? "") : null;
    }

    /// Null when nothing stands between them.
    static string? Between(string line, string start, string end)
    {
        // IndexOf gives -1 for a missing start, which leaves from below the length of start; the
        // next line tests for that.
        var from = line.IndexOf(start, StringComparison.Ordinal) + start.Length;
        var to = from < start.Length ? -1 : line.IndexOf(end, from, StringComparison.Ordinal);
        return to > from ? line[from..to] : null;
    }

    static Table BuildStatsByLineLabel(EquiomentData piece, int extraForgeLevel)
    {
        var stats = new Table();
        // A piece of another kind has no numbers of its own here and gets just the shared ones
        // below.
        switch (piece)
        {
            case WeaponData weapon:
                Add("外功加持", weapon.waiAtt);
                Add("内功加持", weapon.neiAtt);
                break;
            case ArmorData armor:
                Add("外防加持", armor.waiDef);
                Add("内防加持", armor.neiDef);
                AddAttributes(armor.attAmounts);
                break;
            case JewelryData jewelry:
                Add(Localization.GetStr($"{jewelry.wuxingType}"), jewelry.count);
                AddAttributes(jewelry.attAmounts);
                break;
            case HorseData horse:
                Add("迅捷", horse.speed);
                Add("力量", horse.streath);
                Add("体力", horse.health);
                break;
        }
        foreach (var second in piece.secoundAtt) Add(Localization.GetStr(second.data), second.amount);
        // Only stages in force count: level 2 and 1 extra out of 5 forged attributes give 3. The
        // list's length is the upper bound.
        for (var i = 0; i < Math.Min(piece.qiangHuaLevel + extraForgeLevel, piece.intensifyAtts.Count); i++)
        {
            // The stage is part of the key, so the same attribute forged at two stages is compared
            // stage by stage.
            var (data, amount) = (piece.intensifyAtts[i].data, piece.intensifyAtts[i].amount);
            Add(BuildForgeStageKey(Localization.GetStr($"大写数字_{i}"), Localization.GetStr(data)), amount);
        }
        // Without a maker's name the piece counts as not inscribed, and its attAmount is left out.
        if (!piece.createrName.IsEmpty())
            Add(BuildMingKeKey(Localization.GetStr($"{piece.attAmount.att}")), piece.attAmount.addAmount);
        return stats;

        // Equal labels are summed: 3 from the piece itself and 4 from a second attribute make 7.
        void Add(string key, int amount) => stats[key] = stats.GetValueOrDefault(key) + amount;

        void AddAttributes(List<AttAmount> attributes)
        {
            foreach (var bonus in attributes) Add(Localization.GetStr($"{bonus.att}"), bonus.addAmount);
        }
    }

    /// <summary>
    /// The prefixes keep forged and inscribed numbers apart from a plain line about the same
    /// attribute.
    /// </summary>
    static string BuildForgeStageKey(string stage, string attLabel) => $"锻造_{stage}_{attLabel}";

    static string BuildMingKeKey(string attLabel) => $"铭刻_{attLabel}";
}
