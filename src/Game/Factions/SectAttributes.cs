namespace Canglan.Game.Factions;

/// <summary>The small bonus that comes with a sect's manual and strengthens whoever has learned it.</summary>
[MessagePackObject(true)]
public sealed class SectAttributes
{
    public string sectID = "";

    /// The name of the bonus, such as 益血.
    public string type = "";
    public float rate;
    public YinYang yinyangType;
    public int yinYang;

    public static SectAttributes GetSectAtt(string sectID) => throw new NotImplementedException();

    public void EnhanceToChatacter(Character character) => throw new NotImplementedException();

    public string Des() => throw new NotImplementedException();
}
