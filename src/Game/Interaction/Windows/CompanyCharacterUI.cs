namespace Canglan.Game.Interaction;

/// <summary>Somebody who travels with whom the player talks to: they stand on the spot and can be talked to as well.</summary>
public sealed class CompanyCharacterUI(CharacterBehavior person) : RelationCharacterUI(person, height: 104)
{
    protected override List<FuntionData> Options =>
        [new("与之交流", () => ConverstionWindow.I.Show(currentBH)), .. base.Options, new("关闭", null)];
}
