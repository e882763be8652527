/*
 * Walks through the types reachable from the given roots and describes, as sentences, whatever
 * saving them would lose. Losses keeps a stack of open types; Inside names the types that each one
 * leads to, and LossesOf with LossOf judges the records among them. It works by reflection on
 * declarations alone, so no instance is made and nothing is saved.
 */
using System.Reflection;
using System.Runtime.CompilerServices;
using Canglan.Stage.Storage;
using MessagePack;

namespace Canglan.Stage.Tests;

/// <summary>Finds what saving would lose without a word: in the given records and in every record that they can hold.</summary>
public static class SavedTypes
{
    public static IReadOnlyList<string> Losses(params Type[] roots)
    {
        var losses = new List<string>();
        var seen = new HashSet<Type>();
        var open = new Stack<Type>(roots);
        while (open.TryPop(out var type))
        {
            // Records may refer to themselves or to one another; without this check the walk would
            // never end.
            if (!seen.Add(type)) continue;
            foreach (var inner in Inside(type)) open.Push(inner);
            if (IsRecord(type)) losses.AddRange(LossesOf(type).Select(loss => $"{type.Name}{loss}"));
        }
        // Sorted by ordinal, so the result depends neither on the order of the walk nor on the
        // culture.
        return [.. losses.Order(StringComparer.Ordinal)];
    }

    /// <summary>
    /// Types in System namespaces are only passed through, not judged. A type without a namespace
    /// counts as a record.
    /// </summary>
    static bool IsRecord(Type type) =>
        !type.IsEnum && !type.IsArray && type.Namespace?.StartsWith("System", StringComparison.Ordinal) != true;

    /// <summary>
    /// Containers are opened step by step: List&lt;Item[]&gt; leads to Item[], that to Item, and
    /// Item to its kinds and the types of its saved members.
    /// </summary>
    static IEnumerable<Type> Inside(Type type)
    {
        if (type.IsArray) return [type.GetElementType()!];
        if (!IsRecord(type)) return type.GetGenericArguments();
        return [.. KindsAttribute.Of(type), .. SavedMembers(type).Select(TypeOf)];
    }

    static IEnumerable<string> LossesOf(Type type)
    {
        if (!type.IsInterface && !type.IsDefined(typeof(MessagePackObjectAttribute))) yield return " isn't marked as saved";
        var kinds = KindsAttribute.Of(type);
        if (type.IsAbstract && kinds.Length == 0) yield return " has no kinds";
        // Only heirs in the type's own assembly are found. Each concrete one must be among the
        // kinds or carry NeverSaved itself, as an inherited mark doesn't count.
        foreach (var heir in type.Assembly.GetTypes())
            if (heir != type && !heir.IsAbstract && type.IsAssignableFrom(heir) && !kinds.Contains(heir)
                && !heir.IsDefined(typeof(NeverSavedAttribute), inherit: false))
                yield return $" doesn't list {heir.Name} among its kinds";
        if (type is { IsClass: true, IsAbstract: false } && type.GetConstructor([]) == null)
            yield return " has no constructor without parameters: missing fields lose their start values";
        foreach (var member in SavedMembers(type))
            if (LossOf(member) is { } loss)
                yield return $".{member.Name} {loss}";
    }

    /// <summary>
    /// The first fitting arm wins, so a property without a public setter is reported as never read
    /// back, even if it is computed too. Null means that nothing is lost.
    /// </summary>
    static string? LossOf(MemberInfo member) => member switch
    {
        FieldInfo field => field.IsInitOnly ? "is never read back" : null,
        PropertyInfo { SetMethod: not { IsPublic: true } } => "is saved, but never read back",
        PropertyInfo { SetMethod: { } setter } when IsInit(setter) => "loses its start value when a file lacks it",
        PropertyInfo property when IsComputed(property) => "is computed and saved all the same",
        _ => null,
    };

    /// <summary>
    /// Inherited members are included, so a loss in a base record is reported again under each heir
    /// that is visited.
    /// </summary>
    static IEnumerable<MemberInfo> SavedMembers(Type type) => type.GetMembers(BindingFlags.Public | BindingFlags.Instance)
        .Where(member => member is FieldInfo or PropertyInfo { GetMethod.IsPublic: true })
        .Where(member => !member.IsDefined(typeof(IgnoreMemberAttribute)));

    static Type TypeOf(MemberInfo member) => member is FieldInfo field ? field.FieldType : ((PropertyInfo)member).PropertyType;

    /// <summary>
    /// An init accessor is a setter whose return value carries the IsExternalInit modifier;
    /// reflection has no plainer sign of it.
    /// </summary>
    static bool IsInit(MethodInfo setter) => setter.ReturnParameter.GetRequiredCustomModifiers().Contains(typeof(IsExternalInit));

    /// <summary>A key of its own says that it is meant to be saved.</summary>
    static bool IsComputed(PropertyInfo property) => !property.IsDefined(typeof(KeyAttribute)) && property.DeclaringType!
        .GetField($"<{property.Name}>k__BackingField", BindingFlags.NonPublic | BindingFlags.Instance) == null;
}
