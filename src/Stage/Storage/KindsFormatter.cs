/*
 * Lets MessagePack bring back a value declared as a family's base as its exact class.
 * RecordResolver asks KindsAttribute.Of about a type and gives one with kinds a KindsFormatter,
 * another a ready-made formatter. KindsFormatter picks the kind by class when writing and by name
 * when reading, then hands the record to that Kind<T>, whose plain formatter turns to the resolver
 * again for the fields.
 */
using System.Runtime.CompilerServices;
using System.Text;
using MessagePack;
using MessagePack.Formatters;
using MessagePack.Resolvers;

namespace Canglan.Stage.Storage;

/// <summary>
/// Gives the members of a family a formatter that keeps their exact class, and all others the usual one. It is asked for every
/// single value, so it finds each at once.
/// </summary>
sealed class RecordResolver : IFormatterResolver
{
    public IMessagePackFormatter<T>? GetFormatter<T>() => Cache<T>.Formatter;

    /// <summary>
    /// The runtime fills this once for each T, so the reflection is paid on the first request and
    /// later ones only read a field.
    /// </summary>
    static class Cache<T>
    {
        /// <summary>
        /// NativeDateTimeResolver goes before StandardResolver, which would otherwise answer for
        /// DateTime with a form of its own.
        /// </summary>
        public static readonly IMessagePackFormatter<T>? Formatter =
            KindsAttribute.Of(typeof(T)) is { Length: > 0 } kinds ? new KindsFormatter<T>(kinds)
            : NativeDateTimeResolver.Instance.GetFormatter<T>() ?? StandardResolver.Instance.GetFormatter<T>();
    }
}

/// <summary>Writes a record as the pair of its kind's name and itself.</summary>
sealed class KindsFormatter<TBase> : IMessagePackFormatter<TBase>
{
    readonly Dictionary<Type, IKind> byType = [];
    readonly Dictionary<string, IKind> byName = [];

    public KindsFormatter(Type[] kinds)
    {
        foreach (var type in kinds)
        {
            var kind = (IKind)Activator.CreateInstance(typeof(Kind<>).MakeGenericType(typeof(TBase), type))!;
            byType.Add(type, kind);
            // This name goes into the file: two kinds of one name make Add throw, and a renamed
            // class leaves its earlier records unreadable.
            byName.Add(type.Name, kind);
        }
    }

    interface IKind
    {
        void Write(ref MessagePackWriter writer, TBase record, MessagePackSerializerOptions options);

        TBase Read(ref MessagePackReader reader, MessagePackSerializerOptions options);
    }

    public void Serialize(ref MessagePackWriter writer, TBase record, MessagePackSerializerOptions options)
    {
        if (record == null)
        {
            writer.WriteNil();
            return;
        }
        // A record that holds itself would otherwise end the whole process.
        RuntimeHelpers.EnsureSufficientExecutionStack();
        // The exact class counts: a subclass of a listed kind is refused unless it is listed too.
        if (!byType.TryGetValue(record.GetType(), out var kind))
            throw new MessagePackSerializationException($"{record.GetType().Name} is none of the kinds of {typeof(TBase).Name}.");
        kind.Write(ref writer, record, options);
    }

    public TBase Deserialize(ref MessagePackReader reader, MessagePackSerializerOptions options)
    {
        if (reader.TryReadNil()) return default!;
        var parts = reader.ReadArrayHeader();
        var name = reader.ReadString() ?? "";
        if (parts != 2 || !byName.TryGetValue(name, out var kind))
            throw new MessagePackSerializationException($"'{name}' is none of the kinds of {typeof(TBase).Name}.");
        options.Security.DepthStep(ref reader);
        var record = kind.Read(ref reader, options);
        // Gives back the level taken by DepthStep, so ten records side by side count as one level,
        // not ten.
        reader.Depth--;
        return record;
    }

    sealed class Kind<T> : IKind where T : TBase
    {
        static readonly byte[] Name = Encoding.UTF8.GetBytes(typeof(T).Name);
        /// <summary>
        /// Not the resolver of the options: for T that would give a KindsFormatter again, and pairs
        /// within pairs without end.
        /// </summary>
        static readonly IMessagePackFormatter<T> Plain = StandardResolver.Instance.GetFormatterWithVerify<T>();

        public void Write(ref MessagePackWriter writer, TBase record, MessagePackSerializerOptions options)
        {
            writer.WriteArrayHeader(2);
            writer.WriteString(Name);
            Plain.Serialize(ref writer, (T)record!, options);
        }

        public TBase Read(ref MessagePackReader reader, MessagePackSerializerOptions options) =>
            Plain.Deserialize(ref reader, options);
    }
}
