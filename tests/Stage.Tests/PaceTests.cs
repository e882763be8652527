/*
 * Feeds Pace with invented times, with no host or real clock, to check how uneven frames become
 * even game steps and how long to rest when the display sets no pace.
 */
using Canglan.Stage.Windowing;

namespace Canglan.Stage.Tests;

public class PaceTests
{
    const double Frame = Clock.FrameLength;

    [Fact]
    public void FramesThatKeepUpCountAlikeAndStayWithRealTime()
    {
        var pace = new Pace(0);
        double now = 0, counted = 0;
        for (var i = 0; i < 6000; i++)
        {
            // The mean is 1.005 frames. Counting exactly one each time would drift 30 frames in
            // 6000, so the steps must correct themselves within their 3 percent.
            now += Frame * (i % 2 == 0 ? 1.2 : 0.81);
            var step = pace.Step(now);
            counted += step;
            Assert.Equal(Frame, step, 0.03 * Frame);
        }
        Assert.Equal(now, counted, Frame);
    }

    [Theory]
    [InlineData(2, 2)]      // a slow frame is made up for
    [InlineData(300, 3)]    // a stall is not
    public void AfterAStallTheGameGoesOnWhereItWas(double late, double counted)
    {
        var pace = new Pace(0);

        Assert.Equal(counted * Frame, pace.Step(late * Frame), 1e-9);
        // The next step is one frame again: what the cap of 3 cut off is not made up later.
        Assert.Equal(Frame, pace.Step((late + 1) * Frame), 1e-9);
    }

    [Fact]
    public void WithoutAPaceFromTheDisplayItWaitsForTheNextSixtieth()
    {
        var pace = new Pace(0);

        Assert.Equal(0.75 * Frame, pace.Rest(0.25 * Frame), 1e-9);
        Assert.Equal(0, pace.Rest(9 * Frame), 1e-9);                // late: at once, and from there on evenly
        Assert.Equal(0.5 * Frame, pace.Rest(9.5 * Frame), 1e-9);
    }
}
