/*
 * Checks the small helpers by their results: chance and random picks, short and spoken numbers,
 * sorting, one-time callbacks, saved notes, the node pool and the class registry. The tables of
 * cases sit on the borders where a unit or a rounding changes, so they define the format as much
 * as they test it. Random helpers are judged by many draws, and the pool by what the garbage
 * collector can reclaim.
 */
using System.Runtime.CompilerServices;
using Canglan.Game.Foundation;
using Canglan.Stage.Controls;

namespace Canglan.Game.Tests.Foundation;

public class ToolkitTests : GameTest
{
    /// <summary>
    /// The percentage is compared with a draw from 101 values, so 50 succeeds in 50 of 101 cases,
    /// 100 can still fail, and only 101 is certain.
    /// </summary>
    [Theory]
    [InlineData(0, 0)]
    [InlineData(50, 50 / 101.0)]
    [InlineData(100, 100 / 101.0)]
    [InlineData(101, 1)]
    public void AChanceIsOneOfHundredAndOneValues(int percent, double share)
    {
        const int Rolls = 20_000;
        // With 20,000 rolls the share strays by about 0.0035 around one half, so a tolerance of
        // 0.01 seldom fails by bad luck.
        Assert.Equal(share, Enumerable.Range(0, Rolls).Count(_ => Helper.GetChance(percent)) / (double)Rolls, 0.01);
    }

    [Fact]
    public void AnEmptyListGivesTheEmptyValue()
    {
        Assert.Null(new List<string>().Random());
        Assert.Equal(0, Array.Empty<int>().Random());
        // A hundred draws from two values practically always contain both; sorting makes the order
        // of the draws irrelevant.
        Assert.Equal(["a", "b"], Enumerable.Range(0, 100).Select(_ => new[] { "a", "b" }.Random()).Distinct().Order());
    }

    [Fact]
    public void IdentitiesHaveElevenLettersOrDigitsAndFollowTheSeed()
    {
        var codes = Enumerable.Range(0, 1000).Select(_ => Helper.GetSNCCode()).ToArray();

        Assert.All(codes, code => Assert.Matches("^[a-zA-Z0-9]{11}$", code));
        Assert.Equal(codes.Length, codes.Distinct().Count());
    }

    /// <summary>
    /// A unit starts only above its border, so 1,048,576 is still 1024KB. Fractions are cut and not
    /// rounded: 5,000,000 bytes are about 4.77 MB and give 4MB.
    /// </summary>
    [Theory]
    [InlineData(1024, "1024b")]
    [InlineData(1025, "1KB")]
    [InlineData(1_048_576, "1024KB")]
    [InlineData(5_000_000, "4MB")]
    public void SizesAreCutToTheirUnit(long bytes, string text) => Assert.Equal(text, Helper.FormatByte(bytes));

    /// <summary>
    /// Two decimals are kept even when zero. The smallest int is a case of its own, because its
    /// positive counterpart does not fit into an int.
    /// </summary>
    [Theory]
    [InlineData(9999, "9999")]
    [InlineData(10_0000, "10.00万")]
    [InlineData(8765_4321, "8765.43万")]
    [InlineData(9_8765_4321, "9.87亿")]
    [InlineData(-5_4321, "-5.43万")]
    [InlineData(int.MinValue, "-21.47亿")]
    public void LargeNumbersAreShort(int number, string text) => Assert.Equal(text, FormatEx.FormatCN(number));

    /// <summary>
    /// Here trailing zeros are dropped and values are rounded: 9999 is 9.999 thousand and becomes
    /// 10K. Coins step by thousands, while money goes on from 千 to 万 and 亿.
    /// </summary>
    [Theory]
    [InlineData(-5000, "-5000B", "-5000")]
    [InlineData(1500, "1.5K", "1.5千")]
    [InlineData(9999, "10K", "10千")]
    [InlineData(345_6789, "3.46M", "345.68万")]
    [InlineData(1_0000_0000, "100M", "1亿")]
    [InlineData(long.MaxValue, "9223.37P", "922.34京")]
    public void AmountsAreShortInTheirUnit(long amount, string coins, string money) =>
        Assert.Equal((coins, money), (SystemBaseExt.FormatCoin(amount), SystemBaseExt.FormatRMB(amount)));

    /// <summary>
    /// One 零 stands for a run of skipped places, as in 一万零一十一 for 10011. Ten alone drops its
    /// leading 一, and negative numbers give an empty text.
    /// </summary>
    [Theory]
    [InlineData(0, "零")]
    [InlineData(10, "十")]
    [InlineData(110, "一百一十")]
    [InlineData(1001, "一千零一")]
    [InlineData(1_0011, "一万零一十一")]
    [InlineData(10_0000, "十万")]
    [InlineData(10_0100, "十万零一百")]
    [InlineData(101_0000, "一百零一万")]
    [InlineData(1_0001_0000, "一亿零一万")]
    [InlineData(-3, "")]
    public void NumbersAreReadAsTheyAreSpoken(int number, string text) =>
        Assert.Equal(text, NumberToChinese.ConvertToChinese(number));

