/*
 * Creates an errand to free a prisoner, and completes it when CompleteRescue is told who was
 * freed. TryGenerate prefers those close to the giver, lengthens a short sentence and saves the
 * prisoner's id, name, city and remaining months. Prisoners are gathered from the cities' lists,
 * which therefore have to agree with each person's own state. The rescue is matched to its errand
 * by the prisoner's id.
 */
namespace Canglan.Game.Missions;

/// <summary>Somebody sits in a town's prison who is dear to the giver.</summary>
[MessagePackObject(true)]
public sealed class CharacterPrisonRescueMission : CharacterMission
{
    const int MinRescuePrisonMonths = 12;

    public string rescueTargetId = "", rescueTargetName = "", rescueTargetTitle = "", rescueCityId = "";

    /// What was left of the sentence when the giver asked.
    public int rescuePrisonMonths;

    [IgnoreMember] public override string TargetId => rescueTargetId;

    /// <summary>
    /// Evaluated afresh at each use. An id in a city's list is not enough: the person must also be
    /// living, in prison by their own record, and not functional.
    /// </summary>
    static IEnumerable<CharacterBehavior> Prisoners => GameData.World.cityDatas.Values
        .SelectMany(city => city.prisonNpcIds).Distinct().Select(Find).OfType<CharacterBehavior>()
        .Where(person => person.IsInPrison() && !FunctionalCharacterHelper.IsFunctional(person.character));

    /// <summary>Whoever is asked for stays in prison for another year, so that there is time.</summary>
    public static CharacterPrisonRescueMission? TryGenerate(CharacterBehavior giver)
    {
        if (PickRescueTarget(giver) is not { } prisoner) return null;
        // Changes the prisoner in the world, not just the errand: 5 months left become 12, while
        // 20 stay 20.
        prisoner.SetPrisonMonths(Math.Max(prisoner.GetPrisonMonths(), MinRescuePrisonMonths));
        // Read after the sentence was raised, so the errand saves the new number of months.
        var (character, months) = (prisoner.character, prisoner.GetPrisonMonths());
        // First throws if no city lists the prisoner. It relies on the pick having come from these
        // same lists, and on SetPrisonMonths leaving them as they are.
        var city = GameData.World.cityDatas.Values.First(city => city.prisonNpcIds.Contains(character.characterId));
        var errand = Ask(giver, new CharacterPrisonRescueMission
        {
            rescueTargetId = character.characterId, rescueTargetName = character.cNamhe, rescueTargetTitle = character.title,
            rescueCityId = city.cityId, rescuePrisonMonths = months, targetLoc = city.loc,
        }, "解救囚徒", "解救被关押的江湖人士");
        // One less than the sentence, in place of the lifetime Ask drew: 12 months left give 11.
        errand.exsitTime = months - 1;
        return errand;
    }

    /// <summary>The player has freed somebody.</summary>
    public static void CompleteRescue(Character prisoner) => GameData.I.currentMissions.OfType<CharacterPrisonRescueMission>()
        .FirstOrDefault(errand => errand.rescueTargetId == prisoner.characterId)?.MissionComplet();

    public override Sprite? GetIcon() => SpriteMgr.GetSprite("miss_pick") ?? base.GetIcon();

    /// <summary>
    /// The chance is worked out anew at each reading, and the line stays blank when the id is
    /// unknown.
    /// </summary>
    public override string GetSubdes() =>
        CharacterMgr.Instance.GetCharacterById(rescueTargetId) is { } prisoner
            ? $"营救成功率{PrisonRescue.CalculateRescueChance(prisoner.character)}%"
            : "";

    public override string GetDes() => GameData.World.cityDatas.GetValueOrDefault(rescueCityId)?.CityName is { } city
        ? $"受托营救{rescueTargetName}，其被关押在{city}。"
        : $"受托营救{rescueTargetName}，设法潜入监狱将其救出。";

    /// Family first, then the same sect.
    static CharacterBehavior? PickRescueTarget(CharacterBehavior giver)
    {
        // Listed once, so that all the picks below choose among the same people.
        List<CharacterBehavior> prisoners = [.. Prisoners.Where(person => person != giver)];
        var (family, sect) = (FamilyCharacterHelper.GetFamilyId(giver.character), giver.currentMenPaiID);
        // A later group is tried only if the one before is empty: a single relative goes before
        // five fellows of the sect. Givers without family or sect skip that step, or they would
        // match everybody else who has none.
        return Pick(person => family != "" && FamilyCharacterHelper.GetFamilyId(person.character) == family)
            ?? Pick(person => sect != "" && person.currentMenPaiID == sect)
            ?? prisoners.Random();

        CharacterBehavior? Pick(Predicate<CharacterBehavior> isDear) => prisoners.FindAll(isDear).Random();
    }
}
