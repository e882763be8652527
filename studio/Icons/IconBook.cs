using System.Reflection;
using SkiaSharp;

namespace Canglan.Studio.Icons;

/// <summary>An icon as its author describes it. Keys that start with _ are parts of others and get no file.</summary>
sealed record Icon(string Key, string Title, string Group, List<Mark> Marks);

/// <summary>All descriptions, from the text files in Book, and the pictures painted after them.</summary>
sealed class IconBook
{
    const int FileSize = 256;

    readonly OrderedDictionary<string, Icon> icons = [];

    public IEnumerable<Icon> Exported => icons.Values.Where(icon => icon.Key[0] != '_');

    public Icon this[string key] => icons.TryGetValue(key, out var icon) ? icon : throw new FormatException($"no icon {key}");

    public static void Paint(string folder)
    {
        var book = new IconBook();
        using var painter = new IconPainter(book, Path.Combine(folder, "../../fonts/MaShanZheng.ttf"));
        foreach (var old in Directory.GetFiles(folder, "*.webp")) File.Delete(old);
        Parallel.ForEach(book.Exported, icon =>
        {
            using var picture = painter.Paint(icon, FileSize);
            Pictures.Save(picture, folder, icon.Key);
        });
    }

    public IconBook()
    {
        var assembly = Assembly.GetExecutingAssembly();
        foreach (var name in assembly.GetManifestResourceNames().Where(name => name.EndsWith(".icons")).Order(StringComparer.Ordinal))
        {
            using var reader = new StreamReader(assembly.GetManifestResourceStream(name)!);
            Read(name, reader.ReadToEnd().Split('\n'));
        }
    }

    void Read(string file, string[] lines)
    {
        string group = "";
        Icon? icon = null;
        for (int number = 0; number < lines.Length; number++)
            try
            {
                var line = lines[number].Trim();
                if (line == "" || line.StartsWith("//")) continue;
                if (line[0] == '#') group = line[1..].Trim();
                else if (line[0] == '=')
                {
                    var head = line[1..].Trim().Split(' ', 2);
                    icon = new Icon(head[0], head[1], group, []);
                    icons.Add(icon.Key, icon);
                }
                else icon!.Marks.Add(Mark.Read(line));
            }
            catch (Exception error) { throw new FormatException($"{file}, line {number + 1}: {error.Message}", error); }
    }
}
