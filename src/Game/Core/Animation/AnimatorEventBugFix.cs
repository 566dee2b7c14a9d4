namespace App.Core;

/// <summary>Animation events can arrive twice in one playback; this lets the first through.</summary>
public sealed class AnimatorEventBugFix(int eventCount)
{
    readonly bool[] eventFired = new bool[eventCount];

    /// <summary>Before the next playback.</summary>
    public void Clear() => Array.Clear(eventFired);

    public bool SetFiredAndTest(int index) => !eventFired[index] && (eventFired[index] = true);
}
