namespace Canglan.Game.Npc;

/// A person's month.
partial class CharacterBehavior
{
    const int MostWindfalls = 4;

    /// <summary>Somebody comes already to fight the player this month.</summary>
    public static bool hasFightPlayer
    {
        get => Session.I.HasFight;
        set => Session.I.HasFight = value;
    }

    /// <summary>Somebody comes already with a gift.</summary>
    public static bool hasGift
    {
        get => Session.I.HasGift;
        set => Session.I.HasGift = value;
    }

    /// <summary>Serves a month in prison, or lives one: trade and body first, then whatever they want to do.</summary>
    public void OnRoundPass()
    {
        if (GameData.World.TryHandleNpcPrisonRound(this)) return;
        FunctionalMerchantInventoryHelper.UpdateMerchantInventoryOnRound(this);
        FunctionalMerchantJourneyHelper.TryTickMerchantJourney(this);
        FunctionalBeggarSupplyHelper.UpdateBeggarSupplyOnRound(this);
        CountDown();
        if (character.health < 1) OnDead();
        character.OnRoundPass();
        HearOfCrimes();
        Act();
        if (Helper.GetChance(1)) FindTreasure();
    }

    public void OnDead() => CharacterMgr.Instance.OnCharacterDead(this);

    /// <summary>What a month does to everybody, even to those who don't live as others do.</summary>
    public void LiveOn()
    {
        CountDown();
        HearOfCrimes();
    }

    void HearOfCrimes()
    {
        var crimes = GameData.I.characterEvent;
        character.relationWithPlayer_Fix = -(crimes.rabDebuff + crimes.stealDebuff);
    }

    void CountDown()
    {
        canMove = true;
        recentLearned = Math.Max(0, recentLearned - 1);
        sendGift = Math.Max(0, sendGift - 1);
        recentLose = Math.Max(0, recentLose - 1);
        recentRevange = Math.Max(0, recentRevange - 1);
        character.renqingRewardTimeleft = Math.Max(0, character.renqingRewardTimeleft - 1);
    }

    /// Nobody brings gifts or seeks revenge in a prison.
    void Act()
    {
        var isPlayerFree = !PlayerPrisonRoundService.IsPlayerInPrison;
        if (isPlayerFree) new RevengeAction().OnActive(this);
        new CharacterTalkAction().OnActive(this);
        if (isPlayerFree) new SendGiftAction().OnActive(this);
        new WuXueJingJinAction().OnActive(this);
        new FindingSectAction().OnActive(this);
        if (!hasEvent && !FunctionalCharacterHelper.IsMerchant(character)) new MoveAction().OnActive(this);
    }

    /// A manual and a piece of gear, as good as one of their arts, for whoever doesn't have many yet.
    void FindTreasure()
    {
        if (character.learnedGongFaDatas.Random() is not { } art) return;
        var rarity = (int)art.rarity;
        if (character.allMiji.Count <= MostWindfalls) character.AddItem(GongFaGenerate.Instance.Generate(rarity, 0));
        if (character.equiomentData.Count <= MostWindfalls) character.AddItem(EquipmentFactory.GenerateEquipment(rarity, -1));
    }
}
