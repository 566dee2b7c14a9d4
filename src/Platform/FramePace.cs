using System.Diagnostics;
using Platform.Sound;
using Raylib_cs;

namespace Platform;

/// <summary>
/// Shows each picture when its time has come. Raylib's own end of a picture would also save one whenever F12 is pressed.
/// </summary>
sealed class FramePace
{
    /// <summary>Seconds.</summary>
    const double Nap = 0.05;

    long shownAt = Stopwatch.GetTimestamp();

    /// <summary>Pictures a second at most; 0 is as many as there can be.</summary>
    public int MostPerSecond { get; set; }

    /// <summary>In seconds, from one picture to the next.</summary>
    public float LastFrame { get; private set; }

    public void Show()
    {
        Rlgl.DrawRenderBatchActive();
        Raylib.SwapScreenBuffer();
        Wait();
    }

    /// <summary>For the next picture. What the player does meanwhile is heard.</summary>
    public void Wait()
    {
        var early = MostPerSecond > 0 ? 1.0 / MostPerSecond - Stopwatch.GetElapsedTime(shownAt).TotalSeconds : 0;
        if (early > 0)
            Raylib.WaitTime(early);
        Raylib.PollInputEvents();
        if (Raylib.IsWindowMinimized())
            Rest();
        var now = Stopwatch.GetTimestamp();
        (LastFrame, shownAt) = ((float)Stopwatch.GetElapsedTime(shownAt, now).TotalSeconds, now);
    }

    /// <summary>While the window is minimised nothing moves, and nothing is heard.</summary>
    static void Rest()
    {
        SoundOutput.Pause();
        while (Raylib.IsWindowMinimized() && !Raylib.WindowShouldClose() && !Loop.IsOver)
        {
            Raylib.WaitTime(Nap);
            Raylib.PollInputEvents();
        }
        SoundOutput.Resume();
    }
}
