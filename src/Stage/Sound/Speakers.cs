namespace Canglan.Stage.Sound;

/// <summary>All that is heard. Without a sound device the same things happen, only silently.</summary>
public sealed class Speakers : IDisposable
{
    readonly Host host;
    readonly List<Voice> voices = [];
    SoundOutput output;

    internal Speakers(Host host)
    {
        this.host = host;
        output = new SilentOutput(host.Clock);
    }

    /// <summary>Lets the player hear what is played from now on, if the machine can.</summary>
    public void Open()
    {
        if (DeviceOutput.TryOpen(host.Log) is { } device) output = device;
    }

    public void Dispose()
    {
        foreach (var voice in voices) voice.Dispose();
        output.Dispose();
    }

    internal Voice Play(AudioSource source, AudioClip clip, double from = 0, bool isOneShot = false)
    {
        var voice = new Voice(source, output.Play(clip, from), isOneShot);
        voices.Add(voice);
        return voice;
    }

    internal void Run() => voices.RemoveAll(voice => !voice.Run());
}
