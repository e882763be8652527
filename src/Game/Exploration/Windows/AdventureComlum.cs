namespace Canglan.Game.Exploration;

/// <summary>The places between which the player chooses at one step.</summary>
public sealed class AdventureComlum : Column
{
    /// <param name="isSingle">There is no choice, only a fight.</param>
    public AdventureComlum(bool isSingle, int index)
    {
        Gap = 56;
        var count = isSingle ? 1 : Host.Current.Random.Next(1, 4);
        for (var i = 0; i < count; i++) Add(new AdventureCell(isSingle, index) { Name = $"{index + 1}-{i + 1}" });
    }

    IEnumerable<AdventureCell> Cells => Children.OfType<AdventureCell>();

    public void OnTarget()
    {
        foreach (var cell in Cells) cell.OnTarget();
    }

    public void OnPass()
    {
        foreach (var cell in Cells) cell.OnPass();
    }
}
