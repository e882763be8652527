namespace Canglan.Game.Martial;

/// <summary>A craft skill as it is shown.</summary>
public sealed class JiYiSO
{
    public string jiyiID = "", jiYiName = "", des = "";
    public string sprite = "";
    public int maxLevel;

    /// A skill in fighting: whoever takes over from somebody has to begin it anew.
    public bool isMartial;
}
