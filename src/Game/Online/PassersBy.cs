using Canglan.Wire;

namespace Canglan.Game.Online;

/// <summary>People who talk to each other within earshot. Nobody of them listens.</summary>
public sealed class PassersBy
{
    const int Remembered = 99;
    const int ShortestQuiet = 120, LongestQuiet = 300;
    const double SecondsPerCharacter = 0.15, Breath = 2;

    readonly Lazy<ChatData[][]> talks = new(() => Host.Current.Content.Read<Talks>("LocalServer/WorldChat").talks);
    readonly Queue<ChatData[]> coming = new();

    /// What is said here must not change what happens in the game.
    readonly Random chance = Host.Current.Options.Seed is { } seed ? new(seed) : new();

    /// <summary>What was said lately, the oldest line first. Somebody has always been talking before.</summary>
    public List<ChatData> Heard
    {
        get
        {
            if (field.Count == 0) field.AddRange(Next());
            return field;
        }
    } = [];

    public void Remember(ChatData line)
    {
        Heard.Add(line);
        if (Heard.Count > Remembered) Heard.RemoveAt(0);
    }

    /// <summary>Every few minutes a talk passes by, line by line.</summary>
    public async Task Talk(Action<ChatData> say)
    {
        while (true)
        {
            await Wait.RealSeconds(chance.Next(ShortestQuiet, LongestQuiet));
            foreach (var line in Next())
            {
                say(line);
                await Wait.RealSeconds(Breath + line.content.Length * SecondsPerCharacter);
            }
        }
    }

    /// <summary>None comes again before all have been heard.</summary>
    ChatData[] Next()
    {
        if (coming.Count == 0)
        {
            var all = talks.Value.ToArray();
            chance.Shuffle(all);
            foreach (var talk in all) coming.Enqueue(talk);
        }
        return coming.Dequeue();
    }

    public sealed class Talks
    {
        public ChatData[][] talks = [];
    }
}
