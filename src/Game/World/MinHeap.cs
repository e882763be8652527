/*
 * Keeps search nodes in a binary heap laid out in a list, where the children of place i lie at 2i
 * + 1 and 2i + 2. Each node carries its own place in HeapIndex, so AddOrUpdate finds it without
 * searching. The index is -1 outside the heap, and a node must have a negative one before it is
 * first added.
 */
namespace Canglan.Game.World;

/// <summary>The cells that a search has still to look at, the most promising one first.</summary>
sealed class MinHeap
{
    readonly List<AStar.Node> items = [];

    public void Clear()
    {
        foreach (var item in items) item.HeapIndex = -1;
        items.Clear();
    }

    public void AddOrUpdate(AStar.Node item)
    {
        if (item.HeapIndex < 0)
        {
            item.HeapIndex = items.Count;
            items.Add(item);
        }
        var place = item.HeapIndex;
        // A changed node may have to go either way. If it rises, the former parent now at this
        // place already precedes all below it, so SiftDown does nothing.
        SiftUp(place);
        SiftDown(place);
    }

    public AStar.Node? Pop()
    {
        if (items.Count == 0) return null;
        var first = items[0];
        // Taking the last item off the list moves no others. With a single node the list is then
        // empty, and SiftDown returns at once.
        Swap(0, items.Count - 1);
        items.RemoveAt(items.Count - 1);
        first.HeapIndex = -1;
        SiftDown(0);
        return first;
    }

    void SiftUp(int i)
    {
        while (i > 0 && items[i].IsBefore(items[(i - 1) / 2]))
        {
            Swap(i, (i - 1) / 2);
            i = (i - 1) / 2;
        }
    }

    void SiftDown(int i)
    {
        while (true)
        {
            var (least, left, right) = (i, 2 * i + 1, 2 * i + 2);
            if (left < items.Count && items[left].IsBefore(items[least])) least = left;
            if (right < items.Count && items[right].IsBefore(items[least])) least = right;
            if (least == i) return;
            Swap(i, least);
            i = least;
        }
    }

    void Swap(int a, int b)
    {
        (items[a], items[b]) = (items[b], items[a]);
        (items[a].HeapIndex, items[b].HeapIndex) = (a, b);
    }
}
