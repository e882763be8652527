namespace Canglan.Game.Foundation;

/// <summary>
/// A manager that exists once in a scene. Anyone reaches it through <see cref="Instance"/>, which finds it among the active nodes
/// or makes one; it ends with its scene, and the next access looks anew.
/// </summary>
public abstract class MonoSingleton<T> : Panel where T : MonoSingleton<T>, new()
{
    static T? obj;

    protected MonoSingleton() => Fill();

    public static T Instance
    {
        get
        {
            if (obj is { IsAlive: true }) return obj;
            obj = Host.Current.Root.Find<T>(evenHidden: false);
            if (obj != null) return obj;
            obj = new T { Name = $"Singleton of {typeof(T).FullName}" };
            if (obj.OutlivesScenes) Host.Current.Root.Add(obj);
            else Host.Current.Scenes.Add(obj);
            return obj;
        }
    }

    protected virtual bool OutlivesScenes => false;

    protected override void Awake()
    {
        if (obj is not { IsAlive: true }) obj = (T)this;
    }
}
