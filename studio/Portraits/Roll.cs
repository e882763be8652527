/*
 * Pairs portrait names with the people to paint, one at a time as the caller asks; numbered names
 * count from 1, the cast from 0.
 */
using SkiaSharp;

namespace Canglan.Studio.Portraits;

/// <summary>Every portrait the game asks for by name.</summary>
static class Roll
{
    public static IEnumerable<(string Name, Person Person)> Everyone()
    {
        // The fifth man is a named speaker, so Cast.Man(4) is passed over here and that speaker is
        // left out below.
        for (int i = 1; i <= 25; i++) yield return ($"男_{i:00}", i == 5 ? Cast.Speakers["烬邪"] : Cast.Man(i - 1));
        for (int i = 1; i <= 24; i++) yield return ($"女_{i:00}", Cast.Woman(i - 1));
        for (int i = 1; i <= 8; i++) yield return ($"男B_{i:00}", Cast.Villain(i - 1, woman: false));
        for (int i = 1; i <= 8; i++) yield return ($"女B_{i:00}", Cast.Villain(i - 1, woman: true));
        foreach (var (name, person) in Cast.Speakers)
            if (name != "烬邪") yield return (name, person);
        string[] ranks = ["Leader", "ZeiShou", "TouMu", "Member"];
        // Gang 2 with rank 3 gives BangPai_3_Member and bandit 2 * 4 + 3 = 11.
        for (int gang = 0; gang < 10; gang++)
            for (int rank = 0; rank < 4; rank++)
                yield return ($"BangPai_{gang + 1}_{ranks[rank]}", Cast.Bandit(gang * 4 + rank));
    }
}
