namespace Canglan.Game.Characters;

/// <summary>What a person is to the player beyond plain liking.</summary>
public enum RelationTagType
{
    None,
    Enemy,
    Sworn,
    Master,
    Disciple,
    Couple,
}