    /// <summary>
    /// Half a percent rounds up to 1, and a tiny negative share becomes 0 without a minus sign.
    /// </summary>
    [Theory]
    [InlineData(0.25f, "25")]
    [InlineData(0.005f, "1")]
    [InlineData(-0.001f, "0")]
    [InlineData(12.5f, "1,250")]
    public void SharesBecomeWholePercents(float share, string text) => Assert.Equal(text, share.ToPercent());

    [Fact]
    public void SortingKeepsTheOrderOfEquals()
    {
        // Both a and c have key 1 and must keep their order, which List's built-in Sort does not
        // promise. SortOb sorts downwards, so b comes last while a still precedes c.
        List<(string Name, int Key)> people = [("a", 1), ("b", 0), ("c", 1)];

        people.Sort(person => person.Key);
        Assert.Equal("bac", string.Concat(people.Select(person => person.Name)));
        people.SortOb(person => person.Key);
        Assert.Equal("acb", string.Concat(people.Select(person => person.Name)));
    }

    [Fact]
    public void OfSeveralWithOneKeyTheFirstStays()
    {
        var map = new Dictionary<int, string> { [3] = "old" };
        // The digit in each text is its key. c1 finds key 1 taken by a1, and d3 finds key 3 taken
        // by the entry already there, so both are dropped.
        map.Add(["a1", "b2", "c1", "d3"], text => text[1] - '0');
        Assert.Equal(["old", "a1", "b2"], map.Values);
    }

    [Fact]
    public void ACallbackRunsOnceAndWhatItAddsWaits()
    {
        var heard = new List<string>();
        var trigger = new TriggerAction<string>();
        // The callback adds another while the callbacks are running. That one must wait for the
        // next trigger, or 'later' would already be heard with the sword.
        trigger.Add(thing => { heard.Add("a " + thing); trigger.Add(_ => heard.Add("later")); });
        trigger.Add(thing => heard.Add("b " + thing));

        trigger.OnTrigger("sword");
        Assert.Equal(["a sword", "b sword"], heard);
        trigger.OnTrigger("bow");
        trigger.OnTrigger("none");
        Assert.Equal("later", Assert.Single(heard.Skip(2)));
    }

    [Fact]
    public void ACallbackThatFailsKeepsThemAllForTheNextTime()
    {
        var runs = 0;
        var trigger = new TriggerAction();
        trigger.Add(() => runs++);
        // Throws only in the first round, when the count is 1. Both callbacks are kept and run
        // again in the second round; by the third they are used up, so the count stays at 2.
        trigger.Add(() => { if (runs == 1) throw new InvalidOperationException(); });

        Assert.Throws<InvalidOperationException>(trigger.OnTrigger);
        trigger.OnTrigger();
        trigger.OnTrigger();

        Assert.Equal(2, runs);
    }

    /// <summary>
    /// What can't be read as the wanted type gives zero or false: 12.5 is no whole number, and yes
    /// is no flag. Blanks and letter case don't matter for a flag.
    /// </summary>
    [Theory]
    [InlineData(null, 0, 0, false)]
    [InlineData("", 0, 0, false)]
    [InlineData(" TRUE ", 0, 0, true)]
    [InlineData("-1", -1, -1, true)]
    [InlineData("0", 0, 0, false)]
    [InlineData("12.5", 0, 12.5f, false)]
    [InlineData("yes", 0, 0, false)]
    public void ANoteIsReadAsWhatItMeans(string? note, int whole, float number, bool flag)
    {
        var notes = new SaveData();
        notes.Set("k", note);
        Assert.Equal((whole, number, flag), (notes.GetInt("k"), notes.GetFloat("k"), notes.GetBool("k")));
        // Keys are case-sensitive, so K finds nothing where k is set.
        Assert.Null(notes.GetString("K"));
    }

    [Fact]
    public void ThePoolLetsGoOfANodeThatEndedWithItsScene()
    {
        var template = new Template<Panel>("slip", () => new());
        var ended = UseInAScene();
        GameObjectPool.Instance.Create(template);
        GC.Collect();

        Assert.False(ended.IsAlive);

        // Kept from being inlined so that no local variable of the test still holds the node when
        // the collector runs. Only a weak reference leaves the method, so a node that stays alive
        // would have to be held elsewhere, such as by the pool.
        [MethodImpl(MethodImplOptions.NoInlining)]
        WeakReference UseInAScene()
        {
            var scene = Place(new Panel());
            var used = new WeakReference(GameObjectPool.Instance.Create(template, scene));
            scene.Destroy();
            return used;
        }
    }

    [Fact]
    public void OnlyRegisteredClassesAreMadeByName()
    {
        EnumToClass.Register("Game.Known", () => new TriggerAction());

        // The blank before the name is cut. System.Object exists in the runtime but was never
        // registered, so the lookup gives null.
        Assert.NotNull(EnumToClass.GetTargetClass<TriggerAction>(" Game.Known"));
        Assert.Null(EnumToClass.GetTargetClass<object>("System.Object"));
    }
}
