namespace Canglan.Game.Foundation;

/// <summary>Strews itself and all that is shown in it, each a little way of its own.</summary>
public class RandomChildPos : Panel
{
    /// <summary>How far at most, to either side.</summary>
    public float streth { get; init; }

    public void RandomX() => Strew(streth, 0);

    public void RandomY() => Strew(0, streth);

    public void RandomAll() => Strew(streth, streth);

    void Strew(float x, float y)
    {
        foreach (var control in Subtree().OfType<Control>().Where(control => control.IsActive))
            control.Offset = control.Offset.Random(x, y);
    }
}
