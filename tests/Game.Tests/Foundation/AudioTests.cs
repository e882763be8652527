/*
 * Drives the audio manager through its switches between background, fight, adventure and town, and
 * reads the results from its "music" and "ambience" sources. Host.Advance lets seconds pass, which
 * moves fades, pauses and playing positions along. The waits matter, because a switch that comes
 * too soon after another is refused.
 */
using Canglan.Game.Foundation;
using Canglan.Stage;
using Canglan.Stage.Sound;

namespace Canglan.Game.Tests.Foundation;

/// <summary>What is heard, told by the sources: without a device everything takes its time all the same.</summary>
public class AudioTests : GameTest
{
    readonly AduioMgr audio;
    readonly AudioSource music, ambience;

    public AudioTests()
    {
        audio = Place(new AduioMgr());
        // The manager's sources are looked up only after Place, when they are among its children.
        music = Source("music");
        ambience = Source("ambience");
    }

    [Fact]
    public void AfterAFightTheBackgroundGoesOnWhereItWasInterrupted()
    {
        audio.ChangeToBackGround();
        Host.Advance(20);
        var (piece, reached) = (music.Clip, music.Time);
        Assert.True(ambience.IsPlaying);

        audio.PlayBattle();
        Host.Advance(10);
        Assert.StartsWith("music/fight", music.Clip!.Name);
        Assert.True(music.Loop);
        Assert.False(ambience.IsPlaying);

        audio.ChangeToBackGround();
        Host.Advance(1);
        Assert.Same(piece, music.Clip);
        // One second has passed since the return, so a piece that began anew would be near 0 and
        // not just past the point reached before the fight.
        Assert.InRange(music.Time, reached, reached + 2);
        Assert.True(ambience.IsPlaying);
    }

    [Fact]
    public void AnotherPieceFollowsAfterAPause()
    {
        audio.ChangeToBackGround();
        Host.Advance(1);
        // Together with the second before, this goes beyond the end of the piece and into the
        // silence.
        Host.Advance(music.Clip!.Length);
        Assert.False(music.IsPlaying);

        Host.Advance(26);

        Assert.True(music.IsPlaying);
    }

    [Fact]
    public void HoweverLongANewLifeIsPonderedItsMusicGoesOn()
    {
        audio.PlayerNewGame();
        Host.Advance(5);
        audio.FirstInto();
        var theme = music.Clip!;
        // Longer than the theme itself, so it can still be playing only if it repeats.
        Host.Advance(theme.Length + 5);

        Assert.Same(theme, music.Clip);
        Assert.True(music.IsPlaying);
    }

    [Fact]
    public void AFightsMusicIsFullyThereOnAFirstBeat()
    {
        var scores = Host.Content.Read<Dictionary<string, PieceOfMusic>>("music");
        for (var fights = 0; fights < 8; fights++)
        {
            audio.PlayBattle();
            // Steps by single frames, at most 60, to read the position right when the fight's
            // piece appears. A longer step would let it move on.
            for (var frames = 0; frames < 60 && music.Clip?.Name.StartsWith("music/fight") != true; frames++) Host.Frame();
            var (score, begun) = (scores[music.Clip!.Name], music.Time);

            // Counts the bars from the first beat to 0.35 seconds after the start; the result must
            // be whole. With a first beat at 0.5 and bars of 2 seconds, a start at 4.15 gives
            // (4.15 + 0.35 - 0.5) / 2 = 2.
            var bars = (begun + 0.35 - score.firstBeat) / score.bar;

            Assert.Equal(Math.Round(bars), bars, 0.02);
            // Starts lie between a tenth and nine tenths of the piece, with one bar to spare for
            // the shift onto a beat.
            Assert.InRange(begun, score.length * 0.1 - score.bar, score.length * 0.9 + score.bar);
            audio.ChangeToBackGround();
            Host.Advance(1);
        }
    }

    [Fact]
    public void ASecondSwitchWithinTwoSecondsIsRefusedButRemembersTheBackground()
    {
        audio.ChangeToBackGround();
        Host.Advance(5);
        var piece = music.Clip;
        audio.PlayAdventure();
        // Comes at once after the adventure's switch and is refused, so the maze is still heard
        // three seconds later.
        audio.PlayLegacy();
        Host.Advance(3);
        Assert.Equal("music/maze", music.Clip!.Name);

        audio.PlayCity();
        Host.Advance(1);

        Assert.Same(piece, music.Clip);
        Assert.Equal("ambience/town", ambience.Clip!.Name);
    }

    [Fact]
    public void MutingSilencesEverySourceAndIsRemembered()
    {
        audio.IsMute = true;
        Assert.All(audio.Children.OfType<AudioSource>(), source => Assert.True(source.Mute));

        audio.IsMute = false;
        Assert.False(music.Mute);
        // The default of -1 tells a stored 0 from a preference that was never written.
        Assert.Equal(0, Host.Preferences.GetInt("mute", -1));
    }

    /// <summary>
    /// Half the volume is 20 · log10(0.5) = -6.02 dB. Zero has no logarithm and gets the floor of
    /// -80, and values above 1 are held at 0 dB.
    /// </summary>
    [Theory]
    [InlineData(1, 0)]
    [InlineData(0.5, -6.02)]
    [InlineData(0, -80)]
    [InlineData(2, 0)]
    public void LevelsBecomeDecibels(float volume, double decibels) =>
        Assert.Equal(decibels, AudioMixerBridge.Volume01ToDb(volume), 0.01);

    AudioSource Source(string name) => audio.Children.OfType<AudioSource>().Single(source => source.Name == name);
}
