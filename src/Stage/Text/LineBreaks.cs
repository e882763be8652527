using System.Text;

namespace Canglan.Stage.Text;

/// <summary>Where a Chinese line may end: anywhere but inside a number or Latin word, or between a mark and its word.</summary>
static class LineBreaks
{
    const string NeverFirst = "，。！？；：、）》】」』”’…—·％%,.!?;:)]}›»～";
    const string NeverLast = "（《【「『“‘([{‹«#+−-";

    public static bool IsAllowed(Rune before, Rune after)
    {
        if (IsSpace(before)) return !IsSpace(after);
        if (IsSpace(after) || IsOneOf(NeverFirst, after) || IsOneOf(NeverLast, before)) return false;
        return !(IsWord(before) && IsWord(after));
    }

    public static bool IsSpace(Rune rune) => rune.Value is ' ' or '\t' or 0x3000;

    static bool IsWord(Rune rune) => rune.Value < 0x2E80 && (Rune.IsLetterOrDigit(rune) || IsOneOf(".,%_'/:-", rune));

    static bool IsOneOf(string marks, Rune rune) => rune.IsBmp && marks.Contains((char)rune.Value);
}
