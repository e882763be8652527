/*
 * Active filters out those who can't join, rolls the chances and lets the world pick a sect. Join
 * then changes the person, spreads the news and tells CharacterMgr last, when sect, arts and title
 * are all in place.
 */
namespace Canglan.Game.Npc;

/// <summary>Somebody without a sect joins one: rarely for no reason, more often after a defeat.</summary>
public sealed class FindingSectAction : CharacterAction
{
    /// <summary>
    /// The chance after a defeat is in percent, the other per thousand: 5 in 100 against 3 in 1000.
    /// </summary>
    const int ChanceAfterDefeat = 5, ChancePerMille = 3, TimeToLearn = 12;

    protected override void Active()
    {
        if (!FunctionalCharacterHelper.CanJoinFaction(character) || character.menPaiID != "") return;
        var hasChoice = GameData.World.allSects.Count > 1;
        var isBeaten = Helper.GetChance(ChanceAfterDefeat) && behavior.recentLose > 0 && hasChoice;
        // A beaten person whose first roll fails still has the rare chance, but then the news
        // names no defeat.
        if (!isBeaten && !(Helper.GetChanceT(ChancePerMille) && hasChoice)) return;
        // Added to what is left, so 3 becomes 15. CountDown takes off one a month.
        behavior.recentLearned += TimeToLearn;
        if (GameData.World.GetSectById(GameData.World.GetSectID()) is { } sect) Join(sect, isBeaten);
    }

    /// <summary>The news of it. A martial family's name stands before that of its member.</summary>
    public static string BuildJoinSectContent(Character character, string baseText)
    {
        // Without a family, or with one that has no name, the text comes back unchanged. Otherwise
        // every occurrence of the member's name gets the family's before it.
        var id = FamilyCharacterHelper.GetFamilyId(character);
        var family = GameData.World.martialFamilies.Find(family => id != "" && family.familyId == id)?.familyName;
        return family.IsEmpty() ? baseText
            : baseText.Replace(character.cNamhe, $"<color={BehaviorMgr.COLOR_FAMILY}>{family}</color>的{character.cNamhe}");
    }

    void Join(Sect sect, bool isBeaten)
    {
        character.menPaiID = sect.id;
        LearnItsArts(sect);
        character.Refresh();
        character.RefresTitle();
        var reason = isBeaten ? "最近遭遇挫折,痛定思痛" : "";
        var news = BuildJoinSectContent(character, $"听闻{character.cNamhe}{reason},已拜入“{sect.sectName}”门下,并学得一套秘传武功");
        MessageUI.Tell(news);
        sect.AddHistory(news);
        GameData.I.AddHistory(news);
        CharacterMgr.Instance.OnCharacterJoinSect(behavior);
    }

    /// New arts of each kind, and a lesson for each in one of the arts that they know already.
    void LearnItsArts(Sect sect)
    {
        const int Mastered = 10;
        var arts = GongFaGenerate.Instance;
        // A copy, since new arts are added to the list below and must not be drawn from or counted
        // themselves.
        GongFaData[] known = [.. character.learnedGongFaDatas];
        // Half the known arts, divided by three and rounded up: 0 or 1 art gives no lesson, 2 to 7
        // give one, 8 to 13 give two. Each lesson adds three arts, one of each kind.
        var lessons = (known.Length / 2 + 2) / 3;
        foreach (var learn in new Func<int, GongFaData>[]
        {
            rarity => arts.GetWuGong(rarity, sect.mainWuGong, Mastered),
            rarity => arts.GetLianTi(rarity, Mastered),
            rarity => arts.GetQingGong(rarity, Mastered),
        })
            foreach (var art in known.Take(lessons))
            {
                // The rarity comes from a random known art, not necessarily the one that goes to
                // the sect here.
                character.learnedGongFaDatas.Add(learn((int)known.Random().rarity));
                art.ToSect(sect.id);
            }
    }
}
