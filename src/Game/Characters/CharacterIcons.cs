namespace Canglan.Game.Characters;

/// <summary>Which portraits people get: ordinary ones, and dark ones for enemies. True is a man.</summary>
public sealed class CharacterIcons : MonoSingleton<CharacterIcons>
{
    /// Nobody looks like one of so many who came before him, nor like the player.
    const int Apart = 100, EnemiesApart = 6;

    readonly Queue<string> lately = [], enemiesLately = [];
    readonly PortraitLists lists = Host.Current.Content.Read<PortraitLists>("CharacterIcons");

    /// <summary>The ordinary portraits, from which a player chooses theirs.</summary>
    public IReadOnlyList<string> Faces(bool gender) => gender ? lists.male : lists.female;

    public string GetSpriteId(bool gender) => Draw(Faces(gender), lately, Apart);
    public string GetSpriteIdBlack(bool gender) => Draw(gender ? lists.maleB : lists.femaleB, enemiesLately, EnemiesApart);

    static string Draw(IReadOnlyList<string> faces, Queue<string> lately, int apart)
    {
        string[] fresh = [.. faces.Except(lately).Where(face => face != GameData.I?.playerCharacter.iconID)];
        var face = fresh.Random();
        lately.Enqueue(face);
        if (lately.Count > apart) lately.Dequeue();
        return face;
    }
}
