namespace Canglan.Game.Missions;

/// <summary>How much there is to learn for bearers of a title.</summary>
public static class LiLianHelper
{
    public static int GetLiLianByTiTle(string title) =>
        (int)MathF.Pow(LevelByAdventure.Instance.GetIndex(title) + 1, 1.4f) * 5500;
}
