namespace Canglan.Game.Npc;

/// <summary>
/// What somebody would have the player do this month. Friends ask for what they will owe a favour for, and the first time they
/// surely do; others send letters. Of each kind that earns a favour there is one at most.
/// </summary>
sealed class ErrandOffers(CharacterBehavior giver)
{
    const int MAX_CHARACTER_MISSION_COUNT = 4;
    const float Friend = 20;

    readonly float relation = giver.character.relationWithPlayer;   // what others have told doesn't count here
    readonly List<CharacterMission> offers = [];
    readonly HashSet<Type> favours = [];
    bool hasRescue;

    bool IsFull => offers.Count >= MAX_CHARACTER_MISSION_COUNT;

    static ErrandMakers Makers => ErrandMakers.I;

    public List<CharacterMission> Generate()
    {
        var isFirstFavourDue = relation >= Friend && !giver.HasTriggeredRenQingMissionOnce();
        var chance = Chance((relation < 0 ? 5 : 30) + Helper.Between(-10, 10));
        for (var tries = Helper.Between(3, 5) + (Helper.GetChance(20) ? 1 : 0); tries > 0; tries--)
            if (!IsFull && Helper.GetChance(Chance(chance + Helper.Between(-5, 5)))) OfferOne();
        if (isFirstFavourDue && (favours.Count > 0 || TryAdd(NewFavour()))) giver.MarkRenQingMissionOnce();
        return offers;
    }

    static int Chance(int percent) => Math.Clamp(percent, 1, 95);

    void OfferOne()
    {
        if (relation <= Friend) TryAdd(NewSmallErrand());
        else if (!hasRescue && TryAdd(Makers.PrisonRescue(giver))) hasRescue = true;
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
        (FamilyCharacterHelper.IsFamilyMember(giver.character) ? Makers.FamilyCamp(giver) : null)
        ?? (giver.currentMenPaiID != "" ? Makers.SectCamp(giver) : null)
        ?? NewCommonFavour()
        ?? Makers.Adventure(giver);

    CharacterMission? NewCommonFavour() => Host.Current.Random.Next(100) switch
    {
        < 50 => NewSearch() ?? Makers.TeachLesson(giver),
        < 75 => Makers.TeachLesson(giver),
        _ => Makers.RobItem(giver),
    } ?? NewSearch() ?? Makers.TeachLesson(giver) ?? Makers.RobItem(giver);

    CharacterMission? NewSearch() =>
        (Helper.GetChance(50) ? Makers.FindItem(giver) : null) ?? Makers.FindPerson(giver) ?? Makers.FindItem(giver);

    CharacterMission? NewSmallErrand() => Host.Current.Random.Next(100) switch
    {
        < 70 => Makers.DeliverLetter(giver),
        < 85 => Makers.TeachLesson(giver),
        _ => Makers.RobItem(giver),
    } ?? Makers.DeliverLetter(giver) ?? Makers.TeachLesson(giver) ?? Makers.RobItem(giver);
}
