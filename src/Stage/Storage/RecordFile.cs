using System.Buffers.Binary;
using System.IO.Compression;
using System.Security.Cryptography;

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
/// A file of records: a mark, its place in a row of files, the version, the key, a checksum, the length, and the records,
/// compressed.
/// </summary>
static class RecordFile
{
    const int FastestCompression = 1, Window = 22;

    static ReadOnlySpan<byte> Mark => "RECORDS2"u8;

    /// Earlier files have no place, and are otherwise the same.
    static ReadOnlySpan<byte> OldMark => "RECORDS\n"u8;

    public static void Write(Stream file, string key, int version, long place, ReadOnlySpan<byte> records)
    {
        var room = new byte[BrotliEncoder.GetMaxCompressedLength(records.Length)];
        if (!BrotliEncoder.TryCompress(records, room, out var length, FastestCompression, Window))
            throw new InvalidOperationException("The records can't be compressed.");
        var packed = room.AsSpan(0, length);
        using (var writer = new BinaryWriter(file, System.Text.Encoding.UTF8, leaveOpen: true))
        {
            writer.Write(Mark);
            writer.Write(place);
            writer.Write(version);
            writer.Write(key);
            writer.Write(SHA256.HashData(packed));
            writer.Write(records.Length);
            writer.Write(packed);
        }
    }

    /// <summary>The file's place in its row: 0 when it was written without one, null when it is no file of records.</summary>
    public static long? ReadPlace(string path)
    {
        using var file = File.OpenRead(path);
        Span<byte> head = stackalloc byte[Mark.Length + sizeof(long)];
        var length = file.ReadAtLeast(head, head.Length, throwOnEndOfStream: false);
        if (head.StartsWith(OldMark)) return 0;
        return length == head.Length && head.StartsWith(Mark) ? BinaryPrimitives.ReadInt64LittleEndian(head[Mark.Length..]) : null;
    }

    public static byte[] Read(string path, string key, int newestVersion)
    {
        var file = File.ReadAllBytes(path);
        if (file.Length == 0) throw new RecordFileException(FileFault.Empty, path, "It has no content.");
        var isOld = file.AsSpan().StartsWith(OldMark);
        if (!isOld && !file.AsSpan().StartsWith(Mark)) throw new RecordFileException(FileFault.Foreign, path, "It holds no records.");
        try
        {
            using var reader = new BinaryReader(new MemoryStream(file));
            reader.ReadBytes(Mark.Length);
            if (!isOld) reader.ReadInt64();
            var version = reader.ReadInt32();
            if (version > newestVersion)
                throw new RecordFileException(FileFault.Newer, path, $"It has version {version}, the game {newestVersion}.");
            var found = reader.ReadString();
            if (found != key) throw new RecordFileException(FileFault.Foreign, path, $"It holds '{found}', not '{key}'.");
            var checksum = reader.ReadBytes(SHA256.HashSizeInBytes);
            var length = reader.ReadInt32();
            var packed = file.AsSpan((int)reader.BaseStream.Position);
            if (!SHA256.HashData(packed).AsSpan().SequenceEqual(checksum))
                throw new RecordFileException(FileFault.Damaged, path, "The checksum differs.");
            var records = new byte[length];
            return BrotliDecoder.TryDecompress(packed, records, out var written) && written == length
                ? records
                : throw new RecordFileException(FileFault.Damaged, path, "It ends too early.");
        }
        catch (Exception fault) when (fault is EndOfStreamException or FormatException or OverflowException)
        {
            throw new RecordFileException(FileFault.Damaged, path, fault.Message);
        }
    }
}
