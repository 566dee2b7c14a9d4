/*
 * Pairs a logged text with its level and prints any exception on the lines beneath.
 */
namespace Engine.Diagnostics;

public enum LogLevel
{
    /// <summary>
    /// Ascending in weight, because LogRecorder compares levels by order.
    /// </summary>
    Info,
    Warning,
    Error,
}

public sealed record LogEntry(LogLevel Level, string Text, Exception? Exception = null)
{
    public override string ToString() => Exception is null ? $"[{Level}] {Text}" : $"[{Level}] {Text}\n{Exception}";
}
