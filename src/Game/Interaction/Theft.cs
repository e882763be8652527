/*
 * Carries out the whole theft in the constructor: counters, loot, history, mission progress and
 * the loss of goodwill are settled there, in that order. Show comes afterwards and only tells the
 * player how it went. IsCaught is left for the caller to act on.
 */
namespace Canglan.Game.Interaction;

/// <summary>One theft that was tried: what changes hands, who has noticed, and how they take it. All of it is true at once.</summary>
public sealed class Theft
{
    const float Furious = -50;
    const int GrudgeAfterSuccess = 20, GrudgeAfterFailure = 50, WitnessesGrudge = 3, LearnedByFailure = 2;

    readonly StealWindow.Outcome outcome;
    readonly Character victim;
    readonly ViewData? loot;
    readonly string? news;

    public Theft(CharacterBehavior person, StealWindow.Outcome outcome, ViewData wanted)
    {
        (this.outcome, victim) = (outcome, person.character);
        // Decided before BeNoticed lowers the relation, so it goes by how the victim felt until
        // now. At -40 the thief isn't caught, however large the grudge that follows; at -50 he is,
        // unless the theft was silent.
        IsCaught = !outcome.IsSilent && victim.RelationWithPlayer <= Furious;
        Count();
        if (outcome.IsSuccess)
        {
            var pockets = new Pockets(victim);
            (loot, news) = (wanted, pockets.Take(wanted));
            // No news from Take means that the wanted thing didn't change hands, and a blind reach
            // gets one more try. If that brings nothing either, news stays null: no history is
            // written for the loot, and Show skips the reward panel.
            if (news == null && pockets.ReachBlindly() is { } other) (loot, news) = (other, pockets.Take(other));
            if (news != null) GameData.I.AddHistory(news);
            // Counts for a success even when nothing changed hands.
            CharacterRobItemMission.TryRecordRobProgress(victim);
        }
        else
        {
            GameData.Player.OnGianJiYiExp(JiYiData.SHOUYI, LearnedByFailure);
            GameData.I.AddHistory($"从{victim.cNamhe}身上偷窃,偷窃失败!并且被发现了!");
            if (!IsCaught) GameData.I.AddHistory($"从{victim.cNamhe}身上偷窃,但他并未追究");
        }
        if (!outcome.IsSilent) BeNoticed();
    }

    /// <summary>Whoever hates the thief already won't let them go just so.</summary>
    public bool IsCaught { get; }

    /// <summary>Ends when the player has seen what they got.</summary>
    public async Task Show()
    {
        if (!outcome.IsSuccess)
        {
            MessageUI.Tell("偷窃失败!并且被发现了!");
            return;
        }
        // Loot is set together with news, so it can't be null here.
        if (news != null) await RewardPanel.I.Tell(news, [loot!]);
        MessageUI.Tell(outcome.IsSilent ? "神不知鬼不觉的搞定了" : "得手了，但被发现了!");
    }

    void Count()
    {
        var (crimes, lives) = (GameData.I.characterEvent, AchivementData.I);
        crimes.RecordSteal(victim.characterId);
        crimes.stealCount++;
        lives.stealCount++;
        if (outcome.IsSuccess) lives.stealsuccessCount++;
        victim.AddNpcMemory(NpcMemorySourceType.Player, (int)PlayerMemoryActionType.Steal);
    }

    void BeNoticed()
    {
        GameData.I.characterEvent.badFrame++;
        if (outcome.IsSuccess) Online.NetWorkPlyaerMgr.I.UnLockAc("faxian");
        victim.OnRelationChange(-(outcome.IsSuccess ? GrudgeAfterSuccess : GrudgeAfterFailure));
        // The victim has already lost 20 or 50 above; if they are in this list too, the 3 come on
        // top.
        foreach (var witness in PlayerManager.Instance.currentCellCharacter) witness.character.relationWithPlayer -= WitnessesGrudge;
        MessageUI.Tell($"此区域的角色与你的关系降低了{WitnessesGrudge}");
    }
}
