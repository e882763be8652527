namespace Canglan.Game.Foundation;

/// <summary>Makes objects from the names of their classes, but only of those that were registered.</summary>
public sealed class EnumToClass
{
    readonly Dictionary<string, Func<object>> known = [];

    static EnumToClass Now => Host.Current.The(() => new EnumToClass());

    public static void Register(string name, Func<object> make) => Now.known[name] = make;

    public static T? GetTargetClass<T>(string name) where T : class
    {
        if (Now.known.TryGetValue(name.Trim(), out var make)) return (T)make();
        Host.Current.Log.Message("Class not found.");
        return null;
    }
}
