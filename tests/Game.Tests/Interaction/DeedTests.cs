/*
 * Tries what the player can do with a person from the conversation window: chat, spar, rob, learn,
 * put in a good word. Each test has one person on the player's cell, opens a deed through Begin,
 * clicks through its windows and then checks relations, favour, days and belongings. Deeds that
 * lead to a fight go on through Fight and ReadAll from MeetingScene. Waits between clicks matter,
 * because windows and flows move on only as time passes.
 */
using Canglan.Game.Characters;
using Canglan.Game.Combat;
using Canglan.Game.Foundation;
using Canglan.Game.GameFlow;
using Canglan.Game.Interaction;
using Canglan.Game.Items;
using Canglan.Game.Martial;
using Canglan.Game.Missions;
using Canglan.Game.Npc;
using Canglan.Stage.Controls;
using Canglan.Stage.Input;

namespace Canglan.Game.Tests.Interaction;

public class DeedTests : MeetingScene
{
    readonly CharacterBehavior person;

    public DeedTests()
    {
        person = Meet(2);
        CombatSystem.Instance.Screen = null;
    }

    Character Other => person.character;

    /// <summary>
    /// A chat costs 3 days and adds 3 to a relation between the limits: -15 becomes -12, and 14.9
    /// becomes 17.9. At 15 the days are still spent but the relation stays. With only 2 days left
    /// nothing happens, and no memory is kept.
    /// </summary>
    [Theory]
    [InlineData(-15, 20, -12, 17)]
    [InlineData(14.9, 20, 17.9, 17)]
    [InlineData(15, 20, 15, 17)]
    [InlineData(0, 2, 0, 2)]
    public void AChatWarmsWhoeverIsNeitherFriendNorFoe(float relation, float days, float then, float daysThen)
    {
        (Other.relationWithPlayer, Life.currentRoundLeft) = (relation, days);
        Begin("交谈");
        Player.Click("确定");
        Player.Press(Key.Escape);   // whatever closes now, it has been settled
        Player.Press(Key.Escape);

        Assert.Equal((then, daysThen), (Other.relationWithPlayer, Life.currentRoundLeft));
        Assert.Equal(days > 3 ? 1 : 0, Other.npcMemories.Count);
        Player.Wait(5);
        Assert.False(Session.I.IsActing);
    }

    /// <summary>
    /// While a deed runs its label stands in round brackets, and once it is over in square ones.
    /// </summary>
    [Fact]
    public void NobodyCanBeginADeedWhileAnotherGoesOn()
    {
        Begin("交谈");
        Player.Click("确定");
        Player.Wait(1.5);
        Assert.Contains("(交谈)", Player.Look());
        Player.Wait(1);
        Assert.Contains("[交谈]", Player.Look());
    }

    [Fact]
    public void OnlyTheFirstWonBoutMakesAFriend()
    {
        // The steps build on each other: a lost bout leaves the relation at 0, the first win lifts
        // it to 5, and the second win adds nothing.
        foreach (var (isWon, relation) in new[] { (false, 0), (true, 5), (true, 5) })
        {
            Begin("切磋");
            Player.Press(Key.Space);
            Fight(isWon);
            ReadAll();
            Assert.Equal(relation, Other.relationWithPlayer);
        }
        // Two wins in three bouts, at 3 days each: 20 - 9 = 11.
        Assert.Equal((2, 3, 11), (Life.characterEvent.winCount, Life.characterEvent.qieCuoCount, Life.currentRoundLeft));
        Assert.Equal(Village, person.currentPos);
    }

    [Fact]
    public void AHintComesAfterTheLastWordOfTheDeed()
    {
        // Earlier triggers are cleared first, so that no other hint can open the guide window.
        Life.guideData.triggers.Clear();
        Life.guideData.Add("角色互动");
        GuideSystem.Instance.OnLoadDataDone();
        Begin("切磋");
        Player.Wait(1);
        // The hint is due already, but it must wait while somebody is talking.
        Assert.Equal((true, false), (TalkMgr.I.IsActive, GuideWindow.I.IsActive));
        Player.Press(Key.Space);
        Fight(isWon: true);
        ReadAll();
        Player.Wait(1);
        Assert.True(GuideWindow.I.IsActive);
    }

