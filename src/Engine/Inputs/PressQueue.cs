namespace Engine.Inputs;

/// <summary>
/// Shows every press, however short: one that began and ended between two frames is held for a frame, and of several in one frame
/// each gets its own.
/// </summary>
sealed class PressQueue
{
    readonly List<Key> waiting = [];
    readonly HashSet<Key> shown = [];

    public void Apply(InputState now, InputState before)
    {
        waiting.AddRange(now.Presses);
        shown.Clear();
        for (var i = 0; i < waiting.Count; i++)
        {
            var key = waiting[i];
            if (!shown.Add(key))
                continue;
            // Whoever sees it held has to see it let go before the next press.
            now[key] = !before[key];
            if (now[key])
                waiting.RemoveAt(i--);
        }
    }

    public void Clear() => waiting.Clear();
}
