/*
 * Shows the current version and, below it in a scrolling area, one text for each resource found
 * under UpDateInfo. It is all read once, in the constructor.
 */
namespace Canglan.Game.GameFlow;

/// <summary>What is new, and the version that it belongs to.</summary>
public sealed class UpdateNotes : Sheet
{
    public UpdateNotes()
    {
        (Right, Bottom, Width, Height) = (60, 84, 470, 250);
        (Padding, Gap) = (new(30, 20, 24, 20), 6);
        Add(new Row
        {
            new Text("更新手记", TextStyle.Heading) { Grow = 1 },
            new Text($"版本:{VersionData.currentVersion}", TextStyle.Note),
        });
        Add(new Rule());
        var notes = new ScrollArea { Grow = 1, Gap = 10 };
        var resources = Host.Current.Resources;
        // The notes stand in the order in which Below lists them; one whose text cannot be found
        // becomes a blank entry instead of stopping the rest.
        foreach (var name in resources.Below("UpDateInfo"))
            notes.Add(new Text(resources.Text(name) ?? "", TextStyle.Body with { Size = 20 }));
        Add(notes);
    }
}
