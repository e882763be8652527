namespace Canglan.Stage.Sound;

/// <summary>One clip that a source has started. When it is stopped it fades within a few frames, since a cut clicks.</summary>
sealed class Voice(AudioSource source, Playback playback, float volume, bool mayLoop) : IDisposable
{
    const float FadePerFrame = 0.25f;

    float loudness;
    float fade = 1;
    bool isStopped;

    public double Position => playback.Position;

    public bool IsPlaying => !isStopped && !playback.HasEnded;

    public void Stop() => isStopped = true;

    /// <summary>False once it is over.</summary>
    public bool Run()
    {
        if (isStopped) fade -= FadePerFrame;
        else loudness = source.Loudness * volume;
        if (playback.HasEnded || fade <= 0)
        {
            Dispose();
            return false;
        }
        playback.Run(loudness * fade, loop: mayLoop && source.Loop);
        return true;
    }

    public void Dispose() => playback.Dispose();
}
