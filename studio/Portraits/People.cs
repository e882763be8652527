namespace Canglan.Studio.Portraits;

/// <summary>Everybody who has a face. A portrait's name is saved in games: never rename one.</summary>
static partial class People
{
    public static IReadOnlyList<Person> Everyone => [.. Men, .. Women, .. Dark, .. Speakers, .. Gangs];
}
