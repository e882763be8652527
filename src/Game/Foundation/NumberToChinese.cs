/*
 * Spells a whole number in Chinese numerals, walking its decimal digits from the highest place and
 * adding units in groups of four.
 */
using System.Text;

namespace Canglan.Game.Foundation;

public static class NumberToChinese
{
    const string Numerals = "零一二三四五六七八九";
    static readonly string[] Units = ["", "十", "百", "千"];

    /// <summary>How a number is read: 15 is 十五, 10011 is 一万零一十一. A negative one has no reading.</summary>
    public static string ConvertToChinese(int number)
    {
        if (number <= 0) return number == 0 ? "零" : "";
        var text = new StringBuilder();
        var digits = number.ToString();
        var gap = false;
        for (var i = 0; i < digits.Length; i++)
        {
            var place = digits.Length - 1 - i;
            if (digits[i] == '0') gap = true;
            else
            {
                // A run of zeros gives one 零, written only before the next other digit, so zeros
                // at the end stay silent.
                if (gap) text.Append('零');
                text.Append(Numerals[digits[i] - '0']).Append(Units[place % 4]);
                gap = false;
            }
            if (place == 8) text.Append('亿');
            // Skipped when the four digits of this group are all 0: 100000000 is 一亿, not 一亿万.
            if (place == 4 && number / 1_0000 % 1_0000 != 0) text.Append('万');
        }
        // Only a leading 一十 is shortened: 100000 is 十万, but 110 stays 一百一十.
        return text.ToString() is ['一', '十', ..] reading ? reading[1..] : text.ToString();
    }
}
