namespace Engine.Animation;

/// <summary>All that is animated now, in the order in which it came into the world.</summary>
internal static class AnimationWorld
{
    static readonly List<AnimatedComponent?> playing = new(2048);
    static bool changed;

    public static void Add(AnimatedComponent component)
    {
        playing.Add(component);
        changed = true;
    }

    /// <summary>Leaves a gap, since this may happen in the middle of a round.</summary>
    public static void Remove(AnimatedComponent component)
    {
        playing[playing.IndexOf(component)] = null;
        changed = true;
    }

    public static void Update()
    {
        if (changed)
        {
            playing.RemoveAll(static component => !component.Exists());
            playing.Sort(static (a, b) => a!.Serial.CompareTo(b!.Serial));
            changed = false;
        }
        // Who joins during the round waits for the next one.
        var count = playing.Count;
        for (var i = 0; i < count; i++)
            if (playing[i].OrNull() is { } component)
                Life.Guard(component, static self => ((AnimatedComponent)self).Animate());
    }

    public static void Reset()
    {
        playing.Clear();
        changed = false;
    }
}
