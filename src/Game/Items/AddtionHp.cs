/*
 * Adds health to the wearer at each health refresh, by the same amount that the description names.
 */
namespace Canglan.Game.Items;

public sealed class AddtionHp : EquipEffect
{
    public override void OnCharacterRefreshHp(Character character, EquiomentData piece) =>
        character.Statu.hpAddtional += Amount(piece);

    protected override string Describe(EquiomentData piece) => "给予穿戴者" + Value($"{Amount(piece)}气血");

    /// <summary>
    /// Grows more slowly than rarity: 0 gives 200, 3 gives 650.
    /// </summary>
    static int Amount(EquiomentData piece) => (int)MathF.Round(200 * MathF.Pow(piece.rarity + 1, 0.85f));
}
