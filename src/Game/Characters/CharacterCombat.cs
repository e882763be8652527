namespace Canglan.Game.Characters;

/// <summary>Works out a person's numbers from all that they are, know and wear.</summary>
public sealed class CharacterCombat(Character character)
{
    public void Init()
    {
        character.health = 100;
        CharacterPersonalityRule.EnsureCharacterPersonality(character);
        character.Refresh();
    }

    public void Refresh() => throw new NotImplementedException();

    public int GetWuXing(WuXingXiangXing phase) => phase switch
    {
        WuXingXiangXing.Jin => character.Statu.jin,
        WuXingXiangXing.Mu => character.Statu.mu,
        WuXingXiangXing.Shui => character.Statu.shui,
        WuXingXiangXing.Huo => character.Statu.huo,
        WuXingXiangXing.Tu => character.Statu.tu,
        _ => 0,
    };

    public void AddShangBing(BodyPart part, float rate) => character.shangBingRate[part] =
        character.shangBingRate.TryGetValue(part, out var old) ? Math.Min(1, old + rate) : rate;

    public void OnHpChange()
    {
        character.Statu.OnHpChange();
        character.OnRefreshEnd();
    }
}
