/*
 * Holds four lists of strings, each empty rather than null by default.
 */
namespace Canglan.Game.Characters;

/// <summary>The file CharacterIcons.json.</summary>
public sealed class PortraitLists
{
    public List<string> male = [], female = [], maleB = [], femaleB = [];
}
