namespace Canglan.Game.Characters;

/// <summary>The portraits that people can have: of men and women, and dark ones for enemies.</summary>
public sealed class CharacterIcons : MonoSingleton<CharacterIcons>
{
    public List<string> male = [], female = [], maleB = [], femaleB = [];

    public string GetSpriteId(bool gender) => throw new NotImplementedException();
    public string GetSpriteIdBlack(bool gender) => throw new NotImplementedException();
}
