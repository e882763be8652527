/*
 * Covers reading manuals at the academy: the fee and gain per grade, a whole visit through the
 * window, and the refusals of ReadBook.TryRead. The visit clicks through the town as a player
 * would, while the other tests call ReadBook directly.
 */
using Canglan.Game.Items;
using Canglan.Game.Martial;
using Canglan.Stage.Input;

namespace Canglan.Game.Tests.World;

public class AcademyTests : TownScene
{
    [Fact]
    public void EachGradeHasItsFeeAndItsGain()
    {
        MiJiItem[] manuals = [.. Enumerable.Range(0, 7).Select(Manual)];
        Assert.Equal([1150, 6505, 17926, 36800, 64286, 101408, 149088], manuals.Select(manual => ReadBook.Price([manual])));
        Assert.Equal([650, 1838, 3377, 5200, 7267, 9553, 12038], manuals.Select(manual => ReadBook.LiLian([manual])));
        // The fees simply add up: 1150 + 36800 + 149088.
        Assert.Equal(187038, ReadBook.Price([manuals[0], manuals[3], manuals[6]]));
    }

    [Fact]
    public void ChosenManualsArePaidReadAndGone()
    {
        // Thirteen manuals of the lowest grade, the last one locked and therefore not on offer.
        // The money is exactly enough for ten at 1150 each.
        Hero.allMiji = [.. Enumerable.Range(0, 13).Select(_ => Manual(0))];
        Hero.allMiji[12].isLocked = true;
        string[] names = [.. Hero.allMiji.Select(manual => manual.itemName)];
        Hero.money = 11500;
        var opened = 0;
        ReadBook.onOPen.Add(() => opened++);
        Enter("city_bailu", daysLeft: 10);
        Player.Click("书院");
        Player.Wait(0.5);
        Assert.DoesNotContain(names[12], Player.Look());

        // The eleventh click goes beyond the limit of ten and brings up the warning, which Enter
        // closes.
        for (var i = 0; i < 11; i++) Player.Click(names[i]);
        Player.Wait(0.5);
        Assert.Contains("切勿急功近利", Player.Look());
        Player.Press(Key.Enter);
        Player.Wait(0.5);
        Picture("academy");
        Player.Click("研读(10天)");
        Player.Wait(0.5);
        Picture("academy-question");
        Player.Click("研读");
        Player.Press(Key.Escape);       // whatever closes now, nothing is kept twice

        // Ten manuals cost 11500 and ten days and give 10 × 650 = 6500. The eleventh, the twelfth
        // and the locked one remain, in their old order.
        Assert.Equal((0, 0f, 6500, 1), (Hero.money, Life.currentRoundLeft, Hero.liLian, opened));
        Assert.Equal(names[10..], Hero.allMiji.Select(manual => manual.itemName));
    }

    /// <summary>
    /// Each case misses by one: nine of the ten days needed, or 1149 of the 1150 coins. Nothing may
    /// be taken before both are checked.
    /// </summary>
    [Theory]
    [InlineData(9, 1150, "本月时日无多")]
    [InlineData(10, 1149, "本店概不赊账")]
    public void WithoutTimeOrMoneyNothingHappens(float days, int money, string refusal)
    {
        Hero.allMiji = [Manual(0)];
        (Life.currentRoundLeft, Hero.money) = (days, money);
        Assert.Contains(refusal, ReadBook.TryRead(Hero.allMiji));
        Assert.Equal((days, money, 0, 1), (Life.currentRoundLeft, Hero.money, Hero.liLian, Hero.allMiji.Count));
    }
}
