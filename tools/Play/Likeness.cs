/*
 * Walks two object graphs side by side by reflection and lists where they differ, each as a path
 * with both values. Compare settles nulls, unequal types and simple values itself and hands the
 * rest to CompareParts, which calls back into Compare for entries and members. An instance serves
 * a single walk, since it gathers what that walk has met and found.
 */
using System.Collections;
using System.Reflection;
using MessagePack;

namespace Canglan.Play;

/// <summary>Finds what differs between two records in all that is saved of them.</summary>
public sealed class Likeness
{
    const BindingFlags Public = BindingFlags.Public | BindingFlags.Instance;

    /// <summary>
    /// Objects of the first graph already entered, by identity. This ends cycles, and a shared
    /// object is compared only at the first path that reaches it.
    /// </summary>
    readonly HashSet<object> met = new(ReferenceEqualityComparer.Instance);
    readonly List<string> differences = [];

    public static IReadOnlyList<string> Differences(object? one, object? other)
    {
        var likeness = new Likeness();
        likeness.Compare("", one, other);
        return likeness.differences;
    }

    void Compare(string path, object? one, object? other)
    {
        if (one == null || other == null || one.GetType() != other.GetType())
        {
            // Two nulls come here as well and add nothing.
            if (one != other) differences.Add($"{path}: {one ?? "nothing"} / {other ?? "nothing"}");
        }
        else if (one is string || one.GetType() is { IsPrimitive: true } or { IsEnum: true } || one is DateTime)
        {
            if (!one.Equals(other)) differences.Add($"{path}: {one} / {other}");
        }
        else if (one.GetType().IsValueType || met.Add(one)) CompareParts(path, one, other);
    }

    void CompareParts(string path, object one, object other)
    {
        if (one is IDictionary map)
        {
            var others = (IDictionary)other;
            // The union of keys also catches an entry that one side lacks: {a: 1} against {} gives
            // "[a]: 1 / nothing".
            foreach (var key in map.Keys.Cast<object>().Union(others.Keys.Cast<object>())) Compare($"{path}[{key}]", map[key], others[key]);
        }
        else if (one is IEnumerable all) CompareLists(path, [.. all.Cast<object?>()], [.. ((IEnumerable)other).Cast<object?>()]);
        else
        {
            foreach (var field in one.GetType().GetFields(Public).Where(IsSaved))
                Compare($"{path}.{field.Name}", field.GetValue(one), field.GetValue(other));
            foreach (var property in one.GetType().GetProperties(Public).Where(property => property.CanWrite && IsSaved(property)))
                Compare($"{path}.{property.Name}", property.GetValue(one), property.GetValue(other));
        }
    }

    void CompareLists(string path, object?[] some, object?[] others)
    {
        // Unequal lengths give one line, since an entry inserted early would make all later
        // indexes differ.
        if (some.Length != others.Length) differences.Add($"{path}: {some.Length} / {others.Length} entries, the last {some.LastOrDefault()} / {others.LastOrDefault()}");
        else for (var i = 0; i < some.Length; i++) Compare($"{path}[{i}]", some[i], others[i]);
    }

    static bool IsSaved(MemberInfo member) => !member.IsDefined(typeof(IgnoreMemberAttribute));
}
