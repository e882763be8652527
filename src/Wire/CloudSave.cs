using System.Text.Json;

namespace Canglan.Wire;

/// <summary>What is known of one copy of a save.</summary>
/// <param name="Name">The hero.</param>
/// <param name="Summary">The hero and the month.</param>
/// <param name="ProgressValue">Months since the beginning.</param>
public sealed record CloudSave(int Id, string Name, string Summary, DateTime ModifiedAt, int ProgressValue)
{
    static readonly JsonSerializerOptions strict = new() { RespectNullableAnnotations = true, RespectRequiredConstructorParameters = true };

    public static string Write(IReadOnlyList<CloudSave> saves) => JsonSerializer.Serialize(saves);

    /// <exception cref="JsonException">It is no such list.</exception>
    public static IReadOnlyList<CloudSave> Read(string text) =>
        [.. (JsonSerializer.Deserialize<List<CloudSave?>>(text, strict) ?? []).OfType<CloudSave>()];
}
