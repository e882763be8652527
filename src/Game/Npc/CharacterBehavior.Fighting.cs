namespace Canglan.Game.Npc;

/// How a person and the player fight, and what becomes of whoever loses.
partial class CharacterBehavior
{
    /// How far people flee from the player.
    const int Flight = 15;

    /// <summary>
    /// The player fights this person and whoever stands by them. Unless it is a spar, a beaten person flees, and a beaten player
    /// is robbed. True if the player won, as soon as they have seen the result.
    /// </summary>
    /// <param name="settle">The caller's own consequences. They follow at once when the fight is decided.</param>
    /// <param name="companions">The person may be among them.</param>
    public async Task<bool> OnFight(CombatType type, Action<bool>? settle = null, IEnumerable<Character>? companions = null,
        bool fleesAfterWin = true, bool hasLoot = true)
    {
        List<Character> enemies = [.. (companions ?? []).Prepend(character).Distinct()];
        var isSpar = type == CombatType.QieCuo;
        return await new Encounter(enemies, type, PlayerManager.Instance.GetCurrentPlaceType)
        {
            TrainingFactor = GetTrainingFactor(enemies.Max(enemy => enemy.WuXue())),
            Loot = isSpar || !hasLoot ? null : () => CharacterMgr.Instance.GenerateReward(character),
            BeforeResult = isWon =>
            {
                if (isSpar && isWon) GameData.I.characterEvent.winCount++;
                else if (!isSpar && !isWon) RobPlayer();
                else if (!isSpar && fleesAfterWin) Scatter(enemies);
                settle?.Invoke(isWon);
                return Task.CompletedTask;
            },
        }.Play();
    }

    /// <summary>How much is learned from somebody with that martial score.</summary>
    public static float GetTrainingFactor(int wuXue) => MathF.Pow(MathF.Pow(wuXue, 0.645f), 0.35f);

    /// <summary>The person says something to the player, who has to read it. They wait for a hint that is being read.</summary>
    public async Task Talk(string text)
    {
        character.MarkKnownToPlayer();
        if (!TalkMgr.IsReady) return;
        if (GuideWindow.IsReady) await GuideWindow.I.Closed();
        await TalkMgr.I.Say(character, text, isLeft: false);
    }

    /// <summary>Takes flight from the player, together with whoever is on the road with them.</summary>
    public void Flee()
    {
        if (NpcCompanionSystem.EscapeActiveGroup(character.characterId, Flight)) return;
        WorldActivity.InterruptCharacterActivity(this);
        Move(Flight);
    }

    static void Scatter(List<Character> enemies)
    {
        foreach (var enemy in enemies)
            if (CharacterMgr.Instance.GetCharacterById(enemy.characterId) is { } person
                && person.currentPos == GameData.I.currentPos) person.Flee();   // unless their company has taken them along
    }

    void RobPlayer()
    {
        MingBuPenaltyService.ConfiscateRandomMiJi(character);
        MingBuPenaltyService.ConfiscateRandomEquipment(character);
        PlayerManager.LoseItems(GameData.Player, "被夺去了");
        MingBuPenaltyService.TakeMoney(character);
    }
}
