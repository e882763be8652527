namespace Canglan.Game.Factions;

/// <summary>The titles within a sect: members have theirs for each step of the ladder, heads the one of their sect.</summary>
public sealed class SectTitleMapper
{
    readonly Dictionary<string, Title> ofMembers =
        Host.Current.Content.Rows<Title>("门派称号映射").ToDictionary(title => title.origin);

    readonly List<Title> ofLeaders = Host.Current.Content.Rows<Title>("门派掌门称号");

    /// <summary>The title of the ladder for whoever has no sect.</summary>
    public static string GetSectDisplayTitle(Character character)
    {
        if (character.menPaiID == "") return character.title;
        var titles = Host.Current.The(() => new SectTitleMapper());
        var title = GameData.World.GetSectById(character.menPaiID) is { } sect && IsLeader(character, sect)
            ? titles.ofLeaders[(int)(Helper.HashKey(sect.id) % titles.ofLeaders.Count)]
            : titles.ofMembers.GetValueOrDefault(character.title);
        return title?.For(character.gender) is { Length: > 0 } name ? name : character.title;
    }

    /// <summary>The founder is honoured like a head for life.</summary>
    public static bool IsLeader(Character character, Sect sect) =>
        character.characterId == sect.currentLeaderID || character.characterId == sect.sectCreaterID;

    /// <summary>A row of either file. Those of heads have no origin.</summary>
    public sealed class Title
    {
        public string origin = "", male = "", female = "";

        /// <summary>Where only one was written, it is everybody's.</summary>
        public string For(bool isMale) => (isMale ? male : female) is { Length: > 0 } own ? own : male + female;
    }
}
