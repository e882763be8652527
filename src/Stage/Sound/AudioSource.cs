namespace Canglan.Stage.Sound;

/// <summary>A place where sound comes from: one clip that can be stopped, and any number of short ones over it.</summary>
public sealed class AudioSource : Node
{
    Voice? voice;
    double start;

    /// <summary>Another clip ends the one that plays.</summary>
    public AudioClip? Clip
    {
        get;
        set
        {
            if (field != value) Stop();
            field = value;
        }
    }

    public bool Loop { get; set; }
    public float Volume { get; set; } = 1;
    public bool Mute { get; set; }
    public MixerGroup? Group { get; set; }

    public bool IsPlaying => voice is { IsPlaying: true };

    /// <summary>The play position in seconds. Set before <see cref="Play"/>, it is where the clip starts.</summary>
    public double Time
    {
        get => IsPlaying ? voice!.Position : start;
        set
        {
            start = Math.Clamp(value, 0, Clip?.Length ?? 0);
            if (IsPlaying) Begin();
        }
    }

    internal float Loudness => Mute ? 0 : Volume * (Group?.Loudness ?? 1);

    /// <summary>A clip that already plays begins anew.</summary>
    public void Play()
    {
        if (IsPlaying) start = 0;
        Begin();
    }

    public void Stop()
    {
        voice?.Stop();
        voice = null;
        start = 0;
    }

    /// <summary>Plays a sound once, over everything else. It rings out even when the source stops or ends.</summary>
    public void PlayOneShot(AudioClip clip) => Host.Current.Speakers.Play(this, clip, isOneShot: true);

    protected override void OnHidden() => Stop();

    protected override void OnDestroy() => Stop();

    void Begin()
    {
        var from = start;
        Stop();
        if (Clip != null) voice = Host.Current.Speakers.Play(this, Clip, from);
    }
}
