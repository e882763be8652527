/*
 * Covers the gifts that people hand over in return for favour: how RenQingReward.Prepare picks and
 * prices one, how long it stays on offer, and how asking for it in the conversation window settles
 * the trade. Prepare keeps the gift on the character until its months run out or it is given away,
 * and then chooses another.
 */
using Canglan.Game.Characters;
using Canglan.Game.Interaction;
using Canglan.Stage.Input;

namespace Canglan.Game.Tests.Interaction;

public class FavourTests : MeetingScene
{
    [Fact]
    public void AGiftIsPaidAndGivenAtOnceWhateverClosesAfterwards()
    {
        var giver = Meet();
        ConverstionWindow.I.Show(giver);
        Player.Wait(0.5);
        Player.Click("索取");
        Player.Wait(0.5);
        Picture("favour-gift-refused");
        Player.Press(Key.Space);
        Player.Wait(0.5);
        // Without favour the request is refused, and none of the four kinds of belongings has
        // grown.
        Assert.Equal(0, Hero.allMiji.Count + Hero.equiomentData.Count + Hero.allBooks.Count + Hero.itemByCount.Count);

        // 8 is the highest price a gift can have, so this favour is enough for whichever was
        // drawn.
        giver.character.renQingToPlayer = 8;
        var (gift, price) = (giver.character.currentRenqingReward, giver.character.renQingRewardPrice);
        Player.Click("索取");
        Player.Click("继续");
        // Closed right after the agreement, before any time passes: payment and gift must not
        // depend on the windows that follow.
        ConverstionWindow.I.Close();
        Player.Wait(1);

        Assert.Equal(8 - price, giver.character.renQingToPlayer);
        Assert.Equal(1, Hero.allMiji.Count + Hero.equiomentData.Count + Hero.allBooks.Count + Hero.itemByCount.Count);
        Assert.NotSame(gift, giver.character.currentRenqingReward);

        giver.character.renQingToPlayer = 8;
        ConverstionWindow.I.Show(giver);
        Player.Wait(0.5);
        Player.Click("索取");
        Player.Wait(0.5);
        Player.Press(Key.Space);
        Player.Wait(0.5);
        Picture("favour-gift-received");
        Assert.Contains($"来自{giver.GetName()}的赠送", Player.Look());
    }

    [Fact]
    public void ABetterGiftCostsMore()
    {
        var met = new HashSet<int>();
        // Gifts are drawn by chance; 300 draws are there to meet all three rarity gaps.
        for (var i = 0; i < 300; i++)
        {
            var giver = new Character { title = CharacterTypeMgr.Instance.allTitleAssets[3].title };
            RenQingReward.Prepare(giver);
            var above = giver.currentRenqingReward!.GetRarity() - (int)CharacterTypeMgr.Instance.GetRarity(giver.title);
            // A gift one step rarer than its giver costs 3, two steps 8, and any other 1.
            Assert.Equal(above switch { 1 => 3, 2 => 8, _ => 1 }, giver.renQingRewardPrice);
            Assert.InRange(giver.renqingRewardTimeleft, 24, 47);
            met.Add(above);
        }
        Assert.Superset(new HashSet<int> { 0, 1, 2 }, met);
    }

    [Fact]
    public void AGiftIsOfferedForAWhileAndThenAnother()
    {
        var giver = Meet();
        RenQingReward.Prepare(giver.character);
        var (gift, months) = (giver.character.currentRenqingReward, giver.character.renqingRewardTimeleft);
        giver.hasEvent = true;      // stays where they are
        // Preparing again each month must not replace the gift while time is left; only after the
        // last month does the next call bring another.
        for (; months > 0; months--)
        {
            RenQingReward.Prepare(giver.character);
            Assert.Same(gift, giver.character.currentRenqingReward);
            giver.OnRoundPass();
        }
        RenQingReward.Prepare(giver.character);
        Assert.NotSame(gift, giver.character.currentRenqingReward);
    }
}
