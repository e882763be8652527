namespace Canglan.Stage;

/// <summary>
/// The parts of the tree that come and go as a whole. A scene is built anew each time; it changes between two frames.
/// </summary>
public sealed class Scenes(Node root)
{
    readonly Dictionary<string, Func<Node>> known = [];
    readonly OrderedDictionary<string, Node> loaded = [];
    readonly Queue<Action> changes = new();

    /// <summary>The name of the scene that was loaded alone last.</summary>
    public string Active { get; private set; } = "";

    /// <summary>Why a scene could not be built. The game can't go on then.</summary>
    public Exception? Fault { get; private set; }

    public void Register(string name, Func<Node> build) => known[name] = build;

    /// <summary>Replaces every loaded scene by this one.</summary>
    public void Load(string name) => changes.Enqueue(() =>
    {
        foreach (var old in loaded.Keys.ToArray()) Drop(old);
        Active = name;
        Build(name);
    });

    public void LoadAdditive(string name) => changes.Enqueue(() => Build(name));

    /// <summary>Puts a node into the scene that was loaded alone last, with which it then ends.</summary>
    public void Add(Node node) => (loaded.GetValueOrDefault(Active) ?? root).Add(node);

    internal void Run(MainLoop loop)
    {
        while (changes.TryDequeue(out var change))
        {
            try { change(); }
            catch (Exception exception)
            {
                Fault ??= exception;
                loop.Report(exception);
            }
        }
    }

    void Build(string name)
    {
        if (loaded.ContainsKey(name)) return;
        var scene = known[name]();
        scene.Name = name;
        loaded.Add(name, scene);
        root.Add(scene);
    }

    void Drop(string name)
    {
        if (loaded.Remove(name, out var scene)) scene.Destroy();
    }
}