    /// <summary>
    /// The robber picks the ring, goes back once, confirms again and fights. Relations suffer the
    /// same whether the robbery succeeds or not; the fight decides who gets the ring and who has to
    /// leave the village.
    /// </summary>
    [Theory]
    [InlineData(true, false)]
    [InlineData(false, false)]
    [InlineData(false, true)]   // nobody flees out of a cell
    public void ARobberGetsWhatHeChoseOrPaysForIt(bool isWon, bool isPrisoner)
    {
        if (isPrisoner) Life.playerPrisonData.monthsLeft = 19;
        var witness = Meet();
        // Both start with empty inventories, so the ring and the sword are the only things that
        // can change hands.
        Other.Inventory.Clear();
        Hero.Inventory.Clear();
        var (ring, sword) = (EquipmentFactory.GenerateEquipment(1, 60), EquipmentFactory.GenerateEquipment(2, 60));
        (ring.nAme, sword.nAme) = ("铜戒", "铁剑");
        Other.AddItem(ring);
        Other.AddItem(sword);
        var money = Other.money + Hero.money;
        Begin("打劫");
        Player.Click("确定");
        Player.Wait(0.5);
        Player.Click("铜戒");
        Picture("rob-choice");
        Player.Click("确认");
        Player.Wait(0.5);
        // Going back to the choice must cost nothing yet, hence the relation of 0 checked next;
        // only the second confirmation followed by 继续 leads to the fight.
        Player.Click("继续选择");
        Player.Wait(0.5);
        Assert.Equal(0, Other.relationWithPlayer);
        Player.Click("确认");
        Player.Wait(0.5);
        Player.Click("继续");
        Player.Wait(0.5);
        Player.Press(Key.Space);
        Fight(isWon);
        ReadAll();

        // The first value is the victim's, the second that of a bystander on the same cell, who
        // also resents the deed.
        Assert.Equal((-38, -8), (Other.relationWithPlayer, witness.character.relationWithPlayer));
        Assert.Equal(isWon, Hero.equiomentData.Contains(ring) && ring.isStolen);
        Assert.Contains(sword, Other.equiomentData);
        // The loser leaves the village: the victim after a won fight, the player after a lost one,
        // unless the player is a prisoner.
        Assert.Equal(isWon, person.currentPos != Village);
        Assert.Equal(!isWon && !isPrisoner, PlayerManager.Instance.currentPos != Village);
        // Coins may only pass between the two, so their sum has to stay the same.
        Assert.Equal(money, Other.money + Hero.money);
        Assert.Equal(isWon, Hero.money == 38600);
    }

    [Fact]
    public void WithNothingChosenNobodyIsRobbed()
    {
        Begin("打劫");
        Player.Click("确定");
        Player.Wait(0.5);
        Player.Press(Key.Escape);
        Player.Wait(0.5);
        Player.Click("继续");
        Player.Wait(0.5);

        Assert.Contains("此人一贫如洗,没什么可拿的", Player.Look());
        Assert.Equal((0, 0, false), (Other.relationWithPlayer, Life.characterEvent.rabCount, Session.I.IsActing));
    }

