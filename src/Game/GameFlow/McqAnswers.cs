/*
 * Holds a fixed table of points for the childhood questions and looks up the sum for one answer.
 */
namespace Canglan.Game.GameFlow;

/// <summary>What the answers about the player's childhood are worth. Each adds its own points to those of its question.</summary>
public static class McqAnswers
{
    /// <summary>
    /// Position is the only key: moving a question or an option changes what an answer is worth.
    /// The first question has default for its own points, so there the options alone count.
    /// </summary>
    static readonly Question[] questions =
    [
        new(default,
            new() { huo = 2, tu = 2, gengu = 2, lingmin = 2, qili = 4, conghui = 4, wuxing = 2, meili = 2 },
            new() { mu = 2, shui = 2, gengu = 4, lingmin = 2, qili = 2, conghui = 2, wuxing = 4, meili = 2 },
            new() { jin = 2, tu = 2, gengu = 2, lingmin = 4, qili = 2, conghui = 5, wuxing = 2, meili = 2 }),
        new(new() { gengu = 3, wuxing = 3 },
            new() { tu = 3, jin = 2, qili = 2 },
            new() { huo = 3, mu = 2, lingmin = 2 },
            new() { mu = 3, shui = 2, conghui = 2 }),
        new(new() { jin = 2, shui = 2 },
            new() { qili = 3, conghui = 2 },
            new() { lingmin = 2, conghui = 3 },
            new() { gengu = 3, wuxing = 2 }),
        new(new() { gengu = 2 },
            new() { mu = 2, conghui = 3 },
            new() { shui = 2, lingmin = 3 },
            new() { huo = 2, qili = 3 }),
        new(new() { meili = 3 },
            new() { conghui = 3, huo = 1, tu = 1 },
            new() { shui = 1, qili = 2, gengu = 1, jin = 1 },
            new() { qili = 3, jin = 2 }),
    ];

    /// <summary>Questions and options are counted from 1.</summary>
    public static AttPoints Of(int question, int option)
    {
        // Of(2, 1) takes the second row, gengu 3 and wuxing 3, and adds its first option, tu 3,
        // jin 2 and qili 2. A number below 1 or past the end throws IndexOutOfRangeException.
        var (always, options) = questions[question - 1];
        return always + options[option - 1];
    }

    sealed record Question(AttPoints Always, params AttPoints[] Options);
}
