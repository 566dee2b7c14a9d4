namespace Engine.Diagnostics;

/// <summary>The game's log. Everything also goes to the console; listeners see each entry as it is written.</summary>
public static class Log
{
    public static event Action<LogEntry>? Written;

    public static void Info(string text) => Write(new LogEntry(LogLevel.Info, text));

    public static void Warning(string text) => Write(new LogEntry(LogLevel.Warning, text));

    public static void Error(string text) => Write(new LogEntry(LogLevel.Error, text));

    /// <summary>An error that a callback or a background job let escape, with the component it came from.</summary>
    public static void Exception(Exception exception, object? source = null)
    {
        var place = source?.ToString();
        Write(new LogEntry(LogLevel.Error, place is null ? exception.Message : $"{place}: {exception.Message}", exception));
    }

    static void Write(LogEntry entry)
    {
        try
        {
            (entry.Level == LogLevel.Info ? Console.Out : Console.Error).WriteLine(entry);
        }
        catch (IOException)
        {
            // Its terminal has been closed, or the disk to which it goes is full. Nobody stops playing for that.
        }
        Written?.Invoke(entry);
    }
}
