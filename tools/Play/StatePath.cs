/*
 * Follows a path through the live game by reflection. Read finds the type named first, then lets
 * Member or Entry take one step after another, each starting from the value of the last.
 */
using System.Collections;
using System.Reflection;

namespace Canglan.Play;

/// <summary>Reads a public value of the live game by its path, such as <c>GameData.I.allMissions[0].sncCode</c>.</summary>
static class StatePath
{
    const BindingFlags Public = BindingFlags.Public | BindingFlags.Instance | BindingFlags.Static | BindingFlags.FlattenHierarchy;

    public static object? Read(string path)
    {
        // Gives each bracket a step of its own: "GameData.I.allMissions[0].sncCode" becomes
        // GameData, I, allMissions, [0], sncCode. A key with a dot in it would be cut in two.
        var steps = path.Replace("[", ".[").Split('.', StringSplitOptions.RemoveEmptyEntries);
        // Only the simple name counts, without namespace, and nested types are not found.
        var type = typeof(Game.GameFlow.Game).Assembly.GetTypes().FirstOrDefault(type => type.IsPublic && type.Name == steps[0])
            ?? throw new PlayException($"there is no type {steps[0]}");
        // Null at first, so the first member is looked up on the type itself and must be static. A
        // later null ends the path with null.
        object? value = null;
        foreach (var step in steps[1..])
        {
            value = step[0] == '[' ? Entry(value, step.Trim('[', ']')) : Member(value, value?.GetType() ?? type, step);
            if (value == null) return null;
        }
        return value;
    }

    /// <summary>
    /// Tries a field, then a property, then a method without parameters. Such a method really runs,
    /// with whatever it changes.
    /// </summary>
    static object? Member(object? owner, Type type, string name) =>
        type.GetField(name, Public) is { } field ? field.GetValue(owner)
        : type.GetProperty(name, Public) is { } property ? property.GetValue(owner)
        : type.GetMethod(name, Public, []) is { } method ? method.Invoke(owner, null)
        : throw new PlayException($"{type.Name} has no public {name}");

    /// <summary>
    /// Maps come first because they are sequences too. Their keys are compared as text, so [3] also
    /// finds a number 3. An index beyond the end gives null.
    /// </summary>
    static object? Entry(object? owner, string key) => owner switch
    {
        IDictionary map => map[map.Keys.Cast<object>().FirstOrDefault(known => known.ToString() == key) ?? key],
        IEnumerable all when int.TryParse(key, out var index) => all.Cast<object?>().ElementAtOrDefault(index),
        _ => throw new PlayException($"[{key}] has nothing to choose from"),
    };
}
