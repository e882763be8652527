using System.Buffers;
using System.Buffers.Binary;

namespace Canglan.Wire;

/// <summary>
/// Records travel in frames: the length of them all, a check byte for it, and the messages. Bytes are added as they come; a frame
/// that isn't complete yet is kept until it is.
/// </summary>
/// <param name="longest">A longer frame than this is a fault.</param>
public sealed class Frames(int longest)
{
    public const int Longest = 5 << 20;
    const int Header = 5, MostTogether = 1000, Packet = 1300;

    /// The check's table: every byte once.
    static readonly byte[] table = [.. Enumerable.Range(0, 256).Select(i => (byte)(i * 167 + 41))];

    readonly ArrayBufferWriter<byte> held = new();

    /// <summary>Takes the next of those that wait; false when there is none.</summary>
    public delegate bool TakeNext(out Message? message);

    public static byte[] Pack(Message message) => Pack(message, (out Message? next) => (next = null) != null);

    /// <summary>One frame for all that wait, until a packet is full.</summary>
    public static byte[] Pack(Message first, TakeNext takeNext)
    {
        var writer = new WireWriter();
        first.Write(writer);
        for (var count = 1; count < MostTogether && writer.Written.Length < Packet && takeNext(out var next); count++) next!.Write(writer);
        var messages = writer.Written;
        var frame = new byte[Header + messages.Length];
        BinaryPrimitives.WriteInt32LittleEndian(frame, messages.Length);
        frame[4] = Check(frame);
        messages.CopyTo(frame.AsSpan(Header));
        return frame;
    }

    /// <summary>Adds what has come to the list. False when there was a fault: the rest of those bytes is dropped.</summary>
    public bool Read(ReadOnlySpan<byte> data, List<Message> messages)
    {
        held.Write(data);
        var left = held.WrittenSpan;
        try
        {
            while (left.Length >= Header)
            {
                var length = BinaryPrimitives.ReadInt32LittleEndian(left);
                if (left[4] != Check(left) || length < 0 || length > longest) throw new InvalidDataException("This is no frame.");
                if (left.Length < Header + length) break;
                ReadMessages(left.Slice(Header, length), messages);
                left = left[(Header + length)..];
            }
        }
        catch (InvalidDataException)
        {
            held.ResetWrittenCount();
            return false;
        }
        if (left.Length == held.WrittenCount) return true;
        byte[] rest = [.. left];
        held.ResetWrittenCount();
        held.Write(rest);
        return true;
    }

    static void ReadMessages(ReadOnlySpan<byte> frame, List<Message> messages)
    {
        var reader = new WireReader(frame);
        while (!reader.IsAtEnd)
        {
            var marker = reader.Byte();
            if (marker is not (Message.CallMarker or Message.RawMarker)) throw new InvalidDataException("This is no message.");
            messages.Add(new(marker == Message.CallMarker, (Command)reader.Byte(), reader.Bytes(reader.Compact()).ToArray()));
        }
    }

    static byte Check(ReadOnlySpan<byte> header)
    {
        byte check = 0;
        foreach (var part in header[..4]) check = table[check ^ part];
        return check;
    }
}