    [Fact]
    public void ALessonCostsFavourOrCoins()
    {
        // One known skill at level 40 replaces whatever the person was created with, so the lesson
        // offered is certain.
        Other.jiYiDic.Clear();
        Other.GetJiYi(JiYiData.SHOUYI).Level = 40;
        var name = JiyiAssetMgr.Instance.allJiYiDic[JiYiData.SHOUYI].jiYiName;
        // A lesson costs 2 favour: 3 pays for one and leaves 1, which is too little for the second
        // attempt below.
        Other.renQingToPlayer = 3;
        Learn();
        Player.Click("确认");
        ReadAll();
        Assert.Equal(1, Other.renQingToPlayer);
        var learned = Learned();
        Assert.True(learned > 0);

        Learn();
        ReadAll();
        // The refused lesson takes no favour and teaches nothing.
        Assert.Equal((1, learned), (Other.renQingToPlayer, Learned()));

        // The first click finds no tokens and the confirmation supplies them; the second click
        // spends them in place of favour. That is why the favour is still 1 after this lesson,
        // though the skill has grown.
        Begin("请教技艺");
        Player.Click("消耗侠客令x2抵扣人情");       // an empty purse is filled for next time
        Player.Wait(1);
        Player.Click("确认");
        Player.Wait(1);
        Player.Click("消耗侠客令x2抵扣人情");
        Player.Wait(1);
        Picture("lessons");
        Assert.DoesNotContain("抵扣", Player.Look());
        Player.Click(Option());
        Player.Wait(1);
        Player.Click("确认");
        ReadAll();
        Assert.Equal(1, Other.renQingToPlayer);
        Assert.True(Learned() > learned);

        void Learn()
        {
            Begin("请教技艺");
            Player.Click(Option());
            Player.Wait(1);
        }

        // The whole label is looked up, because the button shows more than the skill's name.
        string Option() => Host.Root.Subtree().OfType<OptionButton>().First(option => option.IsActive && option.Label.Contains(name)).Label;
        // Level and experience become one number, so that a level gained counts as progress even
        // if the experience starts again: level 2 with 5 gives 2005.
        float Learned() => Hero.GetJiYi(JiYiData.SHOUYI) is var skill ? 1000 * skill.Level + skill.exp : 0;
    }

    /// <summary>
    /// Pupils level with their teacher gain 10, those 30 behind gain 30, and one who is ahead gains
    /// nothing.
    /// </summary>
    [Theory]
    [InlineData(100, 0, 39.23f)]
    [InlineData(10, 10, 10)]
    [InlineData(31, 1, 30)]
    [InlineData(5, 6, 0)]
    public void TheFurtherTheTeacherIsAheadTheMoreIsLearned(int teacher, int pupil, float exp) =>
        Assert.Equal(exp, QingJiaoAction.CalculateTeachExp(teacher, pupil), 0.01);

    [Fact]
    public void AnArtIsTaughtToThePlayerOnce()
    {
        var art = GongFaGenerate.Instance.GetWuGong(3, "no", 0);
        // Both teachers know the same art, so the end of the test can show that learning it from
        // one withdraws the other's offer as well.
        foreach (var teacher in new[] { Other, Meet().character })
        {
            teacher.learnedGongFaDatas = [art];
            (teacher.menPaiID, teacher.renQingToPlayer) = ("青城", 2);
        }
        var offered = QingJiaoGongFaAction.GetOrCreateCachedMiJis(Other, Life.roundCount).Single();
        // A copy costs half as much again, rounded up: 3 would become 4.5 and so 5.
        Assert.Equal(offered.isCopy ? (int)MathF.Ceiling(art.ziZhiCost * 1.5f) : art.ziZhiCost, offered.gongFaData.ziZhiCost);
        Begin("请教功法");
        Picture("manuals");
        Player.Click("请教");
        Player.Wait(0.5);

        var manual = Assert.Single(Hero.allMiji);
        Assert.Equal((0, offered.isCopy), (Other.renQingToPlayer, manual.isCopy));
        // The manual must hold its own record, or a change to the player's art would change the
        // teacher's too.
        Assert.NotSame(art, manual.gongFaData);
        Assert.All(PlayerManager.Instance.currentCellCharacter, teacher =>
            Assert.Empty(QingJiaoGongFaAction.GetOrCreateCachedMiJis(teacher.character, Life.roundCount)));
    }

    /// <summary>
    /// A good word costs 3 favour and leaves the friend at 10 in both cases that can pay, even when
    /// they had 12. With 2 favour nothing moves.
    /// </summary>
    [Theory]
    [InlineData(3, 9, 0, 10)]
    [InlineData(5, 12, 2, 10)]
    [InlineData(2, 4, 2, 4)]
    public void AGoodWordMovesFavourFromOneToAnother(int favour, int friends, int left, int then)
    {
        var friend = Meet();
        Other.allRelations = [friend.character.characterId];
        (Other.renQingToPlayer, friend.character.renQingToPlayer) = (favour, friends);
        Begin("说情");
        Player.Click("确定");
        Player.Wait(0.5);
        if (favour > 2)
        {
            Player.Click(friend.GetName());
            Player.TryClick(friend.GetName());
        }
        ReadAll();

        Assert.Equal((left, then), (Other.renQingToPlayer, friend.character.renQingToPlayer));
    }

