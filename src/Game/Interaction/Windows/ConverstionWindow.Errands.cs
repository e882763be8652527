namespace Canglan.Game.Interaction;

/// What the player's errands lead to with this person.
partial class ConverstionWindow
{
    void AddErrands(CharacterBehavior person)
    {
        var id = person.character.characterId;
        CharacterReportMission?[] reports =
        [
            First<CharacterTeachLessonMission>(IsReady), First<CharacterRobItemMission>(IsReady),
            First<CharacterFindPersonMission>(IsReady), First<CharacterFindItemMission>(IsReady),
        ];
        foreach (var errand in reports.OfType<CharacterReportMission>()) AddDeed(errand.ReportName, () =>
        {
            Close();
            errand.ReportToGiver();
            return Task.CompletedTask;
        });
        if (First<CharacterTeachLessonMission>(errand => errand.targetNpcId == id && !errand.isTargetDefeated) is { } lesson) AddDeed("教训", () =>
        {
            Close();
            return lesson.StartTeachLessonFight(person);
        });
        if (First<CharacterDeliverLetterMission>(errand => errand.receiverNpcId == id) is { } letter) AddDeed("交付信函", async () =>
        {
            await letter.DeliverToReceiver(person);
            Close();
            LocalCharacterWindow.I.Close();
        });

        bool IsReady(CharacterReportMission errand) => errand.targetCharacterSnc == id && errand.IsReadyToReport();
    }

    void AddDeed(string text, Func<Task> deed) => AddButton(text, () => Session.I.Act(deed));

    static T? First<T>(Func<T, bool> fits) where T : CharacterMission => GameData.I.currentMissions.OfType<T>().FirstOrDefault(fits);
}
