/*
 * Fills records by reflection and compares them, so that tests of saving notice a field that gets
 * lost. Of walks through a type with Make, which hands one running number down through all nested
 * values. Differences walks two results side by side and returns a path for each mismatch. Both
 * use Fields, so what is filled and what is compared stay the same set.
 */
using System.Collections;
using System.Reflection;
using Canglan.Stage.Storage;
using MessagePack;

namespace Canglan.Game.Tests;

/// <summary>
/// Records with a value of their own in every saved field, and one of each kind in every list. A field that comes later is filled
/// and compared like all others.
/// </summary>
static class Sample
{
    public static T Of<T>()
    {
        var number = 0;
        return (T)Make(typeof(T), ref number);
    }

    /// <summary>The paths of all fields that differ.</summary>
    public static List<string> Differences(object? a, object? b, string path = "")
    {
        // Two nulls are equal; a null against a value, or two different types, is reported here
        // without going deeper.
        if (a is null || b is null || a.GetType() != b.GetType()) return Equals(a, b) ? [] : [$"{path}: {a} / {b}"];
        // Has to come before the check for IEnumerable, since a string would otherwise be compared
        // letter by letter.
        if (IsPlain(a.GetType())) return a.Equals(b) ? [] : [$"{path}: {a} / {b}"];
        if (a is IEnumerable many)
        {
            object?[] one = [.. many.Cast<object?>()], other = [.. ((IEnumerable)b).Cast<object?>()];
            return one.Length != other.Length
                ? [$"{path}: {one.Length} / {other.Length} entries"]
                : [.. one.Zip(other).SelectMany((pair, i) => Differences(pair.First, pair.Second, $"{path}[{i}]"))];
        }
        return [.. Fields(a.GetType()).SelectMany(field =>
            Differences(field.GetValue(a), field.GetValue(b), $"{path}.{field.Name}"))];
    }

    /// <summary>
    /// The number grows with each call, so neighbouring fields of the same type get different
    /// values and a mix-up shows; a bool is always true, which differs from its default.
    /// </summary>
    static object Make(Type type, ref int number)
    {
        number++;
        if (Nullable.GetUnderlyingType(type) is { } real) type = real;
        if (type == typeof(string)) return $"text {number}";
        if (type == typeof(bool)) return true;
        if (type == typeof(DateTime)) return new DateTime(2000, 1, 1, 0, 0, 0, DateTimeKind.Utc).AddDays(number);
        // The number wraps around the values: 7 in an enum of five gives the one at index 2.
        if (type.IsEnum) return Enum.GetValues(type).GetValue(number % Enum.GetValues(type).Length)!;
        if (type.IsPrimitive) return Convert.ChangeType(number % 10_000, type);
        if (type.IsArray) return MakeGrid(type.GetElementType()!, ref number);

        // An abstract type can't be created, so the first of its listed kinds stands in for it.
        var record = Activator.CreateInstance(type.IsAbstract ? KindsAttribute.Of(type)[0] : type)!;
        if (record is IDictionary map)
        {
            var of = type.GetGenericArguments();
            map.Add(Make(of[0], ref number), Make(of[1], ref number));
        }
        else if (record is IList list)
        {
            var of = type.GetGenericArguments()[0];
            // A list gets one entry for each listed kind of its element type, or a single entry of
            // that type itself if none are listed.
            foreach (var kind in KindsAttribute.Of(of).DefaultIfEmpty(of)) list.Add(Make(kind, ref number));
        }
        else
        {
            foreach (var field in Fields(record.GetType())) field.SetValue(record, Make(field.FieldType, ref number));
        }
        return record;
    }

    /// <summary>
    /// Every array is made with two dimensions, 2 by 3, so a field with a plain one-dimensional
    /// array could not take it. Index 4 lands in row 1, column 1.
    /// </summary>
    static Array MakeGrid(Type of, ref int number)
    {
        var grid = Array.CreateInstance(of, 2, 3);
        for (var i = 0; i < grid.Length; i++) grid.SetValue(Make(of, ref number), i / 3, i % 3);
        return grid;
    }

    static bool IsPlain(Type type) => type.IsPrimitive || type.IsEnum || type == typeof(string) || type == typeof(DateTime);

    /// <summary>
    /// Sees public instance fields only; properties and fields marked with IgnoreMember are neither
    /// filled nor compared.
    /// </summary>
    static IEnumerable<FieldInfo> Fields(Type type) =>
        type.GetFields().Where(field => !field.IsStatic && !field.IsDefined(typeof(IgnoreMemberAttribute)));
}
