namespace Canglan.Game.Exploration;

/// <summary>How strong the enemies of a title are.</summary>
public sealed class RangeOfTitle
{
    public string title = "";
    public int min, max;

    /// <summary>The strength of one of them.</summary>
    public int Draw() => Host.Current.Random.Next(min, max);
}
