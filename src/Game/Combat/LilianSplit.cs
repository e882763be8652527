namespace Canglan.Game.Combat;

/// <summary>Training points by the deeds that earned them, kept whole while their sum changes.</summary>
public static class LilianSplit
{
    public static int SumEntries(IEnumerable<(string Name, int Amount)> entries) => entries.Sum(entry => entry.Amount);

    /// <summary>Shares a total out as the entries stand to each other. Rounding favours the largest remainders.</summary>
    public static List<(string Name, int Amount)> AllocateByProportion(
        IReadOnlyList<(string Name, int Amount)> entries, int targetTotal)
    {
        var sum = SumEntries(entries);
        if (targetTotal <= 0 || sum <= 0) return [.. entries.Select(entry => (entry.Name, 0))];
        var shares = entries.Select(entry => Math.DivRem((long)targetTotal * Math.Max(0, entry.Amount), sum)).ToArray();
        var amounts = Array.ConvertAll(shares, share => (int)share.Quotient);
        var left = targetTotal - amounts.Sum();
        foreach (var i in Enumerable.Range(0, shares.Length).OrderByDescending(i => shares[i].Remainder).Take(left)) amounts[i]++;
        return [.. entries.Zip(amounts, (entry, amount) => (entry.Name, amount))];
    }
}
