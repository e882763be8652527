namespace Canglan.Stage.Sound;

/// <summary>
/// One clip that a source has started. A source's own clip comes and goes softly, so that one air passes into the next; a short
/// sound over it is there at once.
/// </summary>
sealed class Voice(AudioSource source, Playback playback, bool isOneShot) : IDisposable
{
    const float RisePerFrame = 1 / 10f, FallPerFrame = 1 / 24f;

    float loudness;
    float fade = isOneShot ? 1 : 0;
    bool isStopped;

    public double Position => playback.Position;

    public bool IsPlaying => !isStopped && !playback.HasEnded;

    public void Stop() => isStopped = true;

    /// <summary>False once it is over.</summary>
    public bool Run()
    {
        fade = Math.Min(1, fade + (isStopped ? -FallPerFrame : RisePerFrame));
        if (!isStopped) loudness = source.Loudness;
        if (playback.HasEnded || fade <= 0)
        {
            Dispose();
            return false;
        }
        playback.Run(loudness * fade, loop: source.Loop && !isOneShot);
        return true;
    }

    public void Dispose() => playback.Dispose();
}
