/*
 * Plays the window that opens at a place on the map, from the days an entry costs to the end of
 * the month. The constructor puts a camp where the player stands, lets the game notice it and
 * presses 4, so the tests start with the window open. The last test needs no window and checks
 * only the texts of a treasure.
 */
using Canglan.Game.Exploration;
using Canglan.Game.Tests.GameFlow;
using Canglan.Game.World;
using Canglan.Stage.Input;

namespace Canglan.Game.Tests.Exploration;

public class EntryTests : HudScene
{
    /// <summary>
    /// The six months are what the month's end counts down from.
    /// </summary>
    readonly Camp camp = new() { roundLeft = 6 };

    public EntryTests()
    {
        // The position is set before the camp joins the world, so that the player is already
        // standing at it when the wait begins.
        camp.currentPos = Life.currentPos;
        Life.worldData.allAdventures.Add(camp);
        Player.Wait(0.5);
        Player.Press(Key.D4);
    }

    /// <summary>
    /// Entering costs five days. Of 7.5 days 2 remain, not 2.5, so the half day is lost as well.
    /// </summary>
    [Theory]
    [InlineData(5, 0)]
    [InlineData(7.5, 2)]
    public void EnteringTakesItsDays(float daysLeft, float daysAfter)
    {
        Life.currentRoundLeft = daysLeft;
        Player.Wait(0.5);
        Picture("InteractionViewUI");
        // Space is sent twice in a row, yet the camp may be entered and the days taken just once.
        Host.Input.PressKey(new(Key.Space));
        Player.Press(Key.Space);
        Assert.Equal(1, camp.Entered);
        Assert.Equal(daysAfter, Life.currentRoundLeft);
        Assert.False(InteractionViewUI.I.IsActive);
    }

    [Fact]
    public void WithTooFewDaysTheMonthEndsFirst()
    {
        // 4.5 days are short of five, so the button offers the end of the month instead. That adds
        // 30 days, giving 34.5, and takes the camp from six months to five without entering it.
        Life.currentRoundLeft = 4.5f;
        Player.Wait(0.1);
        Player.Click("须5天，先过月");
        Player.Press(Key.Space);
        Assert.Equal(0, camp.Entered);
        Assert.Equal(34.5f, Life.currentRoundLeft);
        Assert.Contains("剩余5个月", Player.Look());
        Assert.True(InteractionViewUI.I.IsActive);
    }

    [Fact]
    public void APlaceThatLeavesTheWorldTakesItsWindowWithIt()
    {
        Assert.True(InteractionViewUI.I.IsActive);
        Life.worldData.allAdventures.Clear();
        Player.Wait(0.1);
        Assert.False(InteractionViewUI.I.IsActive);
    }

    [Theory]
    [InlineData("", "", "某地")]
    [InlineData("city_yangxi", "附近", "阳溪城")]
    [InlineData("city_yangxi", "东北", "阳溪城（东北方位）")]
    public void ATreasureTellsWhereItIsAndNeverLeaves(string city, string side, string place)
    {
        var treasure = new SectTreasureQiYuData { nearCityId = city, nearCityDirection = side, roundLeft = 1 };
        // A passing month would bring an ordinary place from 1 to 0, but the treasure stays at 1.
        treasure.OnRoundPass();
        Assert.Equal((1, "不会消失", "蕴藏 一品"), (treasure.roundLeft, treasure.GetTimeLeftText(), treasure.GetDes_Second()));
        // Without a city the place is vague, "附近" adds nothing to the city's name, and a direction
        // follows it in brackets.
        Assert.Equal($"江湖传闻：在{place}处，似有门派至宝现世。", treasure.GetDes());
    }

    /// <summary>
    /// Entering only raises a counter, so a test can tell how often it happened without leaving the
    /// map.
    /// </summary>
    sealed class Camp : InteractionData
    {
        public int Entered { get; private set; }

        public override Action? OnClickEnter => () => Entered++;
        public override string GetName() => "黑松寨";
        public override string GetDes() => "松林深处新起的山寨，过路的商队十有九空。寨主据说使一口九环刀。";
        public override string GetDes_Second() => "危险[320]<color=#3F6B45>江湖新秀</color>";
    }
}
