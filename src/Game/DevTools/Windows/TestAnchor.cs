namespace Canglan.Game.DevTools;

/// <summary>A seal that is moved at random, to see how far things are strewn.</summary>
public sealed class TestAnchor() : Seal("锚", side: 40)
{
    const float Reach = 50;

    public void Test() => Offset = Offset.Random(Reach, Reach);
}
