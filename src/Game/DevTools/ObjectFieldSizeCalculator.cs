/*
 * Estimates by reflection how many bytes hang on each field of an object. CalculateFieldSizes
 * measures the fields one by one, GetFieldSize chooses a rule by the kind of value, and Sum calls
 * it again for the fields of structs and objects. The set of objects already seen ends cycles.
 */
using System.Reflection;
using System.Runtime.CompilerServices;

namespace Canglan.Game.DevTools;

/// <summary>Estimates the room that the fields of an object take in memory. What is met twice counts once.</summary>
public sealed class ObjectFieldSizeCalculator
{
    const long Reference = 8;

    static readonly MethodInfo sizeOf = typeof(Unsafe).GetMethod(nameof(Unsafe.SizeOf))!;

    readonly HashSet<object> seen = new(ReferenceEqualityComparer.Instance);

    ObjectFieldSizeCalculator() { }

    /// <summary>In bytes, by the names of the fields.</summary>
    public static OrderedDictionary<string, long> CalculateFieldSizes(object obj)
    {
        ArgumentNullException.ThrowIfNull(obj);
        var sizes = new OrderedDictionary<string, long>();
        // Each field starts with a new set, so an object that two fields share counts in full for
        // both. The object itself is in the set from the start, so a way back to it costs one
        // reference.
        foreach (var field in Fields(obj.GetType()))
            sizes[field.Name] = new ObjectFieldSizeCalculator { seen = { obj } }.GetFieldSize(field.GetValue(obj));
        return sizes;
    }

    public static void PrintFieldSizes(object obj)
    {
        foreach (var (name, size) in CalculateFieldSizes(obj))
        {
            // The bounds are exclusive and the shifts round down: 1024 prints as 1024b, 1025 as
            // 1KB and 2047 as 1KB too.
            var text = size switch { > 1 << 20 => $"{size >> 20}MB", > 1 << 10 => $"{size >> 10}KB", _ => $"{size}b" };
            Host.Current.Log.Message($"{name}: {text}");
        }
    }

    /// <summary>
    /// The order matters: values must be settled before seen.Add, since each read of a field boxes
    /// them anew and the set would never know them again. A string of 3 characters gives 8 + 2 * 3
    /// = 14, an int array of 10 gives 8 + 4 * 10 = 48. Array elements are not followed, so an array
    /// of objects counts 8 for each place.
    /// </summary>
    long GetFieldSize(object? value) => value switch
    {
        null => Reference,
        string text => Reference + 2 * text.Length,
        Enum => GetElementSize(value.GetType()),
        _ when value.GetType().IsPrimitive => GetElementSize(value.GetType()),
        ValueType => Sum(value),
        _ when !seen.Add(value) => Reference,
        Array array => Reference + GetElementSize(array.GetType().GetElementType()!) * array.LongLength,
        _ => Reference + Sum(value),
    };

    long Sum(object value) => Fields(value.GetType()).Sum(field => GetFieldSize(field.GetValue(value)));

    /// <summary>
    /// SizeOf takes its type as a type argument, and here the type is known only at run time, hence
    /// the call through reflection.
    /// </summary>
    static long GetElementSize(Type type) =>
        type.IsValueType ? (int)sizeOf.MakeGenericMethod(type).Invoke(null, null)! : Reference;

    /// <summary>Those that can be read; a listener's own world is no part of the object.</summary>
    static IEnumerable<FieldInfo> Fields(Type type) =>
        type.GetFields(BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic)
            .Where(field => !field.FieldType.IsPointer && !typeof(Delegate).IsAssignableFrom(field.FieldType));
}
