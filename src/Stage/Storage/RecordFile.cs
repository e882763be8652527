using System.IO.Compression;
using System.Security.Cryptography;
using System.Text;

namespace Canglan.Stage.Storage;

public enum FileFault
{
    /// <summary>It has no content, as after a full disk.</summary>
    Empty,

    /// <summary>It was never written as a record file, or not under this key.</summary>
    Foreign,

    /// <summary>A later version of the game wrote it.</summary>
    Newer,
    Damaged,
}

/// <summary>A file of records that can't be read, and why.</summary>
public sealed class RecordFileException(FileFault fault, string path, string detail)
    : IOException($"{Path.GetFileName(path)} can't be read ({fault}): {detail}")
{
    public FileFault Fault => fault;
}

/// <summary>
/// A file of records: a head and the records, compressed. The head is a mark, the file's place in a row of files, the version, the
/// key, the records' checksum and length, and a checksum of its own.
/// </summary>
static class RecordFile
{
    const int FastestCompression = 1, Window = 22;

    /// A long life takes a tenth of it.
    const int Largest = 1 << 28;

    /// No single wrong bit makes an earlier mark of it.
    static ReadOnlySpan<byte> Mark => "RECORDS4"u8;

    /// Earlier heads have no checksum. Their places were counted, so they come before all others; the first ones have none.
    static ReadOnlySpan<byte> CountedMark => "RECORDS2"u8;
    static ReadOnlySpan<byte> FirstMark => "RECORDS\n"u8;

    public static void Write(Stream file, string key, int version, long place, ReadOnlySpan<byte> records)
    {
        var room = new byte[BrotliEncoder.GetMaxCompressedLength(records.Length)];
        if (records.Length > Largest || !BrotliEncoder.TryCompress(records, room, out var length, FastestCompression, Window))
            throw new InvalidOperationException("The records can't be compressed.");
        var packed = room.AsSpan(0, length);
        using var head = new MemoryStream();
        using (var writer = new BinaryWriter(head, Encoding.UTF8, leaveOpen: true))
        {
            writer.Write(Mark);
            writer.Write(place);
            writer.Write(version);
            writer.Write(key);
            writer.Write(SHA256.HashData(packed));
            writer.Write(records.Length);
        }
        var checksum = SHA256.HashData(head.ToArray());
        head.WriteTo(file);
        file.Write(checksum);
        file.Write(packed);
    }

    /// <summary>The file's place in its row: 0 when it was written without one.</summary>
    public static long ReadPlace(string path)
    {
        using var file = File.OpenRead(path);
        return ReadHead(file, path).Place;
    }

    public static byte[] Read(string path, string key, int newestVersion)
    {
        using var file = File.OpenRead(path);
        var head = ReadHead(file, path);
        if (head.Version > newestVersion)
            throw new RecordFileException(FileFault.Newer, path, $"It has version {head.Version}, the game {newestVersion}.");
        if (head.Key != key) throw new RecordFileException(FileFault.Foreign, path, $"It holds '{head.Key}', not '{key}'.");
        var packed = new byte[file.Length - file.Position];
        file.ReadExactly(packed);
        if (!SHA256.HashData(packed).AsSpan().SequenceEqual(head.Checksum)) throw Damage("The checksum differs.");
        var records = new byte[head.Length];
        return BrotliDecoder.TryDecompress(packed, records, out var written) && written == head.Length
            ? records
            : throw Damage("It ends too early.");

        RecordFileException Damage(string detail) => new(FileFault.Damaged, path, detail);
    }

    /// <summary>Sizes are judged here, before any room is made for them.</summary>
    static Head ReadHead(Stream file, string path)
    {
        if (file.Length == 0) throw new RecordFileException(FileFault.Empty, path, "It has no content.");
        using var reader = new BinaryReader(file, Encoding.UTF8, leaveOpen: true);
        var mark = reader.ReadBytes(Mark.Length).AsSpan();
        var (isCounted, isFirst) = (mark.SequenceEqual(CountedMark), mark.SequenceEqual(FirstMark));
        if (!isCounted && !isFirst && !mark.SequenceEqual(Mark))
            throw new RecordFileException(FileFault.Foreign, path, "It holds no records.");
        try
        {
            if (file.Length > Largest) throw new FormatException("It is too large.");
            var place = isFirst ? 0 : reader.ReadInt64();
            var head = new Head(place, reader.ReadInt32(), reader.ReadString(), reader.ReadBytes(SHA256.HashSizeInBytes), reader.ReadInt32());
            if (head.Length is < 0 or > Largest) throw new FormatException("It claims to hold too much.");
            if (isCounted || isFirst) return head with { Place = (uint)place, Version = 0 };    // nothing vouches for the rest of them
            var covered = new byte[file.Position];
            file.Position = 0;
            file.ReadExactly(covered);
            return SHA256.HashData(covered).AsSpan().SequenceEqual(reader.ReadBytes(SHA256.HashSizeInBytes))
                ? head
                : throw new FormatException("The checksum of its head differs.");
        }
        catch (Exception fault) when (fault is EndOfStreamException or FormatException)
        {
            throw new RecordFileException(FileFault.Damaged, path, fault.Message);
        }
    }

    readonly record struct Head(long Place, int Version, string Key, byte[] Checksum, int Length);
}
