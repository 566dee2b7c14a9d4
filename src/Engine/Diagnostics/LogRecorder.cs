/*
 * Listens to Log.Written from construction until Dispose and keeps the entries that reach the
 * least level. The static event refers to the recorder, so one that is not disposed stays in
 * memory and goes on collecting. Reading and recording lock the same list.
 */
namespace Engine.Diagnostics;

/// <summary>Collects what is logged while it exists, for tests and views.</summary>
public sealed class LogRecorder : IDisposable
{
    readonly List<LogEntry> entries = [];
    readonly LogLevel least;

    /// <param name="least">What is of less weight isn't kept.</param>
    public LogRecorder(LogLevel least = LogLevel.Info)
    {
        this.least = least;
        Log.Written += Record;
    }

    public IReadOnlyList<LogEntry> Entries
    {
        get
        {
            // A copy, so that entries logged meanwhile don't disturb a caller's loop.
            lock (entries)
                return entries.ToArray();
        }
    }

    public IEnumerable<string> Errors => TextsAt(LogLevel.Error);

    public IEnumerable<string> Warnings => TextsAt(LogLevel.Warning);

    public void Dispose() => Log.Written -= Record;

    IEnumerable<string> TextsAt(LogLevel level) => Entries.Where(entry => entry.Level == level).Select(entry => entry.Text);

    void Record(LogEntry entry)
    {
        if (entry.Level < least)
            return;
        lock (entries)
            entries.Add(entry);
    }
}
