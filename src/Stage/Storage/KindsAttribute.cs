using System.Reflection;

namespace Canglan.Stage.Storage;

/// <summary>
/// The closed list of records that may stand where this type is asked for, in saves and in content. It stands on the family's
/// base; a file that names any other record is refused. A listed family brings its own members.
/// </summary>
[AttributeUsage(AttributeTargets.Class | AttributeTargets.Interface, Inherited = false)]
public sealed class KindsAttribute(params Type[] kinds) : Attribute
{
    /// <summary>Every record that can stand for the type; none when it doesn't belong to a family.</summary>
    public static Type[] Of(Type type)
    {
        var family = type;
        while (family != null && !IsDefined(family, typeof(KindsAttribute))) family = family.BaseType;
        return family == null ? [] : [.. Members(family).Where(type.IsAssignableFrom).Distinct()];
    }

    static IEnumerable<Type> Members(Type family) => family.GetCustomAttribute<KindsAttribute>()!.Kinds.SelectMany(kind =>
        kind != family && IsDefined(kind, typeof(KindsAttribute)) ? Members(kind) : [kind]);

    Type[] Kinds => kinds;
}
