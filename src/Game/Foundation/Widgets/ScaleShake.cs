namespace Canglan.Game.Foundation;

/// <summary>Makes each of its children a little larger or smaller, again and again.</summary>
public class ScaleShake : Panel
{
    /// <summary>How much at most.</summary>
    public float streath { get; init; }

    public void Shake()
    {
        foreach (var child in Children.OfType<Control>())
            child.Scale += streath * (Host.Current.Random.NextSingle() * 2 - 1);
    }
}
