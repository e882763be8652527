/*
 * Changes a member's learned arts and manuals in place. One method fills in missing kinds of art,
 * the other swaps a share of arts and manuals for newly generated ones that the family adopts. The
 * swap keeps the kind and passes on the grade of what it replaces, while the level reached follows
 * from the member's title.
 */
namespace Canglan.Game.Factions;

partial class CharacterMgrMartialFamily
{
    const float ReplacedShare = 0.3f;

    /// <summary>Teaches a member the kinds of art that they lack: one to fight, one for the body, one for the feet.</summary>
    static void EnsureMemberBaseGongFaTypes(Character member)
    {
        var (known, arts) = (member.learnedGongFaDatas, GongFaGenerate.Instance);
        // The grade of one random known art serves for all additions, and Qipin if nothing is
        // known. It is drawn before the list grows.
        var rarity = (int)(known.Random()?.rarity ?? Rarity.Qipin);
        if (!known.Exists(art => art is WuGongData)) known.Add(arts.GetWuGong(rarity, "no", 0));
        if (!known.Exists(art => art is LianTiData)) known.Add(arts.GetLianTi(rarity, Random.Next(2, 15)));
        if (!known.Exists(art => art is QingGongData)) known.Add(arts.GetQingGong(rarity, Random.Next(2, 15)));
    }

    /// <summary>Three in ten of a member's arts and manuals, counted for each grade, become arts of the family.</summary>
    static void ReplaceMemberGongFaWithFamily(Character member, MartialFamilyData family)
    {
        var (known, manuals) = (member.learnedGongFaDatas, member.allMiji);
        // Arts and manuals share this one set of names, which goes along with each adoption.
        HashSet<string> usedNames = [.. known.Select(art => art.dataName), .. manuals.Select(manual => manual.itemName)];
        for (var grade = Rarity.Qipin; grade <= Rarity.Yipin; grade++)
        {
            // The grades are copied to an array first, since writing to a list while enumerating
            // it would throw. Places stay valid because arts are replaced, not removed.
            foreach (var place in Chosen([.. known.Select(art => art.rarity)]))
                known[place] = CreateFamilyGongFa(known[place]);
            foreach (var place in Chosen([.. manuals.Select(manual => manual.gongFaData.rarity)]))
                manuals[place].gongFaData = CreateFamilyGongFa(manuals[place].gongFaData);

            IEnumerable<int> Chosen(Rarity[] grades)
            {
                int[] places = [.. Enumerable.Range(0, grades.Length).Where(place => grades[place] == grade)];
                Random.Shuffle(places);
                // Rounding decides for small numbers: one art of a grade gives 0.3 and none is
                // replaced, two give 0.6 and one is, ten give three.
                return places.Take((int)MathF.Round(places.Length * ReplacedShare));
            }
        }

        GongFaData CreateFamilyGongFa(GongFaData template)
        {
            var (rarity, level) = ((int)template.rarity, template.Level);
            GongFaData art = template switch
            {
                LianTiData => GongFaGenerate.Instance.GetLianTi(rarity, level),
                QingGongData => GongFaGenerate.Instance.GetQingGong(rarity, level),
                _ => MartialFamilyData.NewWuGong(rarity, level),
            };
            art.gongFaID = $"GongFa_family_{Helper.GetSNCCode()}";
            family.Adopt(art, usedNames);
            // The template's Level only feeds the generator; this one depends on the title's
            // index: 10 above 8, 6 to 9 from 5 to 8, otherwise 3 to 6.
            art.CurrentLevel = GetFamilyGongFaLevelByTitle(member);
            return art;
        }
    }

    /// <summary>The higher a member stands, the better they know the family's arts.</summary>
    static int GetFamilyGongFaLevelByTitle(Character member) => CharacterTypeMgr.Instance.GetIndex(member.originTitle) switch
    {
        > 8 => 10,
        > 4 => Random.Next(6, 10),
        _ => Random.Next(3, 7),
    };
}
