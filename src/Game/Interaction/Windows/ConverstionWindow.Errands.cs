/*
 * Adds a main button for each kind of errand that has something to do with this person. AddDeed
 * takes the first current mission of its type that passes the test, and AddReport uses it for
 * errands that are ready to be reported to them. Show calls AddErrands last, so these buttons
 * stand below the others.
 */
namespace Canglan.Game.Interaction;

/// What the player's errands lead to with this person.
partial class ConverstionWindow
{
    void AddErrands(CharacterBehavior person)
    {
        var id = person.character.characterId;
        AddReport<CharacterTeachLessonMission>("复命(教训)", id);
        AddReport<CharacterRobItemMission>("复命(夺取)", id);
        AddReport<CharacterFindPersonMission>("复命(寻人)", id);
        AddReport<CharacterFindItemMission>("复命(寻物)", id);
        AddDeed<CharacterTeachLessonMission>("教训", errand => errand.targetNpcId == id && !errand.isTargetDefeated, errand =>
        {
            Close();
            return errand.StartTeachLessonFight(person);
        });
        AddDeed<CharacterDeliverLetterMission>("交付信函", errand => errand.receiverNpcId == id, async errand =>
        {
            // The windows close only once the delivery is over.
            await errand.DeliverToReceiver(person);
            Close();
            LocalCharacterWindow.I.Close();
        });
    }

    void AddReport<T>(string name, string id) where T : CharacterReportMission =>
        AddDeed<T>(name, errand => errand.targetCharacterSnc == id && errand.IsReadyToReport(), errand =>
        {
            Close();
            errand.ReportToGiver();
            return Task.CompletedTask;
        });

    /// <summary>For the first errand that fits.</summary>
    void AddDeed<T>(string name, Func<T, bool> fits, Func<T, Task> deed) where T : CharacterMission
    {
        // The errand is found when the button is made, and the click works on that same one. With
        // two that fit, only the first gets a button.
        if (GameData.I.currentMissions.OfType<T>().FirstOrDefault(fits) is { } errand)
            AddButton(name, () => Session.I.Act(() => deed(errand)), isMain: true);
    }
}