    [Fact]
    public void EnemiesCanOnlyBeWronged()
    {
        Other.relationTagType = RelationTagType.Enemy;
        ConverstionWindow.I.Show(person);
        Player.Wait(0.5);

        Assert.All(new[] { "偷窃", "打劫", "说情" }, deed => Assert.Contains(deed, Player.Look()));
        // The opening square bracket limits the search to deeds that can be pressed.
        Assert.All(new[] { "切磋", "交谈", "请教技艺" }, deed => Assert.DoesNotContain($"[{deed}", Player.Look()));
    }

    [Fact]
    public void EachFriendWhoCallsIsOnePress()
    {
        var friends = Gather(7);
        // The loop's start sets the relation once; the talk action is then repeated until the
        // friend has used up their move.
        foreach (var friend in friends)
            for (friend.character.relationWithPlayer = 20; friend.canMove;) new CharacterTalkAction().OnActive(friend);
        PlayerManager.Instance.ToNewRound(tipweight: false, isPlayerControl: true);
        Player.Wait(1);

        var presses = 0;
        for (; PlayerManager.Instance.IsBusy; presses++)
        {
            Player.Press(Key.Space);
            Player.Wait(0.1);
        }
        // Seven friends call and some do so twice. Each press must answer exactly one call, so
        // presses and remembered talks are equal.
        Assert.InRange(presses, 8, 16);     // some call twice
        Assert.Equal(friends.Sum(friend => friend.character.npcMemories.Count), presses);
    }

    [Fact]
    public void EverybodyCallsThePlayerByTheirName()
    {
        // The name looks like markup and like a placeholder, so any step that interprets it
        // instead of printing it would change it.
        const string Name = "<b>{活动}";
        Hero.cNamhe = Name;
        Other.AddNpcMemory(NpcMemorySourceType.Player, (int)PlayerMemoryActionType.Talk);
        Begin("往事");
        Assert.Contains(Name, Player.Look());
        Player.Press(Key.Escape);
        Player.Press(Key.Escape);

        // One try need not bring a gift, so relation and gift flags are reset before each, or the
        // last try could block the next.
        while (PlayerManager.Instance.roundActions.Count == 0)
        {
            (Other.relationWithPlayer, person.sendGift, CharacterBehavior.hasGift) = (90, 0, false);
            new SendGiftAction().OnActive(person);
        }
        Session.I.Flows.Start(PlayerManager.Instance.roundActions[0].action);
        Player.Wait(1);
        Picture("gift");
        Assert.Contains($"{Name},近来可好", Player.Look());
    }

    [Fact]
    public void WhatHasBeenLostSinceIsMissedByNobody()
    {
        // Relations, memories, the theft preview and the record now point to people, things and a
        // deed that don't exist. Every window that reads them must still open and close.
        Other.allRelations = ["nobody"];
        Other.AddNpcMemory(NpcMemorySourceType.Player, 99);
        person.npcInfos["偷窃预览_endRound"] = "999";
        person.npcInfos["偷窃预览_slot_0"] = "equip|nothing";
        person.npcInfos["偷窃预览_slot_1"] = "item|nothing|x";
        Life.recordPerson.Add("nobody");
        foreach (var window in new[] { "人物关系", "往事", "说情", "偷窃" })
        {
            Begin(window);
            // Not each of these windows has such a button, so a missing one is allowed.
            Player.TryClick("确定");
            Player.Wait(1);
            for (var i = 0; i < 4; i++) Player.Press(Key.Escape);
            Player.Wait(1);
        }

        Assert.False(Session.I.IsActing);
        Assert.NotEqual("", BehaviorMgr.GetGreeting(person));
    }

    /// <summary>
    /// Shows the person's conversation window and presses the deed; the caller deals with whatever
    /// opens next.
    /// </summary>
    void Begin(string deed)
    {
        ConverstionWindow.I.Show(person);
        Player.Wait(0.5);
        Player.Click(deed);
        Player.Wait(0.5);
    }
}
