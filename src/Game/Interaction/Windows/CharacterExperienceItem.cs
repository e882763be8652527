/*
 * Holds one memory in a padded row, its text shown without markup, and draws a hairline along the
 * bottom edge.
 */
namespace Canglan.Game.Interaction;

/// <summary>One memory, in the person's own words.</summary>
public sealed class CharacterExperienceItem : Row
{
    public CharacterExperienceItem(string content)
    {
        Padding = (0, 14);
        Add(new Text(content, TextStyle.Lead) { Grow = 1, Markup = false });
    }

    protected override void Draw(Painter painter) => DrawHairline(painter, Size.Height - 1);
}
