/*
 * Reads the icon descriptions embedded in the assembly and turns them into picture files. The
 * constructor parses the pages into icons, and Paint then has an IconPainter paint them, saves the
 * results and hands the same pictures to ContactSheet. The painter comes back to this book through
 * the indexer whenever one icon uses another.
 */
using System.Reflection;

namespace Canglan.Studio.Icons;

/// <summary>An icon as its author describes it. Keys that start with _ are parts of others and get no file.</summary>
sealed record Icon(string Key, List<Mark> Marks);

/// <summary>All descriptions, from the text files in Book, and the pictures painted after them.</summary>
sealed class IconBook
{
    const int FileSize = 256;

    readonly OrderedDictionary<string, Icon> icons = [];

    /// <summary>
    /// Looked up only while painting, so a mark may use an icon that stands later in the book.
    /// </summary>
    public Icon this[string key] => icons.TryGetValue(key, out var icon) ? icon : throw new FormatException($"no icon {key}");

    public static void Paint(string folder)
    {
        string root = Path.GetFullPath(Path.Combine(folder, "../../.."));
        var book = new IconBook();
        using var painter = new IconPainter(book, Path.Combine(root, "content/fonts/MaShanZheng.ttf"));
        // Comes after the book is read, so a line that can't be parsed throws while the old
        // pictures still stand. Deleting them keeps renamed icons from leaving files behind.
        foreach (var old in Directory.GetFiles(folder, "*.webp")) File.Delete(old);
        // Several threads share one painter, so IconPainter.Paint must keep its changing state in
        // locals. AsOrdered keeps the book's order for the contact sheet.
        var painted = book.icons.Values.Where(icon => icon.Key[0] != '_').AsParallel().AsOrdered()
            .Select(icon => (icon.Key, Picture: painter.Paint(icon, FileSize))).ToList();
        foreach (var (key, picture) in painted) Pictures.Save(picture, folder, key);

        string sheet = Path.Combine(Directory.CreateDirectory(Path.Combine(root, "artifacts")).FullName, "icons.png");
        ContactSheet.Save(sheet, painted, Path.Combine(root, "content/fonts/LXGWWenKai-Regular.ttf"));
    }

    public IconBook()
    {
        var assembly = Assembly.GetExecutingAssembly();
        var pages = assembly.GetManifestResourceNames().Where(name => name.EndsWith(".icons"));
        // Ordinal order makes the sequence of icons independent of the machine's language.
        foreach (var name in pages.Order(StringComparer.Ordinal))
        {
            using var reader = new StreamReader(assembly.GetManifestResourceStream(name)!);
            Read(name, reader.ReadToEnd().Split('\n'));
        }
    }

    void Read(string file, string[] lines)
    {
        Icon? icon = null;
        // The try stands inside the loop so that a doubled key, or a mark before the first "=", is
        // reported with its line.
        for (int number = 0; number < lines.Length; number++)
            try
            {
                var line = lines[number].Trim();
                if (line == "" || line[0] == '#') continue;
                if (line[0] == '=')
                {
                    icon = new Icon(line[1..].Trim().Split(' ')[0], []); // what follows the key is for readers
                    icons.Add(icon.Key, icon);
                }
                else icon!.Marks.Add(Mark.Read(line));
            }
            catch (Exception error) { throw new FormatException($"{file}, line {number + 1}: {error.Message}", error); }
    }
}
