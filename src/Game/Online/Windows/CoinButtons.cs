/*
 * A row of three buttons around the coins of the account: one lowers the wanted value, one offers
 * a welcome gift, one gives coins for a short rest. Showing the row asks for the balance and
 * starts a loop that decides on the welcome button, while Update decides on the rest button. Both
 * offers made here go through a confirmation window and act in its callbacks.
 */
using System.Globalization;
using Canglan.Wire;

namespace Canglan.Game.Online;

/// <summary>The ways to coins, and out of trouble with them.</summary>
public sealed class CoinButtons : Row
{
    const string Reminded = "福利提示", Address = "运营连接";
    const double FirstRefresh = 25, RefreshEvery = 5;

    readonly IconButton adsButton, rewardbtn;
    bool isUsed;

    public CoinButtons()
    {
        Gap = 22;
        adsButton = new("icons/keep-token", 46, "得侠客令", Offer) { Tooltip = "歇上片刻，换几枚侠客令" };
        rewardbtn = new("icons/gift-bundle", 46, "新人福利", OfferWelcome) { Tooltip = "看看有什么送给新来的人" };
        rewardbtn.SetActive(false);
        this.With(new DeleteEMingBtn(), rewardbtn, adsButton);
    }

    static NetWorkPlyaerMgr Account => NetWorkPlyaerMgr.I;

    protected override void OnShown()
    {
        Account.onLineItem.RefreshCargo();
        Start(() => Account.onLineItem.GetAdsCoin(refreshCount: true));
        Start(DoRefresh);
    }

    protected override void Update() => adsButton.SetActive(!isUsed && Account.totalAmount < Rewards.PerDay);

    void Offer()
    {
        var amount = Rewards.CoinsFor(Account.saveData.GetString(Rewards.Setting));
        WarningWindow.Confirm($"歇上十五息，可得侠客令x{amount}", () =>
        {
            // Set on acceptance and not in the reward callback, so the button is gone even if the
            // rest brings nothing.
            isUsed = true;
            AdsButton.Instance.OnAdsReady_new(() => Account.onLineItem.HandleAdsRewardSuccess(1));
        }, "歇一歇");
    }

    void OfferWelcome() => WarningWindow.Confirm("点击获得新人专属福利[侠客令]", () =>
    {
        if (Account.saveData.GetString(Address) is { Length: > 0 } address) Host.Current.OpenAddress(address);
    }, "领取", () =>
    {
        // Hides the button at once. The stored time is what keeps it hidden when the loop looks
        // again, within five seconds.
        rewardbtn.SetActive(false);
        Host.Current.Preferences.Set(Reminded, DateTime.Now.ToString("s", CultureInfo.InvariantCulture));
    }, "今日不再提醒");

    async Task DoRefresh()
    {
        await Wait.RealSeconds(FirstRefresh);
        while (true)
        {
            RefreshRewardBtn();
            await Wait.RealSeconds(RefreshEvery);
        }
    }

    void RefreshRewardBtn()
    {
        // Missing or unreadable text leaves DateTime.MinValue, so a player who has never dismissed
        // the offer is not taken for one who has just done so.
        _ = DateTime.TryParse(Host.Current.Preferences.GetString(Reminded), CultureInfo.InvariantCulture, out var last);
        rewardbtn.SetActive(!Helper.IsRecent(last, TimeSpan.FromDays(1)) && !Account.saveData.GetString(Address).IsEmpty());
    }
}
