/*
 * Collects log lines in a short queue from its creation on, even while the window is closed.
 * Frames copy the queue into the label only while the window is open, under the same lock that
 * Note takes to add a line.
 */
namespace App.GUI.Console;

/// <summary>A window over everything with the latest lines of the log.</summary>
public sealed class LogConsole : Component
{
    const int LinesShown = 9, LongestLine = 88;

    public SceneObject window = null!;
    public Label lines = null!;

    readonly Queue<string> latest = new();

    public event Action<bool>? Turned;

    public bool IsOpen => window.Active;

    public void Turn(bool isOpen)
    {
        // Asking for the present state raises no event.
        if (isOpen == IsOpen)
            return;
        window.Active = isOpen;
        Turned?.Invoke(isOpen);
    }

    protected override void OnCreated() => Log.Written += Note;

    protected override void OnDestroyed() => Log.Written -= Note;

    protected override void OnFrame()
    {
        if (!IsOpen)
            return;
        lock (latest)
            lines.text = string.Join('\n', latest);
    }

    /// <summary>Whoever builds a scene may write from another thread.</summary>
    void Note(LogEntry entry)
    {
        var line = entry.Text.Split('\n')[0];
        lock (latest)
        {
            latest.Enqueue(line.Length > LongestLine ? line[..LongestLine] : line);
            // A tenth line pushes out the oldest, which leaves nine.
            if (latest.Count > LinesShown)
                latest.Dequeue();
        }
    }
}
