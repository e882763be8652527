namespace Canglan.Game.Interaction;

/// <summary>Who is a friend of the player's and who a foe, and how that is written: in green, and in red.</summary>
public static class Liking
{
    public const float Friend = 15, Foe = -15;

    /// <summary>For whoever the player hasn't met.</summary>
    public const string Unknown = "—";

    /// <summary>Whole numbers, and no zero with a minus.</summary>
    public static string Number(float relation) => relation.ToString("0;-0;0");

    public static string Word(float relation) => relation > Friend ? "良好" : relation < Foe ? "敌视" : "一般";

    public static SKColor Color(float relation) =>
        ColorMgr.GetRarityColor(relation > Friend ? Rarity.LiuPin : relation < Foe ? Rarity.Yipin : Rarity.Qipin);
}
