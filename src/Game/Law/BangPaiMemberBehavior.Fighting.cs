/*
 * Runs a fight with a gang member from the player's attack to the gang window that follows a win.
 * Fight plays the encounter, and its BeforeResult callback settles a win through HandleCombatWin
 * before any last words are spoken. There the member either goes to prison, if a martial family is
 * the gang's enemy, or dies, which can unlock the ranks above. The field gratefulFamily carries
 * that choice on to LastWords and ShowPoliceThanksTalk.
 */
namespace Canglan.Game.Law;

/// How the player hunts a gang: whoever is beaten dies, and his end leads to the rank above.
partial class BangPaiMemberBehavior
{
    const string Place = "野外";
    const float ReputationDecay = 5;

    BangPaiData Gang => member.bangPaiData;

    /// <summary>The player attacks, which is no crime.</summary>
    public Task TryStartCombat() => member.IsAbout && IsInWorld ? Session.I.Act(Fight) : Task.CompletedTask;

    async Task Fight()
    {
        ConverstionWindow.I.Close();
        List<string> news = [];
        var isWon = await new Encounter([character], CombatType.Adventure, Place)
        {
            HasDefeatResult = false,
            Note = $"另得历练{member.rewardExp}、赏钱{member.rewardMoney}文",
            BeforeResult = isWon =>
            {
                // This must come before LastWords, which picks defeat or death words by the
                // gratefulFamily set in here. The news is kept until the gang window is open.
                if (isWon) news = HandleCombatWin();
                else member.Note(BangPaiMember.HasWon);
                return TalkMgr.I.Mutter(character, LastWords(isWon));
            },
        }.Play();
        if (!isWon) return;
        await ShowPoliceThanksTalk();
        BangPaiWindow.I.Show(Gang, next: Gang.GetRankAbove(member).FirstOrDefault(above => above is { hasFound: true, hasDead: false }));
        news.ForEach(MessageUI.Tell);
    }

    string LastWords(bool isPlayerWin)
    {
        var speaker = (BangPaiCharacter)character;
        return isPlayerWin
            ? BangPaiTalkMgr.GetTalkByType(
                speaker, gratefulFamily == null ? BangPaiTalkMgr.Death : BangPaiTalkMgr.Defeat, BangPaiTalkMgr.Defeat) ?? "哼……今日失手，他日再会。"
            : BangPaiTalkMgr.GetTalkByType(speaker, BangPaiTalkMgr.Victory, BangPaiTalkMgr.BeforeFight) ?? "你还差得远，回去再练练吧。";
    }

    /// <summary>Settles a victory at once. Answers what the player is to be told of it.</summary>
    public List<string> HandleCombatWin()
    {
        // Being found comes first, because Note writes nothing for a member whose hasFound is
        // false.
        BangPaiMgr.HandleMemberFound(member);
        GrantReward();
        if (TryHandleMartialFamilyEnemyBangPaiWin()) return [];
        HandleMemberKilled();
        List<string> news = [];
        foreach (var above in Gang.GetRankAbove(member))
        {
            // HandleMemberKilled has already unlocked whoever became free, so they can be revealed
            // by this same victory; the dead, the known and those still locked are passed over.
            if (above is not { hasDead: false, hasFound: false, hasSpawnedInWorld: true }) continue;
            BangPaiWorldSpawner.CreateCharacterForMember(above);
            BangPaiMgr.HandleMemberFound(above);
            above.Note(BangPaiMember.Walks);
            news.Add($"已发现{Colored(Gang.bangPaiName)}的{Colored(above.memberName)}");
        }
        BangPaiMgr.RefreshSigns();
        return news;

        static string Colored(string name) => $"<color={BehaviorMgr.COLOR_PLACE}>{name}</color>";
    }

    void GrantReward()
    {
        GameData.Player.AddLiLian(member.rewardExp);
        GameData.Player.money += member.rewardMoney;
    }

    void HandleMemberKilled()
    {
        // The log line needs the nearest city to the member's cell, so it is written before the
        // location becomes Nowhere.
        member.Note(BangPaiMember.HasLost);
        if (GameData.I.CurrentFollowMission == this) GameData.I.CurrentFollowMission = null;
        PlayerManager.Instance.currentCellCharacter.Remove(this);
        (member.characterEntity, member.hasDead, member.currentLocation) = (null, true, BangPaiMember.Nowhere);
        member.npcInfos = [];
        if (!Gang.deadMemberIds.Contains(member.memberId)) Gang.deadMemberIds.Add(member.memberId);
        // The loss scales with rank: a leader costs 5 * 100 / 100 = 5, a plain member 5 * 20 / 100
        // = 1.
        Gang.reputation -= ReputationDecay * BangPaiData.GetTypeWeight(member.type) / 100;
        // UnlockAbove looks at hasDead, so the death must be recorded by now, and it sets the
        // hasSpawnedInWorld flags before the spawner is called.
        Gang.UnlockAbove(member);
        BangPaiWorldSpawner.SpawnUnlockedMembers(Gang);
        BangPaiMgr.CheckBangPaiDestroyed(Gang);
        Host.Current.Log.Message($"[帮派系统] 帮派状态: {Gang.GetUnlockStatusDesc()}");
    }
}
