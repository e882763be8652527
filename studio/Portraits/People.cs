namespace Canglan.Studio.Portraits;

/// <summary>Everybody who has a face. A portrait's name is saved in games: never rename one.</summary>
static partial class People
{
    public static IReadOnlyList<Person> Known => [.. Men, .. Women, .. Dark, .. Speakers, .. Gangs];

    /// <summary>The many who live in the world, from the tables in Book.</summary>
    public static IReadOnlyList<Person> Crowd => field ??= [.. PersonReader.ReadAll()];

    public static IEnumerable<Person> Everyone => [.. Known, .. Crowd];
}
