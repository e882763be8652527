using System.Text.Json;
using System.Text.Json.Nodes;
using System.Xml;
using System.Xml.Linq;

namespace Canglan.Stage.Storage;

/// <summary>An authored file that is missing, or says something the game doesn't understand.</summary>
public sealed class ContentException(string file, long line, string fault) : Exception($"{file}({line}): {fault}")
{
    public string File => file;

    /// <summary>0 when all of it is missing.</summary>
    public long Line => line;
}

/// <summary>
/// Turns authored files into records, strictly: an unknown field, a wrong type or a doubled id is an error with file and line.
/// Every call gives new records, which the caller may change.
/// </summary>
public sealed class ContentReader
{
    readonly Resources resources;

    internal ContentReader(Resources resources) => this.resources = resources;

    /// <summary>A whole JSON file as one record.</summary>
    public T Read<T>(string name) where T : new() => Parse<T>(name, Bytes(name));

    /// <summary>The rows of a file of the form { "assets": [ … ] }, in its order.</summary>
    /// <param name="id">What no two rows may have in common.</param>
    public List<T> Assets<T>(string name, Func<T, object>? id = null)
    {
        var assets = Parse<AssetFile<T>>(name, Bytes(name)).assets;
        if (id != null) CheckIds(name, assets, id);
        return assets;
    }

    /// <summary>The same rows by their ids.</summary>
    public OrderedDictionary<TKey, T> AssetsById<TKey, T>(string name, Func<T, TKey> id) where TKey : notnull =>
        new(Assets<T>(name, row => id(row)).Select(row => KeyValuePair.Create(id(row), row)));

    /// <summary>
    /// The elements below the root of an XML file, in its order. Attributes fill the fields of their name; the text between the
    /// tags fills the field "text", or is the row itself when rows are plain texts.
    /// </summary>
    public List<T> Rows<T>(string name)
    {
        List<T> rows = [];
        AddRows(name, rows);
        return rows;
    }

    /// <summary>Puts the same rows into a list. Where one is wrong, those before it stay there.</summary>
    public void AddRows<T>(string name, List<T> rows)
    {
        using var file = new MemoryStream(Bytes(name));
        try
        {
            foreach (var row in XDocument.Load(file, LoadOptions.SetLineInfo).Root!.Elements()) rows.Add(ParseRow<T>(name, row));
        }
        catch (XmlException fault) { throw Fault(name, fault.LineNumber, fault.Message); }
    }

    /// <summary>Fails when two rows of a file have the same id.</summary>
    public void CheckIds<T>(string name, IReadOnlyList<T> rows, Func<T, object> id)
    {
        var seen = new HashSet<object>();
        for (var i = 0; i < rows.Count; i++)
            if (!seen.Add(id(rows[i]))) throw Fault(name, LineOf(name, i), $"'{id(rows[i])}' stands there twice.");
    }

    /// <summary>Where a row begins: an element of the first list in a JSON file, or of the root of an XML file.</summary>
    public long LineOf(string name, int row)
    {
        var bytes = Bytes(name);
        if (bytes.AsSpan().IndexOf((byte)'<') is >= 0 and < 4)
            return LineOf(XDocument.Load(new MemoryStream(bytes), LoadOptions.SetLineInfo).Root!.Elements().ElementAt(row));
        var reader = new Utf8JsonReader(WithoutMark(bytes));
        while (reader.Read() && reader.TokenType != JsonTokenType.StartArray) { }
        while (reader.Read() && row-- > 0) reader.Skip();
        return bytes.AsSpan(0, (int)reader.TokenStartIndex).Count((byte)'\n') + 1;
    }

    /// <summary>An error that names the place in the file.</summary>
    public ContentException Fault(string name, long line, string fault) =>
        new(Path.GetRelativePath(resources.Folder, resources.PathOf(name)!), line, fault);

    byte[] Bytes(string name) =>
        resources.Has(name) ? resources.Bytes(name)! : throw new ContentException(name, 0, "The file is missing.");

    T Parse<T>(string name, byte[] bytes)
    {
        try { return JsonSerializer.Deserialize<T>(WithoutMark(bytes), StrictJson.Options)!; }
        catch (JsonException fault) { throw Fault(name, (fault.LineNumber ?? 0) + 1, Explain(fault)); }
    }

    T ParseRow<T>(string name, XElement row)
    {
        if (row.Value is T text) return text;
        var fields = new JsonObject();
        foreach (var field in row.Attributes()) fields[field.Name.LocalName] = field.Value;
        if (row.Value != "") fields["text"] = row.Value;
        try { return fields.Deserialize<T>(StrictJson.OptionsForXml)!; }
        catch (JsonException fault) { throw Fault(name, LineOf(row), Explain(fault)); }
    }

    static long LineOf(XElement element) => ((IXmlLineInfo)element).LineNumber;

    /// <summary>The serializer's words without its own place, but with the field's path.</summary>
    static string Explain(JsonException fault) => $"{fault.Message.Split(" Path: ")[0]} ({fault.Path})";

    static ReadOnlySpan<byte> WithoutMark(byte[] bytes) => bytes.AsSpan().StartsWith("\uFEFF"u8) ? bytes.AsSpan(3) : bytes;

    sealed class AssetFile<T>
    {
        public List<T> assets = [];
    }
}
