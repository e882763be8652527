/*
 * Hands over what waits on the goal cell. OnGetFinal marks the place as won, then sends camps and
 * missions without extra rewards their own ways. Otherwise it queues the words of the find, lets
 * HandleNormalFinalReward give or queue the prize, and queues the collecting last. Scenes queued
 * with Then play in the order of the calls, so that order is what the player sees. The constructor
 * settles currentFinalReward, which only the test console changes later.
 */
namespace Canglan.Game.Exploration;

/// The prize at the end.
partial class DiscoverMap
{
    const string MiJi = "秘籍", LiLian = "历练", Equipment = "装备", Book = "书籍", Mount = "坐骑", Catalysts = "素材引子";
    const string Depart = "起身离去";
    const float LearnedByPrize = 3;

    /// How often each kind of prize waits, and what it is called at first sight.
    static readonly (string Kind, float Chance, string Name)[] finalReward =
    [
        (Catalysts, 0.207f, "珍稀素材"), (LiLian, 0.207f, "一番机缘"), (MiJi, 0.207f, "上乘秘籍"), (Book, 0.08f, "珍本书籍"),
        (Equipment, 0.207f, "上等装备"), (Mount, 0.092f, "良驹"),
    ];

    static readonly string[] finalRewardTalkTemplates =
    [
        "尘封之处忽然一亮，你看见{reward}安静地躺在眼前。", "拨开尘土，真正的大奖现身——{reward}。", "机关尽散，{reward}终于露出真容。",
        "一路奔波至此，总算寻到{reward}。", "石室深处有微光涌动，{reward}就在其中。",
    ];

    /// <summary>The kind of prize that waits here.</summary>
    public string currentFinalReward { get; private set; }

    void OnGetFinal()
    {
        // Set before anything else: from here on OpenSearch is null, so leaving without collecting
        // no longer fails the search, and outside camps IsLostByLeaving is true.
        currentQiYuData?.moreDatas.Set(RenQingMissionKeys.DiscoveryFinalReward, "1");
        if (IsEnemyCampDiscover) HandleCampFinalReward();
        else if (BoundMission is { DisableExtraRewards: true } mission) Then(() => ReachGoal(mission));
        else
        {
            // Read before HandleNormalFinalReward, which takes the treasure out of the place at
            // once. Without a treasure the name comes from the table, and a kind missing there
            // stands for itself.
            var treasure = (currentQiYuData as SectTreasureQiYuData)?.treasureEquipment;
            var name = treasure != null ? Colored(treasure.nAme, (Rarity)treasure.rarity)
                : finalReward.FirstOrDefault(prize => prize.Kind == currentFinalReward).Name ?? currentFinalReward;
            Then(() => screen.Say(finalRewardTalkTemplates.Line().Replace("{reward}", name)));
            // A prize that couldn't be given teaches nothing, but the collecting below is still
            // queued.
            if (HandleNormalFinalReward()) LearnFromPrize();
            Then(async () =>
            {
                // If the answer is no, the maze stays open and the player can walk on.
                if (await screen.CollectRewards("大奖已得", tempReward)) Close(collects: true);
            });
        }
    }

    /// <summary>For the test console: the prize is a book, here and now. False in a camp, and while something else is going on.</summary>
    public bool DebugTriggerFinalBookRewardChoice()
    {
        // Act silently drops a deed while busy, so this is asked first; otherwise true would be
        // returned for nothing.
        if (IsOver || IsBusy || IsEnemyCampDiscover) return false;
        Session.I.Flows.Start(() => Act(() =>
        {
            // The kind stays changed, so the goal will hold a book too if the player gets there
            // later.
            currentFinalReward = Book;
            HandleNormalFinalReward();
        }));
        return true;
    }

    /// <summary>
    /// Raises the same skill from which StartingEnergy reckons the strength for later mazes: level
    /// 9 adds 2 * 3 = 6 before the doubling.
    /// </summary>
    void LearnFromPrize()
    {
        Player.OnGianJiYiExp(JiYiData.KANTAN, LearnedByPrize);
        AddContent($"勘探技艺经验+{LearnedByPrize}");
    }

    /// <summary>Gives what can be given at once, and lets the player choose the rest. False if there is no such thing.</summary>
    bool HandleNormalFinalReward()
    {
        var grade = (int)currentData.targetRarity;
        switch (currentFinalReward)
        {
            case MiJi:
                Then(() => ChooseWuXing(new(GongFaGenerate.Instance.GetWuGong(grade, "no", 0))));
                return true;
            case LiLian:
                var amount = 2 * GameData.I.LiLianAmount;
                Player.AddLiLian(amount);
                rewardCards.Add(LiLian);
                AddContent($"获得{amount}历练");
                Tip("在走过一条狭长的道路后，你发现一块刻满前朝古文的石碑，一开始你似乎并不能看懂，当盯了一会儿后突然这些文字在你眼前形成了独特的排列，"
                    + $"你似乎领悟到了很多奥秘。增加了{amount}历练", Depart);
                return true;
            case Equipment:
                Then(() => ChooseEquipment(grade));
                return true;
            case Book:
                Then(ChooseBook);
                return true;
            // If there is no horse of this grade, the guard fails and the case ends in default,
            // which returns false.
            case Mount when SpeicalEquipmentMgr.Instance.GetByRarity(grade) is HorseData horse:
                TellOfPrize(Mount, Gain(horse).Name);
                Tip("隐隐约约你在前方看到一匹野兽，定睛一看是一匹良马", Mount);
                return true;
            case Catalysts:
                return GainCatalysts();
            case SectTreasureQiYuData.FinalRewardKey
                when currentQiYuData is SectTreasureQiYuData { treasureEquipment: { } piece } place:
                HandleSectTreasureFinalReward(place, piece);
                return true;
            default:
                ShowRewardMissing(currentFinalReward);
                return false;
        }
    }
}
