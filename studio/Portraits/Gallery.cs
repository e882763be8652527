/*
 * Paints the portraits in parallel and then writes Clothes.json for the fighters. Names serve both
 * as picture names and as JSON keys, so two people must not share one.
 */
namespace Canglan.Studio.Portraits;

/// <summary>Paints every face, and lists what each person wears, so that fighters can wear it too.</summary>
static class Gallery
{
    public static void Paint(string folder)
    {
        Parallel.ForEach(People.Known, person =>
        {
            using var portrait = Portrait.Paint(person);
            Pictures.Save(portrait, folder, person.Name);
        });
        // The crowd starts once the known people are done, and is saved with coarser edges and
        // lower quality.
        Parallel.ForEach(People.Crowd, person =>
        {
            using var portrait = Portrait.Paint(person, rough: 0);
            using var light = Pictures.WithCoarseEdges(portrait);
            Pictures.Save(light, folder, person.Name, quality: 70);
        });
        List(folder);
    }

    public static void List(string folder)
    {
        var lines = People.Everyone.Select(person =>
        {
            // FigureClothes has already quoted what needs quotes, so the value goes in bare.
            var pieces = FigureClothes.Of(person).Select(piece => $"\"{piece.Key}\": {piece.Value}");
            return $"  \"{person.Name}\": {{ {string.Join(", ", pieces)} }}";
        });
        File.WriteAllText(Path.Combine(folder, "Clothes.json"), $"{{\n{string.Join(",\n", lines)}\n}}\n");
    }
}
