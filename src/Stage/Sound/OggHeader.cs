using System.Buffers.Binary;

namespace Canglan.Stage.Sound;

/// <summary>What an Ogg Vorbis file says of itself in its first and last page. Reading it takes no time.</summary>
readonly record struct OggHeader(int Rate, int Channels, double Length)
{
    const int ChannelsAt = 39, RateAt = 40, FramesAt = 6, LargestPage = 65307;

    public static OggHeader Read(string path)
    {
        using var file = File.OpenRead(path);
        var first = new byte[RateAt + sizeof(int)];
        file.ReadExactly(first);
        if (!first.AsSpan().StartsWith("OggS"u8)) throw new InvalidDataException($"{path} is no Ogg Vorbis file.");

        var tail = new byte[Math.Min(file.Length, LargestPage)];
        file.Seek(-tail.Length, SeekOrigin.End);
        file.ReadExactly(tail);
        var last = tail.AsSpan(tail.AsSpan().LastIndexOf("OggS"u8));
        var rate = BinaryPrimitives.ReadInt32LittleEndian(first.AsSpan(RateAt));
        return new(rate, first[ChannelsAt], BinaryPrimitives.ReadInt64LittleEndian(last[FramesAt..]) / (double)rate);
    }
}
