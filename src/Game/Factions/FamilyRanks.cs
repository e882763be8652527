namespace Canglan.Game.Factions;

/// <summary>How high the members of a new family stand: most in the middle of the title ladder, a few at its ends.</summary>
public static class FamilyRanks
{
    public const string Lowest = "习武布衣", Highest = "在世传奇";

    const int MiddleWeight = 3, FewestHighest = 2, FewestLowest = 1, MostRounds = 10;

    /// <summary>A step of the ladder, counted from 1, for each member.</summary>
    public static int[] Draw(int members) =>
        Draw(members, CharacterTypeMgr.Instance.GetIndex(Lowest) + 1, CharacterTypeMgr.Instance.GetIndex(Highest) + 1);

    public static int[] Draw(int members, int low, int high)
    {
        var random = Host.Current.Random;
        var (firstMiddle, firstHigh) = Bands(low, high);
        var all = Enumerable.Range(low, high - low + 1);
        int[] weighted = [.. all.SelectMany(step => Enumerable.Repeat(step, IsMiddle(step) ? MiddleWeight : 1))];
        int[] steps = [.. Enumerable.Range(0, members).Select(_ => weighted.Random())];
        Ensure(high, FewestHighest);
        Ensure(low, FewestLowest);
        for (var round = 0; round < MostRounds && firstMiddle < firstHigh; round++)
        {
            var middle = steps.Count(IsMiddle);
            if (steps.Count(step => step < firstMiddle) >= middle) MoveToMiddle(steps.Where(step => step < firstMiddle).Max());
            else if (steps.Count(step => step >= firstHigh) >= middle) MoveToMiddle(steps.Where(step => step >= firstHigh).Min());
            else break;
        }
        random.Shuffle(steps);
        return steps;

        bool IsMiddle(int step) => step >= firstMiddle && step < firstHigh;

        void Ensure(int wanted, int count)
        {
            for (var i = 0; i < steps.Length && steps.Count(step => step == wanted) < count; i++)
                if (steps[i] != high) steps[i] = wanted;
        }

        void MoveToMiddle(int from) => steps[Array.IndexOf(steps, from)] = random.Next(firstMiddle, firstHigh);
    }

    /// <summary>Where the middle and the top begin: after a fifth and after four fifths of the way up.</summary>
    public static (int Middle, int High) Bands(int low, int high)
    {
        var way = high - low;
        var (lowMax, highMin) = (low + Part(0.2f), low + Part(0.8f));
        return highMin > lowMax ? (lowMax + 1, highMin) : (low + 1, high);

        int Part(float share) => Math.Max(1, (int)MathF.Round(way * share));
    }
}
