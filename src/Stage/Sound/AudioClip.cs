using NVorbis;

namespace Canglan.Stage.Sound;

/// <summary>A sound by name. A short one is decoded whole and kept, a long one while it plays.</summary>
public sealed class AudioClip
{
    const double LongestKept = 10;

    readonly string path;
    readonly Host host;
    readonly Lazy<OggHeader> header;
    Task<float[]>? samples;

    internal AudioClip(string name, string path, Host host)
    {
        (Name, this.path, this.host) = (name, path, host);
        header = new(() => OggHeader.Read(path));
    }

    public string Name { get; }

    /// <summary>In seconds.</summary>
    public double Length => header.Value.Length;

    internal int Rate => header.Value.Rate;

    internal int Channels => header.Value.Channels;

    public override string ToString() => Name;

    internal ITape OpenTape(double from)
    {
        if (Length > LongestKept) return new LongTape(this, from);
        samples ??= host.Workers.Run(Name, DecodeAll);
        return new KeptTape(samples, Frame(from) * Channels);
    }

    long Frame(double seconds) => (long)(seconds * Rate);

    VorbisReader OpenReader() => new(new MemoryStream(File.ReadAllBytes(path)));

    float[] DecodeAll()
    {
        using var reader = OpenReader();
        var all = new float[reader.TotalSamples * reader.Channels];
        for (int read, done = 0; (read = reader.ReadSamples(all, done, all.Length - done)) > 0;) done += read;
        return all;
    }

    /// <summary>The whole sound in one piece.</summary>
    sealed class KeptTape(Task<float[]> samples, long skipped) : ITape
    {
        bool isOver;

        public async Task<ReadOnlyMemory<float>> Read()
        {
            var all = await samples;
            var piece = isOver ? default : all.AsMemory((int)Math.Min(skipped, all.Length));
            (isOver, skipped) = (!isOver, 0);
            return piece;
        }
    }

    /// <summary>A second at a time, decoded by a worker into the same buffer.</summary>
    sealed class LongTape(AudioClip clip, double from) : ITape
    {
        readonly float[] buffer = new float[clip.Rate * clip.Channels];
        VorbisReader? reader;

        public Task<ReadOnlyMemory<float>> Read() => clip.host.Workers.Run(clip.Name, Decode);

        ReadOnlyMemory<float> Decode()
        {
            if (reader == null)
            {
                reader = clip.OpenReader();
                if (from > 0) reader.SeekTo(clip.Frame(from));
            }
            // The decoder may run on past the end, which a loop would stumble over.
            var left = (reader.TotalSamples - reader.SamplePosition) * clip.Channels;
            var read = left > 0 ? reader.ReadSamples(buffer, 0, (int)Math.Min(left, buffer.Length)) : 0;
            if (read == 0) reader = null;
            from = 0;
            return buffer.AsMemory(0, read);
        }
    }
}

/// <summary>The samples of a clip, piece by piece. An empty piece is its end; after that it begins anew.</summary>
interface ITape
{
    Task<ReadOnlyMemory<float>> Read();
}
