namespace Canglan.Game.World;

/// How the post station brings the player to another town. Long ways take the whole next month.
partial class CityWindow
{
    const int CoinsPerStep = 35, TrekDays = 30;
    const float DaysPerStep = 0.3f, TravelTime = 1;

    /// <summary>The price in coins, and the days on the road, of which good walkers need fewer.</summary>
    public (int Money, int Days) TravelCost(CityData target)
    {
        var steps = Loc.Dictence(current.loc, target.loc);
        var saved = 0.01f * MathF.Pow(GameData.Player.GetJiYiLevel(JiYiData.JIAOCHENG), 0.88f);
        return (CoinsPerStep * steps, (int)((int)(DaysPerStep * steps) * (1 - saved)));
    }

    /// <summary>Asks for the fare and travels. It goes on when the windows close.</summary>
    public Task OnDistaionClick(string cityId) => Session.I.Flows.Start(() => Travel(GameData.GetCity(cityId)));

    async Task Travel(CityData target)
    {
        var (money, days) = TravelCost(target);
        var (note, key) = EndsMonth(money, days) ? ("\r\n途中过月", MainUI.MonthKey) : ("", Key.Enter);
        if (!await WarningWindow.Ask($"确定花费{money}文钱\r\n前往{target.CityName}吗{note}", key: key)) return;
        if (GameData.Player.money < money) await TravelWithoutMoney(target, days);
        else if (days < TrekDays) await Ride(target, money, days);
        else if (await WarningWindow.Ask("长途跋涉，需要休整\r\n将消耗本月和下月全部时间", key: MainUI.MonthKey)) await Trek(target, money);
    }

    static bool EndsMonth(int money, int days) => GameData.Player.money >= money
        && days < TrekDays && days > GameData.I.currentRoundLeft && !PlayerManager.Instance.WarnsOfWeight;

    /// <summary>When the month has too few days left, it ends on the road.</summary>
    async Task Ride(CityData target, int money, int days)
    {
        if (GameData.I.currentRoundLeft < days) PlayerManager.Instance.ToNewRound(tipweight: true, isPlayerControl: false);
        Pay(money);
        GameData.I.currentRoundLeft = Math.Max(0, GameData.I.currentRoundLeft - days);
        await Arrive(target);
    }

    async Task Trek(CityData target, int money)
    {
        Pay(money);
        PlayerManager.Instance.ToNewRound(tipweight: true, isPlayerControl: false);
        LoseNextMonth();
        await Arrive(target);
    }

    static void Pay(int money)
    {
        GameData.Player.money -= money;
        AduioMgr.Instance.PlayMoment("coin");
    }

    /// <summary>The keeper gives no credit, but for a long way he can be threatened.</summary>
    async Task TravelWithoutMoney(CityData target, int days)
    {
        const string NoCredit = "客官银两不足,驿站老板不能赊账";
        if (days < TrekDays || !PlayerManager.Instance.Setup.badFrameSystem)
        {
            WarningWindow.Tell(NoCredit);
            return;
        }
        if (!await WarningWindow.Ask($"{NoCredit}\r\n威胁将增加1通缉", "威胁", "放弃")) return;
        GameData.I.characterEvent.badFrame++;
        await TalkMgr.I.Say(GameData.Player, "哼，敢收本大侠的钱，不要命了吗!", isLeft: true);
        GameData.I.currentRoundLeft = 0;
        LoseNextMonth();
        await Arrive(target);
    }

    static void LoseNextMonth() => PlayerManager.Instance.finalAction = () => GameData.I.currentRoundLeft = 0;

    async Task Arrive(CityData target)
    {
        var player = PlayerManager.Instance;
        StatuCanvas.I.Show("旅行中", TravelTime);
        player.BringTo(target.loc);
        Close();
        CameraControl.Instance.OnDragEnd();
        await Wait.Until(() => !OpenSelf);      // it may open again at once, for the other town
        player.OnMoveInFinal();
    }
}
