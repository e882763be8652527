/*
 * Checks sound sources, the mixer and the reading of clips against the stage's clock. Most tests
 * open no speakers, so a source's Time moves with Host.Advance alone and the results don't depend
 * on a device. ADevicePlaysAClipToItsEnd is the exception: it opens the speakers and has to wait
 * in real time. The shared source is placed anew for each test.
 */
using Canglan.Stage.Sound;
using SDL;

namespace Canglan.Stage.Tests;

public class SoundTests : StageTest
{
    readonly AudioSource source;

    public SoundTests() => source = Place(new AudioSource());

    [Fact]
    public void ASilentSourceTakesAsLongAsItsClip()
    {
        source.Clip = Host.Resources.Clip("effects/month");
        source.Play();
        Host.Advance(2);

        Assert.True(source.IsPlaying);
        Assert.Equal(2, source.Time, 0.02);

        // 2 + (Length - 1.9) ends 0.1 past the clip, where the source stops and its Time returns
        // to 0.
        Host.Advance(source.Clip!.Length - 1.9);

        Assert.False(source.IsPlaying);
        Assert.Equal(0, source.Time);
    }

    [Fact]
    public void ALoopGoesOnFromItsBeginning()
    {
        source.Clip = Host.Resources.Clip("music/maze");
        source.Loop = true;
        source.Time = source.Clip!.Length - 1;
        source.Play();
        // One second is left before the end, so two of the three fall into the next round.
        Host.Advance(3);

        Assert.True(source.IsPlaying);
        Assert.Equal(2, source.Time, 0.02);
    }

    [Fact]
    public void AnotherClipBeginsAtItsStart()
    {
        source.Clip = Host.Resources.Clip("music/maze");
        source.Play();
        Host.Advance(5);
        source.Clip = Host.Resources.Clip("music/title");

        // Changing the clip stops the source, and the five seconds already played must not carry
        // over to the new one.
        Assert.False(source.IsPlaying);

        source.Play();
        Host.Advance(1);

        Assert.Equal(1, source.Time, 0.02);
    }

    [Fact]
    public void ASourceFallsSilentWithItsNode()
    {
        source.Clip = Host.Resources.Clip("music/title");
        source.Play();
        source.Destroy();

        // Read without a frame in between: destroying the node silences the source at once.
        Assert.False(source.IsPlaying);
    }

    [Fact]
    public void TheMixerGlidesFromOneSnapshotToTheNext()
    {
        var mixer = Mixer.Load("Audio/MainMixer", Host)!;
        source.Group = mixer.FindGroup("Music");
        var before = source.Loudness;
        Assert.True(mixer.TransitionTo("City", 0.5));
        Host.Advance(0.25);
        var between = source.Loudness;
        Host.Advance(0.25);

        // Halfway through, the loudness must lie clearly between both ends, which also requires
        // "City" to be quieter for this group than the starting state.
        Assert.InRange(between, source.Loudness + 0.01f, before - 0.01f);
        Assert.False(mixer.TransitionTo("Nowhere", 0));
    }

    [Fact]
    public void ParametersTurnOneGroupOrAllDown()
    {
        var mixer = Mixer.Load("Audio/MainMixer", Host)!;
        source.Group = mixer.FindGroup("SFX");
        mixer.SetParameter("MusicVolumeDb", Mixer.Silence);
        Assert.Equal(1, source.Loudness, 0.001f);

        // Decibels turn into a factor by 10^(dB / 20), so -20 gives 0.1.
        mixer.SetParameter("SfxVolumeDb", -20);
        Assert.Equal(0.1f, source.Loudness, 0.001f);

        mixer.SetParameter("MasterVolumeDb", Mixer.Silence);
        Assert.Equal(0, source.Loudness);
    }

    /// <summary>The decoder gives some files a little more than they hold, and a loop would stumble there.</summary>
    [Theory]
    [InlineData("ambience/town")]
    [InlineData("music/fight-3-storm")]
    public void AClipIsReadToItsExactEndAndThenAnew(string name)
    {
        var clip = Host.Resources.Clip(name)!;
        var tape = clip.OpenTape(from: clip.Length - 2);
        var samples = 0;
        // An empty block marks the end of the clip; the read after it starts again from the
        // beginning and so must bring samples.
        for (int read; (read = Read(tape).Length) > 0;) samples += read;

        // Samples of all channels are counted together, hence the division by rate times channels
        // to get seconds.
        Assert.Equal(2.0, samples / (double)(clip.Rate * clip.Channels), 1e-4);
        Assert.False(Read(tape).IsEmpty);
    }

    [Theory]
    [InlineData("effects/sword-1", 0)]
    [InlineData("music/map-1-mist", 146.2)]
    public void ADevicePlaysAClipToItsEnd(string name, double from)
    {
        // The driver is chosen when the speakers open, so the hint has to be set before that.
        // SDL's dummy driver needs no sound hardware.
        SDL3.SDL_SetHint(SDL3.SDL_HINT_AUDIO_DRIVER, "dummy"u8);
        Host.Speakers.Open();
        source.Clip = Host.Resources.Clip(name);
        source.Time = from;
        source.Play();
        // Time falls back to 0 when the clip ends, so the furthest point seen is kept.
        var heard = 0.0;
        for (var frames = 0; source.IsPlaying; frames++)
        {
            Assert.True(frames < 5000, $"{name} never ends.");   // a busy machine plays late
            Host.Frame();
            heard = Math.Max(heard, source.Time);
            Thread.Sleep(5);
        }

        Assert.InRange(heard, source.Clip!.Length - 0.2, source.Clip.Length);
    }

    /// <summary>
    /// Waits for a block while frames go on, so that a read which needs the main thread can
    /// complete. Result throws if the reading failed.
    /// </summary>
    ReadOnlyMemory<float> Read(ITape tape)
    {
        var reading = tape.Read();
        while (!reading.IsCompleted)
        {
            Host.Frame();
            Thread.Sleep(1);
        }
        return reading.Result;
    }
}
