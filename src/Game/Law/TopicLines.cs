namespace Canglan.Game.Law;

/// <summary>
/// Lines by their topic, in the order of a text of the form "topic|line^". A line without a topic is a greeting.
/// </summary>
sealed class TopicLines : OrderedDictionary<string, List<string>>
{
    public const string Greeting = "问候";

    public TopicLines(string? text)
    {
        foreach (var record in (text ?? "").Split('^', StringSplitOptions.TrimEntries | StringSplitOptions.RemoveEmptyEntries))
        {
            var bar = record.IndexOf('|');
            var (topic, line) = bar > 0 ? (record[..bar].Trim(), record[(bar + 1)..].Trim()) : (Greeting, record);
            if (line == "") continue;
            if (!TryGetValue(topic, out var lines)) Add(topic, lines = []);
            lines.Add(line);
        }
    }

    /// <summary>Any line of a topic; empty when there is none.</summary>
    public string Draw(string topic) => TryGetValue(topic, out var lines) ? lines.Line() : "";
}
