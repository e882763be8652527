/*
 * Walks through a span from front to back. Each read ends in Bytes, which checks the length and
 * moves on. Hand a reader on by ref, since a copy would move alone.
 */
using System.Buffers.Binary;
using System.Text;

namespace Canglan.Wire;

/// <summary>Reads what <see cref="WireWriter"/> has written. Whatever isn't that is an <see cref="InvalidDataException"/>.</summary>
public ref struct WireReader(ReadOnlySpan<byte> data)
{
    ReadOnlySpan<byte> left = data;

    public readonly bool IsAtEnd => left.IsEmpty;

    public byte Byte() => Bytes(1)[0];

    public ReadOnlySpan<byte> Bytes(int count)
    {
        if (count < 0 || count > left.Length) throw new InvalidDataException("The data ends too early.");
        var taken = left[..count];
        left = left[count..];
        return taken;
    }

    /// <summary>
    /// The bytes 2, 44, 1 give 44 + 256 = 300; a length of 0 gives 0.
    /// </summary>
    public int Compact()
    {
        var length = Byte();
        if (length > 4) throw new InvalidDataException("A number is too long.");
        var value = 0;
        var bytes = Bytes(length);
        for (var i = 0; i < length; i++) value |= bytes[i] << (8 * i);
        return value;
    }

    public long Long() => BinaryPrimitives.ReadInt64LittleEndian(Bytes(sizeof(long)));

    /// <summary>
    /// The lower byte of the length is read first, as operands are evaluated from left to right.
    /// </summary>
    public string Text() => Byte() switch
    {
        0 => "",
        2 => Encoding.UTF8.GetString(Bytes(Byte() | Byte() << 8)),
        _ => throw new InvalidDataException("This is no text."),
    };
}
