/*
 * Runs an arrest from the first words to the outcome. StartEncounter clears the way and calls
 * Play, which asks again until the player pays, pleads with success or has fought; failed pleading
 * turns into a fight. Paying and losing both end in Confiscate, which takes goods and clears the
 * wanted value, while a won fight raises it and successful pleading leaves it alone. The wanted
 * value is copied when the encounter is made, and options, chances and penalties go by that copy.
 */
using Canglan.Game.Online;

namespace Canglan.Game.Law;

/// <summary>
/// An arrest: constables confront the player, who pays, pleads or fights. What it changes is settled at once; words, notices and
/// the cell follow.
/// </summary>
public sealed class MingBuEncounterService
{
    /// <summary>
    /// Below 30 the player may pay. After a lost fight, a value below 15 costs a fine, one above 10
    /// means prison, and up to 20 the term is fixed.
    /// </summary>
    const float FineOption = 30, FightFine = 15, FightPrison = 10, FixedPrisonMax = 20;
    const int FineMultiplier = 2, FixedPrisonMonths = 12, Triumph = 5;
    const int MostCoins = 2, ChancePerCoin = 10;

    /// <summary>
    /// Lose still needs the old value after Confiscate has set the live one to 0.
    /// </summary>
    readonly float badFrame = GameData.I.characterEvent.badFrame;
    readonly List<Character> currentTeam;
    int mingBuXiaKeCoinUseCount;

    MingBuEncounterService() => currentTeam = MingBuTeamBuilder.Build(badFrame, GameData.Player.WuXue());

    /// <summary>
    /// The first of the team speaks and receives fines and goods, so the team mustn't be empty.
    /// </summary>
    Character Leader => currentTeam[0];
    string Rank => Leader.cNamhe;

    /// <summary>
    /// Wanted 20 at level 50 gives 25 + 35 - 16 = 44 percent, and two coins make it 64.
    /// </summary>
    int PleaChance => Math.Clamp(ChancePerCoin * mingBuXiaKeCoinUseCount
        + KouCaiHelper.CalculateMingBuPersuadeChance(badFrame, KouCaiHelper.GetPlayerKouCaiLevel()), 0, 100);

    /// <summary>Ends when the player can go on or sits in a cell. Nobody is arrested in prison.</summary>
    public static async Task StartEncounter()
    {
        if (PlayerPrisonRoundService.IsPlayerInPrison) return;
        Session.I.IsArrest = true;
        try
        {
            PlayerControl.Instance.ForgetWalk();
            LeaveTown();
            await new MingBuEncounterService().Play();
        }
        finally
        {
            Session.I.IsArrest = false;
            MessageUI.Release();
        }
    }

    static void LeaveTown()
    {
        // Goes through a copy, because closing a window may change the list of open ones.
        foreach (var window in WindowUI.currentOpenWindow.ToArray())
            if (window is IShowsTown or IShowsPeople) window.Close();
    }

    static Task Say(Character speaker, string words) =>
        TalkMgr.IsReady ? TalkMgr.I.Say(speaker, words, speaker.IsPlayer) : Task.CompletedTask;

    async Task Play()
    {
        await Say(Leader, MingBuTalkProvider.GetPreFightLine(Rank));
        while (true)
        {
            switch (await ShowOptions())
            {
                case Way.Pay:
                    await DoFineAndConfiscate();
                    return;
                case Way.Coin:
                    await XiaKeCoinManager.Instance.TryUse(1, () => mingBuXiaKeCoinUseCount++);
                    break;
                // When pleading fails, this case doesn't match and the next one, which also takes
                // Plead, starts the fight.
                case Way.Plead when await TryPersuadeMingBu():
                    return;
                case Way.Plead or Way.Fight:
                    await StartFight();
                    return;
            }
        }
    }

