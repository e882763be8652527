/*
 * Holds a wanted player at a town's gate and decides whether the way in is opened. Stop only
 * starts the scene and returns true; from then on entering is up to Question, which calls the
 * enter action after talk or payment succeeds, so the caller mustn't enter as well. Failed talk
 * leads to an arrest, and keeping away ends the scene without entering.
 */
using Canglan.Game.Online;

namespace Canglan.Game.Law;

/// <summary>The guards at a town's gate, who stop whoever is wanted.</summary>
sealed class CityGuards(Action enter)
{
    const float Suspicious = 6;
    const int Bribe = 2;

    /// <summary>
    /// Taken when Stop makes the guards, so that Question can tell whether the player has moved on
    /// since.
    /// </summary>
    readonly Loc gate = PlayerManager.Instance.currentPos;

    static float Wanted => GameData.I.characterEvent.BadFrame;

    /// <summary>Whether they stop the player, who may still talk or pay their way in.</summary>
    public static bool Stop(Action enter)
    {
        // A value of exactly 6 is stopped. Without a window to ask in, the player passes.
        if (Wanted < Suspicious || !SelectFuntionWindow.IsReady) return false;
        Session.I.Director.Play("衙役盘查", new CityGuards(enter).Question);
        return true;
    }

    /// <summary>Much may have happened before it is their turn.</summary>
    async Task Question()
    {
        if (PlayerPrisonRoundService.IsPlayerInPrison || PlayerManager.Instance.currentPos != gate) return;
        // Stop has already told the caller to wait, so a player no longer wanted enough must be
        // let in here.
        if (Wanted < Suspicious)
        {
            enter();
            return;
        }
        await TalkMgr.I.Say(SpriteMgr.GetSprite("衙役"), "衙役", "站住！城中戒严，闲人不得擅入。", isLeft: false);
        // Reckoned once for the whole scene. Wanted 20 at level 50 gives 60 + 40 - 22 = 78
        // percent.
        var chance = KouCaiHelper.CalculateCityGuardPassChance(Wanted, KouCaiHelper.GetPlayerKouCaiLevel());
        while (true)
        {
            // No answer, or a payment that fails, matches no case that returns, and the question
            // is put again.
            switch (await Ask(chance))
            {
                case 0:
                    await TalkIn(chance);
                    return;
                case 1 when await PayIn():
                    return;
                case 2:
                    await StayAway();
                    return;
            }
        }
    }

    static Task<int?> Ask(int chance) => SelectFuntionWindow.I.Insist(
        "衙役盘查", $"城中戒严，衙役拦下了你。\r\n当前通缉：{(int)Wanted}\r\n你应尽量避免被抓。",
        $"执意进城(成功率{chance}%)", $"消耗侠客令x{Bribe}执意进城(成功率100%)", "暂避风头");

    async Task TalkIn(int chance)
    {
        var isIn = Helper.GetChance(chance);
        KouCaiHelper.AddPlayerKouCaiExp(isIn);
        MessageUI.Tell(isIn ? "你设法蒙混过关，得以入城。" : "衙役察觉你的通缉，名捕正在赶来！");
        if (isIn) enter();
        else await MingBuEncounterService.StartEncounter();
    }

    async Task<bool> PayIn()
    {
        // Set only by the callback, so it can be read only after TryUse has ended.
        var isPaid = false;
        await XiaKeCoinManager.Instance.TryUse(Bribe, () => isPaid = true);
        if (!isPaid) return false;
        KouCaiHelper.AddPlayerKouCaiExp(success: true);
        MessageUI.Tell("你出示侠客令，衙役不敢阻拦，得以入城。");
        enter();
        return true;
    }

    static async Task StayAway()
    {
        if (!PlayerManager.Instance.TryMoveAfterEscape(1, 3)) MessageUI.Tell("附近没有可避开的道路，只能暂时原地观望。");
        await TalkMgr.I.Say(GameData.Player, "(好险，风头紧，还是先避一避吧。)", isLeft: true);
    }
}
