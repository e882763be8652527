namespace Canglan.Stage.World;

/// <summary>Things of the world that are shown and hidden together. It takes just the room that they take.</summary>
public class WorldGroup : WorldNode
{
    protected internal override SKPoint ContentOffset => new(-Bounds.Left, -Bounds.Top);

    internal override void PlaceIn(WorldView view)
    {
        var room = SKRect.Empty;
        foreach (var node in Children.OfType<WorldNode>().Where(node => node.ActiveSelf))
        {
            node.PlaceIn(view);
            room = room.IsEmpty ? node.Bounds : SKRect.Union(room, node.Bounds);
        }
        Arrange(room);
    }

    protected override void ArrangeContent(SKSize size) { }
}
