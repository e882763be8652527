namespace Canglan.Stage.Sound;

/// <summary>Where sound goes: to a device, or nowhere.</summary>
abstract class SoundOutput : IDisposable
{
    /// <summary>Starts a clip at a time in seconds. It sounds from the next <see cref="Playback.Run"/> on.</summary>
    public abstract Playback Play(AudioClip clip, double from);

    public virtual void Dispose() { }
}

/// <summary>One clip on its way through an output.</summary>
abstract class Playback : IDisposable
{
    /// <summary>The part of the clip that is heard now, in seconds from its beginning.</summary>
    public abstract double Position { get; }

    public abstract bool HasEnded { get; }

    /// <summary>Once a frame.</summary>
    public abstract void Run(float gain, bool loop);

    public virtual void Dispose() { }
}

/// <summary>No sound, but everything takes its time by the stage's clock: for tests, and machines without a sound card.</summary>
sealed class SilentOutput(Clock clock) : SoundOutput
{
    public override Playback Play(AudioClip clip, double from) => new SilentPlayback(clock, clip.Length, from);

    sealed class SilentPlayback(Clock clock, double length, double position) : Playback
    {
        public override double Position => position;

        public override bool HasEnded => position >= length;

        public override void Run(float gain, bool loop)
        {
            position += clock.RealDelta;
            if (loop) position %= length;
        }
    }
}
