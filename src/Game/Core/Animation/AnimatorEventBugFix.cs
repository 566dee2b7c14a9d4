namespace App.Core;

/// <summary>Animation events can arrive twice in one playback; this lets the first through.</summary>
public sealed class AnimatorEventBugFix(int eventCount)
{
    readonly bool[] eventFired = new bool[eventCount];

    /// <summary>Before the next playback.</summary>
    public void Clear() => Array.Clear(eventFired);

    /// <summary>True only for the first time since <see cref="Clear"/>.</summary>
    public bool SetFiredAndTest(int index)
    {
        var isFirst = !eventFired[index];
        eventFired[index] = true;
        return isFirst;
    }
}