    /// <summary>Nothing when another question has come in between.</summary>
    async Task<Way?> ShowOptions()
    {
        if (!SelectFuntionWindow.IsReady) return Way.Fight;
        // Pay and Coin can be missing, so an answer's index means something only in this list. At
        // a wanted value of 40 with no coin used, index 0 is Coin and not Pay.
        List<(Way Way, string Words)> ways = [];
        if (badFrame < FineOption) ways.Add((Way.Pay, "缴纳罚款并上缴赃物（取最大），消除全部通缉"));
        if (mingBuXiaKeCoinUseCount < MostCoins)
            ways.Add((Way.Coin, $"消耗侠客令x1(辩解成功率+{ChancePerCoin}%)  已用{mingBuXiaKeCoinUseCount}/{MostCoins}"));
        ways.Add((Way.Plead, $"据理辩解(口才成功率{PleaChance}%)"));
        ways.Add((Way.Fight, "与名捕战斗"));

        var wanted = ColorMgr.Package($"{(int)badFrame}", ColorMgr.Instance.YiPin);
        var choice = await SelectFuntionWindow.I.Insist(
            "名捕缉拿", $"你的通缉为{wanted}，你打算怎么做？", [.. ways.Select(way => way.Words)]);
        return choice is { } index ? ways[index].Way : null;
    }

    /// <summary>Whoever can't pay is taken along.</summary>
    async Task DoFineAndConfiscate()
    {
        // The base fine is 5 to 30 percent of the player's money, here doubled: with 1000, between
        // 100 and 600.
        var isPaid = MingBuPenaltyService.TryPayFine(Leader, FineMultiplier, out _);
        if (!isPaid)
        {
            await WarningWindow.Read("银两不足，无法缴纳罚款，只能认罪伏法。", "认罪伏法", "认罪伏法");
            MingBuPenaltyService.PayFineForce(Leader, FineMultiplier);
        }
        // Goods are taken whether or not the fine was paid, and as many as the level allows.
        Confiscate(useMaxCount: true);
        if (!isPaid) PlayerPrisonService.SendPlayerToPrison();
    }

    async Task<bool> TryPersuadeMingBu()
    {
        var isBelieved = Helper.GetChance(PleaChance);
        KouCaiHelper.AddPlayerKouCaiExp(isBelieved);
        await Say(GameData.Player, MingBuTalkProvider.GetPlayerPleadLine(Rank));
        await Say(Leader, isBelieved ? MingBuTalkProvider.GetPleadSuccessLine(Rank) : MingBuTalkProvider.GetPleadFailLine(Rank));
        return isBelieved;
    }

    async Task StartFight()
    {
        GameData.I.AddHistory("名捕来袭!");
        // Filled in by BeforeResult, so that the penalty is settled before the result is shown and
        // can still be told afterwards.
        var months = 0;
        var isWon = await new Encounter(currentTeam, CombatType.Character, PlayerManager.Instance.GetCurrentPlaceType)
        {
            IsMingBu = true,
            TrainingFactor = CharacterBehavior.GetTrainingFactor(currentTeam.Max(constable => constable.WuXue())),
            BeforeResult = won =>
            {
                // Keeps notices back until StartEncounter releases them in its finally block, even
                // if something throws.
                MessageUI.Hold();
                if (won) GameData.I.characterEvent.badFrame += Triumph;
                else months = Lose();
                return Task.CompletedTask;
            },
        }.Play();

        if (TalkMgr.IsReady)
            await TalkMgr.I.Mutter(Leader, isWon ? MingBuTalkProvider.GetPlayerWinLine(Rank) : MingBuTalkProvider.GetPlayerLoseLine(Rank));
        if (months > 0 && WarningWindow.IsReady)
            await WarningWindow.Read($"{MingBuTalkProvider.GetPlayerPrisonLine(Rank)}\r\n你被关入监狱，刑期{months}个月。", "入狱");
    }

    /// <summary>The months that the player gets for it.</summary>
    int Lose()
    {
        // At 8 the player is fined but stays free; at 12 they are fined and get 12 months; at 18
        // they get 12 months without a fine. Above 20 null is passed, and the months come from
        // what SendPlayerToPrison returns.
        if (badFrame < FightFine) MingBuPenaltyService.PayFineForce(Leader, FineMultiplier);
        Confiscate(useMaxCount: false);
        return badFrame <= FightPrison ? 0
            : PlayerPrisonService.SendPlayerToPrison(badFrame <= FixedPrisonMax ? FixedPrisonMonths : null);
    }

    /// <summary>With that the player is quits with the law.</summary>
    void Confiscate(bool useMaxCount)
    {
        var level = MingBuPenaltyService.CalculateConfiscateLevelByWanted(badFrame);
        MingBuPenaltyService.ConfiscateGoodsWithRecord(Leader, level, useMaxCount);
        // Set through the property and not the field, so that listeners to BadFrameChanged hear of
        // it.
        GameData.I.characterEvent.badFrame = 0;
    }

    enum Way { Pay, Coin, Plead, Fight }
}
