using System.Collections;

namespace Canglan.Stage;

/// <summary>
/// Everything on the stage is a node: it has children in order, and it runs only while it and all its parents are active.
/// Its flows end when it is hidden; its delayed calls and tweens only when it is destroyed.
/// </summary>
public class Node : IEnumerable<Node>
{
    readonly List<Node> children = [];
    DelayedCalls? calls;
    FlowScope? flows;
    bool activeSelf = true;
    bool awoken;

    public Node() => Name = GetType().Name;

    public string Name { get; set; }

    public Node? Parent { get; private set; }

    public IReadOnlyList<Node> Children => children;

    /// <summary>False once the node has been destroyed. It never comes back.</summary>
    public bool IsAlive { get; private set; } = true;

    /// <summary>Its own switch; a hidden parent hides it all the same.</summary>
    public bool ActiveSelf => activeSelf;

    /// <summary>True while it stands in the running tree and no parent is hidden.</summary>
    public bool IsActive { get; private set; }

    public int SiblingIndex => Parent?.children.IndexOf(this) ?? 0;

    public void Add(Node child) => Insert(children.Count, child);

    public void Insert(int index, Node child)
    {
        if (!child.IsAlive) throw new InvalidOperationException($"{child.Name} has been destroyed.");
        for (var above = this; above != null; above = above.Parent)
            if (above == child) throw new InvalidOperationException($"{child.Name} can't become a part of itself.");
        var before = child.Parent;
        before?.children.Remove(child);
        children.Insert(Math.Min(index, children.Count), child);
        child.Parent = this;
        child.Refresh();
        OnChildrenChanged();
        if (before != this) before?.OnChildrenChanged();
    }

    /// <summary>Takes the child out of the tree; it stays alive and can be added elsewhere.</summary>
    public void Remove(Node child)
    {
        if (!children.Remove(child)) return;
        child.Parent = null;
        child.Refresh();
        OnChildrenChanged();
    }

    /// <summary>Draws it above its siblings.</summary>
    public void SetAsLastSibling() => Parent?.Insert(int.MaxValue, this);

    public void SetActive(bool active)
    {
        if (activeSelf == active || !IsAlive) return;
        activeSelf = active;
        Refresh();
        Parent?.OnChildrenChanged();
    }

    /// <summary>Destroys everything in it.</summary>
    public void Clear()
    {
        foreach (var child in children.ToArray()) child.Destroy();
    }

    public void Destroy()
    {
        if (!IsAlive) return;
        Clear();
        Parent?.Remove(this);
        IsAlive = false;
        calls?.CancelAll();
        flows?.Cancel();
        OnDestroy();
    }

    /// <summary>Runs a flow that ends with this node, or as soon as it is hidden.</summary>
    public Task Start(Func<Task> flow) => (flows ??= new()).Start(flow);

    /// <summary>Calls the action once, after game time has passed, even if the node is hidden then.</summary>
    public void CallLater(string name, double seconds, Action action) => (calls ??= new()).Add(name, seconds, action);

    /// <summary>Drops every pending call of that name.</summary>
    public void CancelCalls(string name) => calls?.Cancel(name);

    public bool IsCallPending(string name) => calls?.IsPending(name) ?? false;

    /// <summary>This node and everything below it, parents first.</summary>
    public IEnumerable<Node> Subtree()
    {
        yield return this;
        foreach (var child in children)
            foreach (var node in child.Subtree())
                yield return node;
    }

    /// <summary>The first node of that kind in the subtree, itself included.</summary>
    public T? Find<T>(bool evenHidden = true) where T : class =>
        Subtree().FirstOrDefault(node => node is T && (evenHidden || node.IsActive)) as T;

    /// <summary>The nearest node of that kind above this one.</summary>
    public T? FindAbove<T>() where T : class
    {
        for (var above = Parent; above != null; above = above.Parent)
            if (above is T found) return found;
        return null;
    }

    public override string ToString() => Name;

    IEnumerator<Node> IEnumerable<Node>.GetEnumerator() => children.GetEnumerator();

    IEnumerator IEnumerable.GetEnumerator() => children.GetEnumerator();

    /// <summary>Once, when it is first active in the running tree.</summary>
    protected virtual void Awake() { }

    protected virtual void OnShown() { }

    protected virtual void OnHidden() { }

    protected virtual void OnDestroy() { }

    /// <summary>Every frame while it is active.</summary>
    protected virtual void Update() { }

    /// <summary>A child came, went, moved, or was shown or hidden.</summary>
    protected virtual void OnChildrenChanged() { }

    /// <summary>Puts the children into this order; equal ones keep theirs.</summary>
    protected void SortChildren(Func<Node, float> order)
    {
        for (var i = 1; i < children.Count; i++)
        {
            if (order(children[i - 1]) <= order(children[i])) continue;
            Node[] sorted = [.. children.OrderBy(order)];
            children.Clear();
            children.AddRange(sorted);
            return;
        }
    }

    internal void MakeRoot() => IsActive = true;

    internal void Run(MainLoop loop)
    {
        if (!IsActive) return;
        try { Update(); }
        catch (Exception exception) { loop.Report(exception); }
        // By index, since children come and go meanwhile: at worst a neighbour's next frame is its first.
        for (var i = 0; i < children.Count; i++) children[i].Run(loop);
    }

    void Refresh()
    {
        var active = activeSelf && Parent is { IsActive: true };
        if (active == IsActive) return;
        IsActive = active;
        if (active)
        {
            if (!awoken)
            {
                awoken = true;
                Awake();
            }
            OnShown();
        }
        foreach (var child in children.ToArray()) child.Refresh();
        if (active) return;
        flows?.Cancel();
        OnHidden();
    }
}
