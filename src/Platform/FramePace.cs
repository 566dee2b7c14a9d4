using System.Diagnostics;
using Raylib_cs;

namespace Platform;

/// <summary>
/// Shows each picture when its time has come. Raylib's own end of a picture would also save one whenever F12 is pressed.
/// </summary>
sealed class FramePace
{
    long shownAt = Stopwatch.GetTimestamp();

    /// <summary>Pictures a second at most; 0 is as many as there can be.</summary>
    public int MostPerSecond { get; set; }

    /// <summary>In seconds, from one picture to the next.</summary>
    public float LastFrame { get; private set; }

    public void Show()
    {
        Rlgl.DrawRenderBatchActive();
        Raylib.SwapScreenBuffer();
        var early = MostPerSecond > 0 ? 1.0 / MostPerSecond - Stopwatch.GetElapsedTime(shownAt).TotalSeconds : 0;
        if (early > 0)
            Raylib.WaitTime(early);
        Raylib.PollInputEvents();
        var now = Stopwatch.GetTimestamp();
        (LastFrame, shownAt) = ((float)Stopwatch.GetElapsedTime(shownAt, now).TotalSeconds, now);
    }
}
