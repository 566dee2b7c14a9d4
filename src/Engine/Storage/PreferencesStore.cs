namespace Engine.Storage;

/// <summary>
/// Typed values in memory and, with a file, on disk as well: a change is written in the background within a second,
/// and at disposal. When the disk refuses, the last saved state stays and saving is tried again. What changes between
/// <see cref="Hold"/> and <see cref="Release"/> reaches the disk together or not at all.
/// </summary>
public sealed class PreferencesStore : IDisposable
{
    /// <summary>Long enough to gather the hundred values of one save into one write.</summary>
    static readonly TimeSpan WriteAfter = TimeSpan.FromSeconds(0.4);
    static readonly TimeSpan RetryAfter = TimeSpan.FromSeconds(2);

    readonly PreferencesFile? file;
    readonly Dictionary<string, object> values;

    /// <summary>What the values changed since <see cref="Hold"/> were before; null where there was none.</summary>
    readonly Dictionary<string, object?> held = [];

    readonly Timer writer;
    readonly Lock writing = new();
    bool changed, holds;

    /// <summary>By the disk, at the last attempt.</summary>
    volatile bool refused;

    public PreferencesStore(string? path = null)
    {
        file = path is null ? null : new PreferencesFile(path);
        values = file?.Read() ?? [];
        writer = new Timer(_ => Save());
    }

    public SavingProblem Problem =>
        file is null or { Problem: SavingProblem.None } ? refused ? SavingProblem.Refused : SavingProblem.None : file.Problem;

    /// <summary>The name that the damaged file has now; null where there was none.</summary>
    public string? SetAside => file?.SetAside;

    public T Get<T>(string key, T absent)
    {
        lock (values)
            return values.TryGetValue(key, out var value) && value is T wanted ? wanted : absent;
    }

    public void Set<T>(string key, T value) where T : notnull
    {
        lock (values)
        {
            if (values.TryGetValue(key, out var old) && old is T same && EqualityComparer<T>.Default.Equals(same, value))
                return;
            Change(key);
            values[key] = value;
        }
    }

    public bool HasKey(string key)
    {
        lock (values)
            return values.ContainsKey(key);
    }

    public IReadOnlyList<string> KeysWithPrefix(string prefix)
    {
        lock (values)
            return values.Keys.Where(key => key.StartsWith(prefix, StringComparison.Ordinal)).ToArray();
    }

    public void Delete(string key)
    {
        lock (values)
            if (values.ContainsKey(key))
            {
                Change(key);
                values.Remove(key);
            }
    }

    public void DeleteAll()
    {
        lock (values)
        {
            foreach (var key in values.Keys)
                Change(key);
            values.Clear();
        }
    }

    /// <summary>All that follows is one change. Until it is released, the disk keeps the state before it.</summary>
    public void Hold()
    {
        lock (values)
            holds = true;
    }

    public void Release()
    {
        lock (values)
        {
            holds = false;
            if (held.Count == 0)
                return;
            held.Clear();
            ScheduleWrite();
        }
    }

    public void Dispose()
    {
        Save();
        writer.Dispose();
        file?.Dispose();
    }

    void Change(string key)
    {
        if (holds)
            held.TryAdd(key, values.GetValueOrDefault(key));
        else
            ScheduleWrite();
    }

    void ScheduleWrite()
    {
        if (changed || file is not { Problem: SavingProblem.None })
            return;
        changed = true;
        writer.Change(WriteAfter, Timeout.InfiniteTimeSpan);
    }

    void Save()
    {
        lock (writing)
        {
            if (TakeChanges() is not { } state)
                return;
            try
            {
                file!.Write(state);
                refused = false;
            }
            catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
            {
                Refused(exception);
            }
        }
    }

    /// <summary>A copy to write from, so that the game never waits for the disk.</summary>
    KeyValuePair<string, object>[]? TakeChanges()
    {
        lock (values)
        {
            if (!changed)
                return null;
            changed = false;
            return held.Count == 0 ? values.ToArray() : BeforeHold();
        }
    }

    KeyValuePair<string, object>[] BeforeHold()
    {
        var state = new Dictionary<string, object>(values);
        foreach (var (key, before) in held)
            if (before is null)
                state.Remove(key);
            else
                state[key] = before;
        return state.ToArray();
    }

    void Refused(Exception exception)
    {
        if (!refused)
            Log.Error($"Progress can't be saved: {exception.Message} What was saved before stays; saving is tried again.");
        refused = true;
        lock (values)
            changed = true;
        writer.Change(RetryAfter, Timeout.InfiniteTimeSpan);
    }
}
