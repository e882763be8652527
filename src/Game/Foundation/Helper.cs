namespace Canglan.Game.Foundation;

/// <summary>Rolls, identifiers and the few other helpers that every subsystem needs.</summary>
public static class Helper
{
    const string Alphabet = "qazwsxedcrfvtgbyhnujmikolp1234567890QAZWSXEDCRFVTGBYHNUJMIKOLP";
    const int CodeLength = 11, KB = 1 << 10, MB = 1 << 20;

    /// <summary>A chance in percent. It draws one of 101 values, so 100 can still fail.</summary>
    public static bool GetChance(int count) => Host.Current.Random.Next(101) < count;

    /// <summary>The same per mille, of 1001 values.</summary>
    public static bool GetChanceT(int count) => Host.Current.Random.Next(1001) < count;

    /// <summary>Any whole number from the least to the most, both included.</summary>
    public static int Between(int least, int most) => Host.Current.Random.Next(least, most + 1);

    /// <summary>A new identity for a person, a thing or a place.</summary>
    public static string GetSNCCode() => Host.Current.Random.GetString(Alphabet, CodeLength);

    /// <summary>A number that an id gives in every run, for what is to stay the same without being saved.</summary>
    public static uint HashKey(string id)
    {
        const uint Start = 2166136261, Prime = 16777619;
        return id.Aggregate(Start, (hash, unit) => (hash ^ unit) * Prime);
    }

    /// <summary>Whether less time than that has passed since then. A date in the future is left by a clock set back, and long ago.</summary>
    public static bool IsRecent(DateTime date, TimeSpan span) => DateTime.Now - date is var age && age >= TimeSpan.Zero && age < span;

    public static string FormatByte(long byteCount) =>
        byteCount > MB ? $"{byteCount / MB}MB" : byteCount > KB ? $"{byteCount / KB}KB" : $"{byteCount}b";

    /// <summary>Deletes a folder and says whether it is gone. What the system may have put inside is left alone.</summary>
    public static bool DeleteFiles(string path) => Files.DeleteFolder(path, name => name.Contains('$') || name.Contains("Boot"));
}
