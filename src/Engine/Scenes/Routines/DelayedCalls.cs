/*
 * Keeps a list of calls with their due times in game time, which Run goes through once a frame.
 * Cancel only blanks entries, so places in the list stay valid while Run is inside a call; Run
 * sweeps out the blanks at its end.
 */
namespace Engine.Scenes;

/// <summary>
/// Calls that components have asked for at a later game time. They end with their component, not with its activity.
/// </summary>
internal static class DelayedCalls
{
    static readonly List<Entry> pending = [];

    public static void Add(Component owner, Action call, float delay, float every)
    {
        if (owner.Exists())
            pending.Add(new Entry(owner, call, Time.FrameTime + delay, every));
    }

    /// <summary>Without a call: all of the owner's.</summary>
    public static void Cancel(Component owner, Action? call)
    {
        for (var i = 0; i < pending.Count; i++)
            if (pending[i].Owner == owner && (call is null || pending[i].Call == call))
                pending[i] = default;
    }

    public static bool IsPending(Component owner, Action call)
    {
        foreach (var entry in pending)
            if (entry.Owner == owner && entry.Call == call)
                return true;
        return false;
    }

    public static void Run()
    {
        // Calls added while this runs lie beyond the end and wait for the next frame, even with no
        // delay.
        var end = pending.Count;
        if (end == 0)
            return;
        for (var i = 0; i < end; i++)
        {
            var entry = pending[i];
            if (entry.Call is null || entry.At > Time.FrameTime)
                continue;
            // Written back before the call, so that the call can cancel its own repetition. Due at
            // 10 and repeating every 0.5, an entry reached at 11.2 runs once and is next due at
            // 10.5, so it catches up by one call a frame.
            pending[i] = entry.Every > 0 ? entry with { At = entry.At + entry.Every } : default;
            try
            {
                entry.Call();
            }
            catch (Exception exception)
            {
                Log.Exception(exception, entry.Owner);
            }
        }
        pending.RemoveAll(static entry => entry.Call is null);
    }

    public static void Reset() => pending.Clear();

    readonly record struct Entry(Component Owner, Action? Call, double At, float Every);
}
