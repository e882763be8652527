/*
 * Offers one gift of a person in exchange for favour. Show has the gift prepared and displays it;
 * Claim tries to take it, and either lets the giver refuse or refreshes the row, waits for their
 * words and then presents the reward.
 */
namespace Canglan.Game.Interaction;

/// <summary>What the person would part with, what favour it takes, and for how long it is on offer.</summary>
public sealed class RenQingView : Row
{
    static readonly TextStyle number = TextStyle.Lead with { IsBold = true };

    readonly RewardDataUI renQing_rewardDataUI = new(92);
    readonly Text renQingPrice = new("", number), renQingRewardLeft = new("", number);
    readonly PushButton renQingSuoQu;
    CharacterBehavior current = null!;

    public RenQingView()
    {
        Gap = 24;
        renQingSuoQu = new("索取", Claim) { Height = 48 };
        this.With(renQing_rewardDataUI,
            new Column { Grow = 1 }.With(Line("人情", renQingPrice), Line("余", renQingRewardLeft)), renQingSuoQu);
    }

    public void Show(CharacterBehavior person)
    {
        current = person;
        var giver = person.character;
        // Must run before the gift, price and months are read below, as those come from the
        // giver's own fields.
        RenQingReward.Prepare(giver);
        renQing_rewardDataUI.Show(giver.currentRenqingReward);
        (renQingPrice.Content, renQingRewardLeft.Content) = ($"{giver.renQingRewardPrice}", $"{giver.renqingRewardTimeleft}月");
        renQingSuoQu.Enabled = giver.currentRenqingReward != null;
    }

    async Task Claim()
    {
        // Held across the waits below, during which Show may put another person into current.
        var giver = current.character;
        if (RenQingReward.Claim(giver) is not { } gift)
        {
            await TalkMgr.I.Say(giver, BehaviorMgr.GetTalk("索取_人情不足", giver), isLeft: false);
            return;
        }
        // Brings up the giver's next state at once, before the talk, so the row doesn't go on
        // showing the gift just taken.
        Show(current);
        await TalkMgr.I.Say(giver, "此物随我许久,今日我就将此物赠送与你,礼轻情意重！", isLeft: false);
        RewardPanel.I.Show($"来自{giver.cNamhe}的赠送", [gift.GetReward()]);
        MessageUI.Tell($"获得奖励{gift.ResultDes()}");
    }

    static Row Line(string name, Text value) => new Row { Gap = 10 }.With(new Text(name, TextStyle.Body.In(Palette.HeavyInk)), value);
}
