using Canglan.Game.Online;

namespace Canglan.Game.Factions;

/// <summary>
/// The player gives the rest of a life to a sect: a new one, or their own as its next head. What that life has won stays in the
/// world; its affairs end with it.
/// </summary>
public static class LifeEnd
{
    /// The martial scores that it takes.
    public const int ScoreToFound = 3000, ScoreToInherit = 2000;

    const int Foundation = 3000;
    const float WorthOfSectArts = 1.3f, BestManuals = 0.3f;

    static GameData Life => GameData.I;
    static PlayerCharacter Player => GameData.Player;

    /// <summary>The 秘传点 that a new sect would begin with.</summary>
    public static int PointsOfFounding => Math.Max(0, PointsOfInheriting - Foundation);

    /// <summary>The 秘传点 that the player's own sect would get.</summary>
    public static int PointsOfInheriting => Player.learnedGongFaDatas.Sum(PointsOf);

    /// <param name="perks">The ids of its first secrets.</param>
    public static void Found(string name, string style, IEnumerable<string> perks)
    {
        var points = PointsOfFounding;
        Retire();
        var sect = Life.sect = new()
        {
            id = Helper.GetSNCCode(), sectName = name, mainWuGong = style, part_01 = [.. perks], legacyPoint = points,
            sectCreater = Player.cNamhe, sectCreaterID = Player.characterId, currentLeaderID = Player.characterId,
            createTime = Life.roundCount,
        };
        Life.worldData.allSects.Add(sect);
        Life.worldData.RefreshSect();
        sect.OnFunded();
        sect.BuildNpcSectMiJiCollection(BestManuals);
        foreach (var person in CharacterMgr.Instance.Everybody)
            (person.character.renQingToPlayer, person.character.relationTagType) = (0, RelationTagType.None);
    }

    /// <summary>The player becomes the next head of their sect.</summary>
    public static void Inherit()
    {
        var sect = Life.sect!;
        sect.legacyPoint += PointsOfInheriting;
        sect.jingDianPoint = 0;
        sect.AddHistory($"{Markup.Plain(Player.cNamhe)}放弃江湖自在,将接替祖师衣钵,继续将门派发扬光大");
        Retire();
        sect.sectCreaterID = sect.currentLeaderID = Player.characterId;
        sect.chuanRenDatas.Add(new() { characterId = Player.characterId, characterName = Player.cNamhe });
    }

    /// <summary>What can be told of the life that ends, a line for each matter.</summary>
    public static IReadOnlyList<string> Biography(bool isFounder)
    {
        var (deeds, name) = (Life.characterEvent, Player.cNamhe);
        return
        [
            GameData.CurrentTimeText,
            isFounder ? $"{Life.sect!.sectName}由祖师{name}创立" : $"{name}继承祖师衣钵",
            $"如今{name}将余生尽奉武学传承",
            $"一生助人为乐{deeds.characterMissionCount}次　也获得好友赠物{deeds.giftCount}次",
            $"在江湖中曾被人寻仇{deeds.xunChou}次　又有{deeds.winCount}次交锋处于上风",
            $"早年间也做过{deeds.stealCount + deeds.rabCount}件见不得人的事",
            $"甚至有{deeds.mingBuCount}次名捕都找上门来",
            $"但为这个江湖惩奸除恶{deeds.missionCount}次以后　也终为自己正名",
        ];
    }

    /// <summary>Clears away whatever was still going on in that life, and answers what it leaves to the next.</summary>
    public static Legacy Settle()
    {
        Honour();
        (Life.characterEvent, Life.playerPrisonData) = (new(), new());
        (Session.I.FinalAction, Life.lastMainMission) = (null, "");
        Session.I.RoundActions.Clear();
        DropMissions();
        Life.Init();
        WarFogManager.Instance.InitWithData();
        EndActivities();
        return new(CraftsLeft(), Player.allLearndBooks);
    }

    static int PointsOf(GongFaData art) => (int)(art.Level / 10f * art.WuXue * (art.hasSect ? WorthOfSectArts : 1));

    /// <summary>The player is one of the past now, and the best of their gear lies somewhere in the world.</summary>
    static void Retire()
    {
        Life.lastLifeEquips.AddRange(Player.allWearEquips.Where(EquiomentData.IsWorn)!);
        Life.lastLifeEquips.AddRange(Player.equiomentData.Where(piece => piece.rarity >= (int)Rarity.ErPin));
        Player.characterId = "player_" + Helper.GetSNCCode();
        Life.allHistortyC.Add(Player);
        foreach (var person in CharacterMgr.Instance.Everybody)
        {
            person.character.relationWithPlayer = 0;
            person.character.shangBingRate.Clear();
        }
    }

    static void Honour()
    {
        var deeds = Life.characterEvent;
        Unlock("zhuansheng", ++Life.lunHui, 1, 2, 3);
        Unlock("jide", deeds.characterMissionCount, 100, 300, 500);
        Unlock("fumian", deeds.stealCount + deeds.rabCount, 100, 300, 500, 1000);

        static void Unlock(string achievement, int count, params ReadOnlySpan<int> steps)
        {
            for (var i = 0; i < steps.Length && count >= steps[i]; i++) NetWorkPlyaerMgr.I.UnLockAc($"{achievement}{i + 1}");
        }
    }

    static void DropMissions()
    {
        foreach (var place in Life.worldData.allAdventures.Where(Life.worldData.IsMissionBoundInteraction).ToArray())
            Life.worldData.OnAdventureExpired(place);
        Life.CurrentFollowMission = null;
        Life.currentMissions.Clear();
        AdventureSignManager.Instance.Refresh();
    }

    /// Twenty years later a fair would still stand there for a month, and every other one would be overdue at once.
    static void EndActivities()
    {
        var world = Life.worldData;
        foreach (var activity in world.sectActivities.Concat<WorldActivityData>(world.townActivities))
        {
            if (activity.IsOpen) WorldActivity.UnregisterInteraction(activity);
            ActivityCrowd.Release(activity);
        }
        world.sectActivities.Clear();
        world.townActivities.Clear();
        world.nextSectActivityRoundBySect.Clear();
        world.nextTownActivityRoundByCity.Clear();
    }

    /// <summary>Nobody inherits skill in fighting, and of learning only half.</summary>
    static OrderedDictionary<string, JiYiData> CraftsLeft()
    {
        var crafts = Host.Current.Records.Copy(Player.jiYiDic);
        foreach (var (id, craft) in crafts)
        {
            if (id == JiYiData.XUESHI) (craft.level, craft.exp) = (craft.level / 2, 0);
            else if (JiyiAssetMgr.Instance.allJiYiDic.GetValueOrDefault(id)?.isMartial == true) (craft.level, craft.exp) = (0, 0);
        }
        return crafts;
    }
}
