namespace Canglan.Game.Martial;

/// <summary>Adds to the player's numbers what they have read. Other people get nothing from classics.</summary>
public static class DianJiEffectApplier
{
    public static void ApplyPlayerEffectsBeforeStatuRefresh(Character character) => throw new NotImplementedException();
    public static void ApplyPlayerEffectsAfterStatuRefresh(Character character) => throw new NotImplementedException();

    /// <summary>How many more forged attributes count.</summary>
    public static int GetExtraForgeLevel(Character character) => throw new NotImplementedException();
}
