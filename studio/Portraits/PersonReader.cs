/*
 * Turns the embedded .people tables into Person records, lazily, one for each line that is neither
 * blank nor a comment. Read builds the person from the seven fixed words, lays the clothes of a
 * matching gang member over the defaults, then applies the Key=Value words, so the line itself has
 * the last say. Value converts each text by the type of the property it is meant for. Any failure
 * comes out as a FormatException that names the table and the line.
 */
using System.Globalization;
using System.Reflection;
using Canglan.Stage.Painting;
using SkiaSharp;

namespace Canglan.Studio.Portraits;

/// <summary>
/// Reads people from text, one a line: name, age, shape, eyes, brows, nose and lips, then whatever else differs from a plain
/// <see cref="Person"/>, such as Wear=Turban or Over=Fur+Strap. BangPai_3_Member_2 begins in the clothes of BangPai_3_Member.
/// </summary>
static class PersonReader
{
    public static IEnumerable<Person> ReadAll()
    {
        var assembly = Assembly.GetExecutingAssembly();
        // Ordinal order keeps the people in the same order whatever the culture of the machine.
        foreach (var name in assembly.GetManifestResourceNames().Where(name => name.EndsWith(".people")).Order(StringComparer.Ordinal))
        {
            using var reader = new StreamReader(assembly.GetManifestResourceStream(name)!);
            int number = 0;
            while (reader.ReadLine() is { } line)
            {
                number++;
                if (line.Trim() is not ("" or ['#', ..])) yield return Read(line, $"{name}, line {number}");
            }
        }
    }

    static Person Read(string line, string place)
    {
        try
        {
            var words = line.Split(' ', StringSplitOptions.RemoveEmptyEntries);
            // The added underscore makes the member's whole name a prefix: BangPai_3_Member_2
            // matches BangPai_3_Member, but BangPai_3_Member does not match itself.
            var first = People.Gangs.FirstOrDefault(first => words[0].StartsWith(first.Name + '_'));
            // A gang member's sex comes from the one matched; otherwise a name that begins with 女
            // means a woman.
            bool woman = first?.Face.Woman ?? words[0][0] == '女';
            var shape = Named<Shape>(words[2]);
            var person = new Person(words[0], new(woman, int.Parse(words[1]), woman ? shape.Soft : shape, Named<Eyes>(words[3]),
                Named<Brows>(words[4]), Named<Nose>(words[5]), Named<Lips>(words[6])));
            // Hair, headwear, beard and pose are not taken over, and Grey and Receding still
            // follow the person's own age.
            if (first != null)
                person = person with { Cloth = first.Cloth, Trim = first.Trim, Sash = first.Sash, Cap = first.Cap, Cut = first.Cut,
                    Over = first.Over, Build = first.Build, Tan = first.Tan };
            foreach (var word in words.Skip(7))
            {
                int equals = word.IndexOf('=');
                var property = typeof(Person).GetProperty(word[..equals]) ?? throw new FormatException($"no {word[..equals]}");
                // Reflection can set init-only properties. It changes the record just built, not
                // the gang member whose clothes were copied.
                property.SetValue(person, Value(property.PropertyType, word[(equals + 1)..]));
            }
            return person;
        }
        catch (Exception error) { throw new FormatException($"{place}: {error.Message}", error); }
    }

    /// <summary>
    /// SKColor? is there for Cap. Over=Fur+Strap gives an array of two, in painting order, and
    /// whatever has no case of its own must be an enum.
    /// </summary>
    static object Value(Type type, string text) =>
        type == typeof(float) ? float.Parse(text, CultureInfo.InvariantCulture)
        : type == typeof(bool) ? text == "yes"
        : type == typeof(SKColor) || type == typeof(SKColor?) ? Color(text)
        : type == typeof(Over[]) ? text.Split('+').Select(Enum.Parse<Over>).ToArray()
        : type == typeof(Pose) ? Stance(text)
        : Enum.Parse(type, text);

    /// <summary>
    /// ToRight is a property, which Named cannot find, so Tilted.ToRight is split: Pose.Tilted is
    /// looked up and then turned.
    /// </summary>
    static Pose Stance(string text) => text.Split('.') is [var name, "ToRight"] ? Named<Pose>(name).ToRight : Named<Pose>(text);

    static SKColor Color(string text) =>
        (SKColor)(typeof(Dyes).GetField(text) ?? typeof(Palette).GetField(text) ?? throw new FormatException($"no colour {text}"))
            .GetValue(null)!;

    /// One of the kinds that a type lists itself, such as Eyes.Almond.
    static T Named<T>(string name) =>
        (T)(typeof(T).GetField(name) ?? throw new FormatException($"no {typeof(T).Name} {name}")).GetValue(null)!;
}
