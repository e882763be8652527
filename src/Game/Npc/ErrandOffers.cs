namespace Canglan.Game.Npc;

/// <summary>
/// What somebody would have the player do this month. Those who trust the player ask for what they will owe a favour for, and the
/// first time they surely do; others send letters. Of each kind that earns a favour there is one at most.
/// </summary>
sealed class ErrandOffers(CharacterBehavior giver)
{
    const int MAX_CHARACTER_MISSION_COUNT = 4;

    /// <summary>From here on people ask for favours. That takes more than a friend.</summary>
    public const int Trusted = 20;

    readonly float relation = giver.character.relationWithPlayer;   // what others have told doesn't count here
    readonly List<CharacterMission> offers = [];
    readonly HashSet<Type> favours = [];
    bool hasRescue;

    bool IsFull => offers.Count >= MAX_CHARACTER_MISSION_COUNT;

    public List<CharacterMission> Generate()
    {
        var isFirstFavourDue = relation >= Trusted && !giver.HasTriggeredRenQingMissionOnce();
        var chance = Chance((relation < 0 ? 5 : 30) + Helper.Between(-10, 10));
        for (var tries = Helper.Between(3, 5) + (Helper.GetChance(20) ? 1 : 0); tries > 0; tries--)
            if (!IsFull && Helper.GetChance(Chance(chance + Helper.Between(-5, 5)))) OfferOne();
        if (isFirstFavourDue && (favours.Count > 0 || TryAdd(NewFavour()))) giver.MarkRenQingMissionOnce();
        return offers;
    }

    static int Chance(int percent) => Math.Clamp(percent, 1, 95);

    void OfferOne()
    {
        if (relation <= Trusted) TryAdd(NewSmallErrand());
        else if (!hasRescue && TryAdd(CharacterPrisonRescueMission.TryGenerate(giver))) hasRescue = true;
        else TryAdd(NewFavour());
    }

    bool TryAdd(CharacterMission? errand)
    {
        if (errand == null || IsFull) return false;
        if (errand.HasRenQing() && !favours.Add(errand.GetType())) return false;
        offers.Add(errand);
        return true;
    }

    CharacterMission? NewFavour() =>
        (FamilyCharacterHelper.IsFamilyMember(giver.character) ? CharacterFamilyCampMission.TryGenerate(giver) : null)
        ?? (giver.currentMenPaiID != "" ? CharacterSectCampMission.TryGenerate(giver) : null)
        ?? NewCommonFavour()
        ?? CharacterAdventureMission.TryGenerate(giver);

    CharacterMission? NewCommonFavour() => Host.Current.Random.Next(100) switch
    {
        < 50 => NewSearch() ?? NewLesson(),
        < 75 => NewLesson(),
        _ => NewRobbery(),
    } ?? NewSearch() ?? NewLesson() ?? NewRobbery();

    CharacterMission? NewSmallErrand() => Host.Current.Random.Next(100) switch
    {
        < 70 => NewLetter(),
        < 85 => NewLesson(),
        _ => NewRobbery(),
    } ?? NewLetter() ?? NewLesson() ?? NewRobbery();

    CharacterMission? NewSearch() => (Helper.GetChance(50) ? CharacterFindItemMission.TryGenerate(giver) : null)
        ?? CharacterFindPersonMission.TryGenerate(giver) ?? (CharacterMission?)CharacterFindItemMission.TryGenerate(giver);

    CharacterMission? NewLetter() => CharacterDeliverLetterMission.TryGenerate(giver);
    CharacterMission? NewLesson() => CharacterTeachLessonMission.TryGenerate(giver);
    CharacterMission? NewRobbery() => CharacterRobItemMission.TryGenerate(giver);
}
