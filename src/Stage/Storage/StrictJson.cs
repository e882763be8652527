/*
 * Sets the rules by which System.Text.Json reads authored records, so that a misspelt or unknown
 * entry fails instead of being passed over. For a type's contract the resolver first lists its
 * members, then KeepFields drops what is no field and AddKinds lets a family's base be read as one
 * of its kinds. Colours and enumerations have converters of their own, which answer bad values
 * with a JsonException.
 */
using System.Reflection;
using System.Text.Json;
using System.Text.Json.Serialization;
using System.Text.Json.Serialization.Metadata;

namespace Canglan.Stage.Storage;

/// <summary>How authored JSON is read: public fields by their exact names, and nothing that the record doesn't know.</summary>
static class StrictJson
{
    public static readonly JsonSerializerOptions Options = new()
    {
        IncludeFields = true,
        UnmappedMemberHandling = JsonUnmappedMemberHandling.Disallow,
        AllowDuplicateProperties = false,
        Converters = { new EnumConverters(), new ColorConverter() },
        TypeInfoResolver = new DefaultJsonTypeInfoResolver { Modifiers = { KeepFields, AddKinds } },
    };

    /// <summary>The same, but numbers come as text.</summary>
    public static readonly JsonSerializerOptions OptionsForXml =
        new(Options) { NumberHandling = JsonNumberHandling.AllowReadingFromString };

    static void KeepFields(JsonTypeInfo type)
    {
        // Backwards, because RemoveAt moves up only the entries already seen. A property dropped
        // here counts as unknown in the JSON and is refused.
        for (var i = type.Properties.Count - 1; i >= 0; i--)
            if (type.Properties[i].AttributeProvider is not FieldInfo) type.Properties.RemoveAt(i);
    }

    static void AddKinds(JsonTypeInfo type)
    {
        var kinds = KindsAttribute.Of(type.Type);
        // The serializer accepts no polymorphism on a sealed type, so a field declared as a sealed
        // kind is read without "kind".
        if (kinds.Length == 0 || type.Kind != JsonTypeInfoKind.Object || type.Type.IsSealed) return;
        // "kind" must come first in its object, as the options don't allow it out of order.
        type.PolymorphismOptions = new() { TypeDiscriminatorPropertyName = "kind" };
        foreach (var kind in kinds) type.PolymorphismOptions.DerivedTypes.Add(new(kind, kind.Name));
    }

    /// <summary>Colours as "#RRGGBB".</summary>
    sealed class ColorConverter : JsonConverter<SKColor>
    {
        public override SKColor Read(ref Utf8JsonReader reader, Type type, JsonSerializerOptions options) =>
            reader.TokenType == JsonTokenType.String && SKColor.TryParse(reader.GetString(), out var color)
                ? color
                : throw new JsonException("A colour is written as #RRGGBB.");

        /// <summary>
        /// SKColor gives eight digits with alpha in front: opaque red becomes "#ffff0000", which
        /// Read takes as well.
        /// </summary>
        public override void Write(Utf8JsonWriter writer, SKColor value, JsonSerializerOptions options) =>
            writer.WriteStringValue(value.ToString());
    }

    /// <summary>Enumerations by member name or number, but never one that doesn't exist.</summary>
    sealed class EnumConverters : JsonConverterFactory
    {
        public override bool CanConvert(Type type) => type.IsEnum;

        public override JsonConverter CreateConverter(Type type, JsonSerializerOptions options) =>
            (JsonConverter)Activator.CreateInstance(typeof(EnumConverter<>).MakeGenericType(type))!;
    }

    sealed class EnumConverter<T> : JsonConverter<T> where T : struct, Enum
    {
        /// <summary>
        /// Looked up instead of parsed, as Enum.Parse would also take lists such as "A, B". Case
        /// counts.
        /// </summary>
        static readonly Dictionary<string, T> Members = Enum.GetNames<T>().ToDictionary(name => name, Enum.Parse<T>);

        /// <summary>
        /// A number with a fraction, such as 2.5, fails TryGetInt32 and ends in the exception, like
        /// any token that is neither text nor number.
        /// </summary>
        public override T Read(ref Utf8JsonReader reader, Type type, JsonSerializerOptions options) => reader.TokenType switch
        {
            JsonTokenType.String when Known(reader.GetString()!) is { } value => value,
            JsonTokenType.Number when reader.TryGetInt32(out var number) && Known(number) is { } value => value,
            _ => throw new JsonException($"{Text(reader)} is no {typeof(T).Name}."),
        };

        /// <summary>
        /// For dictionaries keyed by the enumeration: JSON keys are text, so a number comes as "3"
        /// and is parsed by Known.
        /// </summary>
        public override T ReadAsPropertyName(ref Utf8JsonReader reader, Type type, JsonSerializerOptions options) =>
            Known(reader.GetString()!) ?? throw new JsonException($"{Text(reader)} is no {typeof(T).Name}.");

        public override void Write(Utf8JsonWriter writer, T value, JsonSerializerOptions options) =>
            writer.WriteStringValue(value.ToString());

        static T? Known(string name) =>
            Members.TryGetValue(name, out var value) ? value : int.TryParse(name, out var number) ? Known(number) : null;

        /// <summary>
        /// With members 1 and 2 only, 3 gives null even for flags, since IsDefined wants a member
        /// of exactly that value.
        /// </summary>
        static T? Known(int number) => (T)Enum.ToObject(typeof(T), number) is var value && Enum.IsDefined(value) ? value : null;

        /// <summary>
        /// Takes the token's raw bytes, because GetString would throw on a number and hide the real
        /// message.
        /// </summary>
        static string Text(Utf8JsonReader reader) => System.Text.Encoding.UTF8.GetString(reader.ValueSpan);
    }
}
