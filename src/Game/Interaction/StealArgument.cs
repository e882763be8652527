using Canglan.Game.Online;

namespace Canglan.Game.Interaction;

/// <summary>A caught thief may talk their way out, in one of three manners. Coins of the account lend weight to the words.</summary>
sealed class StealArgument
{
    const int MostCoins = 2, CoinBonus = 10, RepeatPenalty = 10, LeastChance = 5, MostChance = 100;

    static readonly Manner[] manners =
    [
        new("聪颖辩解", statu => statu.congHui, "在下只是误拿，立刻归还，望明察。", "嗯...看你言之有理，今日先放你。", "巧言令色也敢狡辩？"),
        new("魅力辩解", statu => statu.meili, "此事多有冒犯，还望大人海涵。", "哼...念你态度尚可，速速离去。", "少来这一套！"),
        new("悟性辩解", statu => statu.wuxing, "我只是在参悟物件门道，并无偷盗之意。", "嗯？原来如此，算你解释得通。", "花言巧语，休想蒙混！"),
    ];

    static readonly string[] lastWords =
        ["还敢狡辩？拿下！", "别废话了，给我抓住他！", "嘴硬也没用，动手！", "狡辩无用，来人！", "偷东西还敢辩？给我上！"];

    /// Spent on the argument with the last one who has caught the thief empty-handed.
    int stealArgueXiaKeCoinUseCount;

    /// <summary>Whether the victim lets the thief go. To give up is to lose.</summary>
    public async Task<bool> Convince(Character victim, bool isAfterFailure)
    {
        if (isAfterFailure) stealArgueXiaKeCoinUseCount = 0;
        while (true)
        {
            string[] coin = stealArgueXiaKeCoinUseCount < MostCoins
                ? [$"消耗侠客令x1(成功率+{CoinBonus}%)  已用{stealArgueXiaKeCoinUseCount}/{MostCoins}"]
                : [];
            var choice = await SelectFuntionWindow.I.Insist("狡辩求生",
                $"{victim.cNamhe}当场抓住你，你想如何辩解？({ColorMgr.Package("口才", ColorMgr.Instance.WuPin)})",
                [.. coin, .. manners.Select(manner => $"{manner.Title}(成功率{ChanceOf(manner, victim)}%)"), "放弃辩解"]) - coin.Length;
            if (choice == -1) await XiaKeCoinManager.Instance.TryUse(1, () => stealArgueXiaKeCoinUseCount++);
            else return choice < manners.Length && await Argue(manners[choice.Value], victim);
        }
    }

    int ChanceOf(Manner manner, Character victim)
    {
        var chance = KouCaiHelper.CalculateStealArgumentChance(
            KouCaiHelper.GetPlayerKouCaiLevel(), manner.Att(GameData.Player.Statu), manner.Att(victim.Statu));
        var penalty = RepeatPenalty * GameData.I.characterEvent.GetStealArgueCountThisRound(victim.characterId);
        return Math.Clamp(chance + CoinBonus * stealArgueXiaKeCoinUseCount - penalty, LeastChance, MostChance);
    }

    async Task<bool> Argue(Manner manner, Character victim)
    {
        var isBelieved = Helper.GetChance(ChanceOf(manner, victim));
        GameData.I.characterEvent.RecordStealArgue(victim.characterId);
        KouCaiHelper.AddPlayerKouCaiExp(isBelieved);
        await TalkMgr.I.Say(GameData.Player, manner.Plea, isLeft: true);
        await TalkMgr.I.Say(victim, isBelieved ? manner.Pardon : manner.Scorn, isLeft: false);
        if (!isBelieved) await TalkMgr.I.Say(victim, lastWords.Line(), isLeft: false);
        return isBelieved;
    }

    /// <param name="Att">What the thief argues with, and the victim judges by.</param>
    sealed record Manner(string Title, Func<CharacterStatu, int> Att, string Plea, string Pardon, string Scorn);
}
