namespace Canglan.Game.Martial;

/// <summary>A short number for an art's id, always the same.</summary>
public static class GongFaIdTag
{
    const uint Start = 2166136261, Prime = 16777619;

    /// <summary>0 for no id.</summary>
    public static int Compute(string id)
    {
        if (id == "") return 0;
        var hash = Start;
        foreach (var unit in id)
        {
            hash = (hash ^ (byte)unit) * Prime;
            hash = (hash ^ (byte)(unit >> 8)) * Prime;
        }
        return (int)hash;
    }
}
