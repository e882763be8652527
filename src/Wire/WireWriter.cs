/*
 * Appends to one growing buffer. Each method returns the same writer, so a chain of calls reads in
 * the order of the bytes. WireReader has to take them back in that order.
 */
using System.Buffers;
using System.Buffers.Binary;
using System.Text;

namespace Canglan.Wire;

/// <summary>Writes the two encodings that everything on the wire consists of.</summary>
public sealed class WireWriter
{
    readonly ArrayBufferWriter<byte> buffer = new();

    public ReadOnlySpan<byte> Written => buffer.WrittenSpan;

    public WireWriter Byte(byte value) => Bytes([value]);

    public WireWriter Bytes(ReadOnlySpan<byte> value)
    {
        buffer.Write(value);
        return this;
    }

    /// <summary>A number: how many bytes it takes, and those, the lowest first.</summary>
    public WireWriter Compact(int value)
    {
        Span<byte> bytes = stackalloc byte[4];
        BinaryPrimitives.WriteInt32LittleEndian(bytes, value);
        // High zero bytes are dropped: 300 becomes 2, 44, 1, and 0 becomes a single 0, since -1 +
        // 1 is 0. A negative number takes all four.
        var length = bytes.LastIndexOfAnyExcept((byte)0) + 1;
        return Byte((byte)length).Bytes(bytes[..length]);
    }

    public WireWriter Long(long value)
    {
        Span<byte> bytes = stackalloc byte[sizeof(long)];
        BinaryPrimitives.WriteInt64LittleEndian(bytes, value);
        return Bytes(bytes);
    }

    /// <summary>
    /// Null and empty are written alike, so a null comes back as "". The limit counts UTF-8 bytes,
    /// not characters, because the length has two bytes.
    /// </summary>
    public WireWriter Text(string? text)
    {
        if (string.IsNullOrEmpty(text)) return Byte(0);
        var bytes = Encoding.UTF8.GetBytes(text);
        if (bytes.Length > ushort.MaxValue) throw new ArgumentException("The text is too long to be sent.", nameof(text));
        return Byte(2).Byte((byte)bytes.Length).Byte((byte)(bytes.Length >> 8)).Bytes(bytes);
    }
}
