using System.Reflection.Metadata;
using System.Reflection.Metadata.Ecma335;
using System.Reflection.PortableExecutable;
using Canglan.Game.GameFlow;

namespace Canglan.Game.Tests;

/// <summary>
/// Every text in the game's code, and the names of its enumerations. Whatever the code asks the content for by name is one of them,
/// or put together from them with underscores and numbers. A single character is no word.
/// </summary>
sealed class CodeWords
{
    static readonly char[] joints = ['_', '.'], digits = [.. "0123456789"];

    readonly HashSet<string> words, parts;

    public CodeWords()
    {
        var names = typeof(GameData).Assembly.GetTypes().Where(type => type.IsEnum).SelectMany(Enum.GetNames);
        words = [.. Texts().Concat(names).Where(text => text.Length > 1)];
        parts = [.. words.SelectMany(word => word.Split(joints))];
    }

    public bool Has(string word) => words.Contains(word);

    public bool CanMake(string name) => name == "" || Has(name) || name.Split(joints).All(IsPart);

    bool IsPart(string part) =>
        part != "" && (part.All(char.IsAsciiDigit) || parts.Contains(part) || parts.Contains(part.TrimEnd(digits)));

    static IEnumerable<string> Texts()
    {
        using var file = new PEReader(File.OpenRead(typeof(GameData).Assembly.Location));
        var code = file.GetMetadataReader();
        for (var text = MetadataTokens.UserStringHandle(1); !text.IsNil; text = code.GetNextHandle(text))
            yield return code.GetUserString(text);
    }
}
