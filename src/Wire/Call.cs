/*
 * Packs a call into bytes and back. A body is one flag byte, then the name or the field's number,
 * then the arguments, each behind a byte for its kind. No count of arguments is written, so they
 * run to the end of the body. ToBytes and the public Read mirror each other through the private
 * Write and Read, so a change to one side of a pair needs the same change in the other. A value of
 * an unlisted type throws on writing, an unknown kind on reading.
 */
namespace Canglan.Wire;

/// <summary>
/// A call of a method on the other side, or the new value of a field there. Its arguments come from a closed list of types, each with a
/// number.
/// </summary>
public sealed record Call(string Name, object?[] Arguments)
{
    /// <summary>
    /// These are bits, and Read tests each by itself: a body that begins with 3 holds a name and
    /// then a number.
    /// </summary>
    const byte ByName = 1, ByHash = 2;

    /// No list is longer. Numbers that were chosen to get into each other's way would keep a long one busy for hours.
    const int MostEntries = 1000, MostArguments = 16;

    /// <summary>
    /// The empty name is what makes ToBytes write the field's number instead.
    /// </summary>
    public Call(MccldbHashProto field, object?[] arguments) : this("", arguments) => Field = field;

    /// <summary>
    /// The positions are the bytes on the wire, from None as 0 to Bytes as 11, so a new kind
    /// belongs at the end.
    /// </summary>
    enum Kind : byte { None, Bool, Int, Text, Texts, Numbers, Chat, Chats, Item, Double, Time, Bytes }

    /// <summary>The field, when it has no name.</summary>
    public MccldbHashProto Field { get; private init; }

    public byte[] ToBytes()
    {
        var writer = Name != "" ? new WireWriter().Byte(ByName).Text(Name) : new WireWriter().Byte(ByHash).Compact((int)Field);
        foreach (var argument in Arguments) Write(writer, argument);
        return writer.Written.ToArray();
    }

    public static Call Read(ReadOnlySpan<byte> body)
    {
        var reader = new WireReader(body);
        var flags = reader.Byte();
        var name = (flags & ByName) != 0 ? reader.Text() : "";
        var field = (flags & ByHash) != 0 ? (MccldbHashProto)reader.Compact() : default;
        var arguments = new List<object?>();
        while (!reader.IsAtEnd)
        {
            // Checked before the next argument is read: 16 pass, a 17th throws.
            if (arguments.Count == MostArguments) throw new InvalidDataException("There are too many arguments.");
            arguments.Add(Read(ref reader));
        }
        return new(name, [.. arguments]) { Field = field };
    }

    static void Write(WireWriter writer, object? value)
    {
        switch (value)
        {
            case null: Begin(Kind.None); break;
            case bool flag: Begin(Kind.Bool).Byte(flag ? (byte)1 : (byte)0); break;
            case int number: Begin(Kind.Int).Compact(number); break;
            case string text: Begin(Kind.Text).Text(text); break;
            case ChatData line: WriteLine(Begin(Kind.Chat), line); break;
            // Only key and amount travel; uid and the row's Id don't.
            case Play_savedataData item: Begin(Kind.Item).Compact(item.itemKey.Value).Compact(item.amount.Value); break;
            case double number: Begin(Kind.Double).Long(BitConverter.DoubleToInt64Bits(number)); break;
            case DateTime time: Begin(Kind.Time).Long(time.Ticks); break;
            case byte[] bytes: Begin(Kind.Bytes).Compact(bytes.Length).Bytes(bytes); break;
            case Dictionary<string, string> texts:
                Begin(Kind.Texts).Compact(texts.Count);
                foreach (var (key, text) in texts) writer.Text(key).Text(text);
                break;
            case Dictionary<int, int> numbers:
                Begin(Kind.Numbers).Compact(numbers.Count);
                foreach (var (key, number) in numbers) writer.Compact(key).Compact(number);
                break;
            case List<ChatData> lines:
                Begin(Kind.Chats).Compact(lines.Count);
                foreach (var line in lines) WriteLine(writer, line);
                break;
            default: throw new ArgumentException($"{value.GetType().Name} can't be sent.", nameof(value));
        }

        // Returns the same writer, so what a case writes next follows the kind's byte.
        WireWriter Begin(Kind kind) => writer.Byte((byte)kind);
    }

    /// <summary>
    /// Gives back the type that Write matched. RowField&lt;T&gt;.Receive depends on that: a field
    /// of double ignores an int.
    /// </summary>
    static object? Read(ref WireReader reader)
    {
        switch ((Kind)reader.Byte())
        {
            case Kind.None: return null;
            case Kind.Bool: return reader.Byte() != 0;
            case Kind.Int: return reader.Compact();
            case Kind.Text: return reader.Text();
            case Kind.Chat: return ReadLine(ref reader);
            case Kind.Item: return new Play_savedataData(reader.Compact(), reader.Compact());
            case Kind.Double: return BitConverter.Int64BitsToDouble(reader.Long());
            // The range is tested first because the DateTime constructor would throw something
            // other than InvalidDataException. Only the ticks travel, so the time comes back with
            // an unspecified Kind.
            case Kind.Time: return reader.Long() is var ticks && ticks >= 0 && ticks <= DateTime.MaxValue.Ticks
                ? new DateTime(ticks) : throw new InvalidDataException("There is no such time.");
            case Kind.Bytes: return reader.Bytes(reader.Compact()).ToArray();
            case Kind.Texts:
                var texts = new Dictionary<string, string>();
                // The key is read before the text, as C# evaluates the index first. A key that
                // comes twice keeps its last text.
                for (var left = Count(ref reader); left > 0; left--) texts[reader.Text()] = reader.Text();
                return texts;
            case Kind.Numbers:
                var numbers = new Dictionary<int, int>();
                for (var left = Count(ref reader); left > 0; left--) numbers[reader.Compact()] = reader.Compact();
                return numbers;
            case Kind.Chats:
                var lines = new List<ChatData>();
                for (var left = Count(ref reader); left > 0; left--) lines.Add(ReadLine(ref reader));
                return lines;
            default: throw new InvalidDataException("An argument is of no known type.");
        }
    }

    /// <summary>
    /// The limit is tested before any entry is read: 1000 passes, 1001 throws.
    /// </summary>
    static int Count(ref WireReader reader) =>
        reader.Compact() is <= MostEntries and var count ? count : throw new InvalidDataException("A list is too long.");

    /// <summary>
    /// The six texts carry no names, so their order is the format and ReadLine must keep it. A null
    /// is written as an empty text.
    /// </summary>
    static void WriteLine(WireWriter writer, ChatData line) => writer
        .Text(line.accountName).Text(line.name).Text(line.iconID).Text(line.title).Text(line.sect).Text(line.content);

    /// <summary>
    /// Initialisers run in the order in which they are written, so moving one would swap texts.
    /// </summary>
    static ChatData ReadLine(ref WireReader reader) => new()
    {
        accountName = reader.Text(), name = reader.Text(), iconID = reader.Text(),
        title = reader.Text(), sect = reader.Text(), content = reader.Text(),
    };
}
