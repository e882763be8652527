using System.Runtime.CompilerServices;

namespace Canglan.Game.Foundation;

/// <summary>
/// How to make one kind of short-lived node. The pool knows it by its name alone, which must be the only one in the game.
/// </summary>
public sealed record Template<T>(string Name, Func<T> Make) where T : Node;

/// <summary>
/// Hands out list rows, cells, signs and numbers, and takes them back to use them again. Hiding a node makes it available,
/// whether it was collected or not. The pool outlives the scenes, but nodes that were left in a scene end with it.
/// </summary>
public sealed class GameObjectPool : MonoSingleton<GameObjectPool>
{
    readonly Dictionary<string, Shelf> shelves = [];
    readonly ConditionalWeakTable<Node, Shelf> shelfOf = [];    // a node that has ended with its scene is let go

    protected override bool OutlivesScenes => true;

    /// <summary>A node of that kind, shown as the parent's last child, or in the pool's own place without a parent.</summary>
    public T Create<T>(Template<T> template, Node? parent = null) where T : Node
    {
        if (!shelves.TryGetValue(template.Name, out var shelf)) shelves[template.Name] = shelf = new();
        var node = (T?)shelf.Take() ?? Make(template, shelf);
        if (node is Control control) (control.Offset, control.Scale) = (default, 1);
        node.SetActive(true);
        (parent ?? this).Add(node);
        return node;
    }

    /// <summary>Hides the node, which stays where it is until it is handed out again.</summary>
    public void Collect(Node? node)
    {
        if (node is not { IsAlive: true }) return;
        node.SetActive(false);
        if (shelfOf.TryGetValue(node, out var shelf)) shelf.Return(node);
    }

    /// <summary>Collects every node and empties the caller's list.</summary>
    public void Collect<T>(List<T> nodes) where T : Node
    {
        foreach (var node in nodes) Collect(node);
        nodes.Clear();
    }

    /// <summary>Collects the direct children, the last one first.</summary>
    public void CollectChildren(Node? parent)
    {
        if (parent == null) return;
        for (var i = parent.Children.Count - 1; i >= 0; i--) Collect(parent.Children[i]);
    }

    T Make<T>(Template<T> template, Shelf shelf) where T : Node
    {
        var node = template.Make();
        node.Name = template.Name;
        shelf.Add(node);
        shelfOf.Add(node, shelf);
        return node;
    }

    sealed class Shelf
    {
        readonly List<Node> made = [];
        readonly Stack<Node> returned = new();
        readonly HashSet<Node> waiting = [];

        public void Add(Node node) => made.Add(node);

        public void Return(Node node)
        {
            if (waiting.Add(node)) returned.Push(node);
        }

        public Node? Take()
        {
            while (returned.TryPop(out var node))
            {
                waiting.Remove(node);
                if (IsFree(node)) return node;
            }
            made.RemoveAll(node => !node.IsAlive);
            return made.Find(IsFree);
        }

        static bool IsFree(Node node) => node is { IsAlive: true, ActiveSelf: false };
    }
}
