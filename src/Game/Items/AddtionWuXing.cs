/*
 * Adds to the wearer's affinity for one element, set in wuxing, at each refresh; the description
 * names the same amount.
 */
namespace Canglan.Game.Items;

public sealed class AddtionWuXing : EquipEffect
{
    public WuXingXiangXing wuxing;

    public override void OnCharacterRefresh(Character character, EquiomentData piece) =>
        character.Statu.addtional.Add(wuxing, Amount(piece));

    protected override string Describe(EquiomentData piece) =>
        $"给予穿戴者{Value($"{Amount(piece)}")}{Localization.GetStr($"{wuxing}")}相性";

    /// <summary>
    /// Rarity 0 gives 3, rarity 3 gives 9.75, rounded to 10.
    /// </summary>
    static int Amount(EquiomentData piece) => (int)MathF.Round(3 * MathF.Pow(piece.rarity + 1, 0.85f));
}
