namespace Canglan.Server;

/// <summary>What fails costs nobody else anything: whoever runs the server is told, and the server goes on.</summary>
public sealed class Mishaps(Limits limits)
{
    public bool Survives(string deed, Action act)
    {
        try
        {
            act();
            return true;
        }
        catch (Exception fault)
        {
            Tell(deed, fault);
            return false;
        }
    }

    /// <summary>A full disk fails every deed, so each is told once a minute.</summary>
    public void Tell(string deed, Exception fault)
    {
        if (limits.Allows("", deed, 1)) Print(Console.Error, $"{deed} failed: {fault.Message}");
    }

    /// <summary>What the server says may go into a file, on the very disk that is full.</summary>
    public static void Print(TextWriter console, string line)
    {
        try { console.WriteLine(line); }
        catch (IOException) { }
    }
}
