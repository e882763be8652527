namespace Canglan.Stage;

public enum LogKind { Message, Warning, Error, Exception }

/// <param name="Cause">What was thrown, if the line tells of an exception.</param>
public readonly record struct LogLine(LogKind Kind, string Message, string StackTrace = "", Exception? Cause = null);

/// <summary>Where the game says what happens. Listeners hear every line on the main thread.</summary>
public sealed class Log(MainLoop loop)
{
    public event Action<LogLine>? Written;

    public void Message(string text) => Write(new(LogKind.Message, text));

    public void Warning(string text) => Write(new(LogKind.Warning, text));

    public void Error(string text) => Write(new(LogKind.Error, text, Environment.StackTrace));

    public void Exception(Exception exception) =>
        Write(new(LogKind.Exception, $"{exception.GetType().Name}: {exception.Message}", exception.StackTrace ?? "", exception));

    void Write(LogLine line)
    {
        if (loop.IsMainThread) Written?.Invoke(line);
        else loop.Post(() => Written?.Invoke(line));
    }
}
