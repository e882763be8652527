namespace Canglan.Game.Interaction;

/// <summary>How likely a theft is to succeed, and to stay unnoticed. All chances are in percent.</summary>
public static class StealChance
{
    const int MinStealChance = 1;
    const float HandWeight = 0.8f, WuXingWeight = 0.2f, WuXingDeltaRange = 300, ByDay = 0.7f;

    /// The highest chance with somebody of a lower title than the player's, of the same, and of a higher or an unknown one.
    const int LowTitleMaxStealChance = 50, EqualTitleMaxStealChance = 35, HighTitleMaxStealChance = 25;

    /// After so many thefts from the same person in a month: what is left of the highest chance, and of staying unnoticed.
    static readonly float[] capRatios = [1, 0.76f, 0.64f, 0.48f];
    static readonly int[] silentCaps = [12, 9, 7, 6];

    static PlayerCharacter Player => GameData.Player;

    /// <summary>By night, and before what earlier thefts cost.</summary>
    public static int Calculate(Character target)
    {
        var hand = SmoothStep((Player.GetJiYiLevel(JiYiData.SHOUYI) - 1) / 99f);
        var wuXing = SmoothStep((Player.Statu.wuxing - target.Statu.wuxing + WuXingDeltaRange) / (2 * WuXingDeltaRange));
        var score = Math.Clamp(HandWeight * hand + WuXingWeight * wuXing, 0, 1);
        var chance = 1 + score * (GetBaseStealMaxChanceByTitle(target) - 1);
        return Math.Clamp((int)MathF.Round(2 * chance), MinStealChance, GetMaxStealSuccessByRepeat(target));
    }

    public static int CalculateSilentStealChance(Character target, int successChance)
    {
        var hand = Math.Clamp(Player.GetJiYiLevel(JiYiData.SHOUYI) / 100f, 0, 1);
        var chance = Math.Clamp(successChance, 1, GetMaxStealSuccessByRepeat(target)) * 0.5f;
        return Math.Min((int)MathF.Round((0.6f * MathF.Sqrt(hand) + 0.4f) * chance), silentCaps[TheftsFrom(target)]);
    }

    public static int Lowered(int chance, float rate) => Math.Max(MinStealChance, (int)MathF.Round((1 - rate) * chance));

    public static int LoweredByDay(int chance) => Lowered(chance, 1 - ByDay);

    static int GetMaxStealSuccessByRepeat(Character target) =>
        (int)MathF.Round(GetBaseStealMaxChanceByTitle(target) * capRatios[TheftsFrom(target)]);

    static int GetBaseStealMaxChanceByTitle(Character target)
    {
        var (step, own) = (CharacterTypeMgr.Instance.GetIndex(target.title), CharacterTypeMgr.Instance.GetIndex(Player.title));
        return step < 0 || own < 0 || step > own ? HighTitleMaxStealChance
            : step == own ? EqualTitleMaxStealChance
            : LowTitleMaxStealChance;
    }

    /// This month, and no more than matter.
    static int TheftsFrom(Character target) =>
        Math.Min(GameData.I.characterEvent.GetStealCountThisRound(target.characterId), capRatios.Length - 1);

    static float SmoothStep(float share)
    {
        share = Math.Clamp(share, 0, 1);
        return share * share * (3 - 2 * share);
    }
}
