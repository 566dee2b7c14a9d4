using System.Diagnostics;
using System.Runtime.CompilerServices;

/// <summary>Waits for a condition, but not for ever.</summary>
static class Patience
{
    /// <summary>Ten minutes of play. In frames, so that a slow machine has as many.</summary>
    const int MostFrames = 30_000;

    static readonly TimeSpan limit = TimeSpan.FromMinutes(3);

    /// <summary>Plays frame after frame until then.</summary>
    public static void Play(
        Func<bool> condition, Action frame, [CallerArgumentExpression(nameof(condition))] string awaited = "")
    {
        for (var played = 0; !condition(); played++)
        {
            if (played == MostFrames)
                throw new TimeoutException($"Played {MostFrames} frames in vain for: {awaited}");
            frame();
        }
    }

    /// <summary>For what comes at a speed of its own, like files that are written beside the game.</summary>
    /// <param name="meanwhile">Done again and again until then.</param>
    public static void Until(
        Func<bool> condition, Action? meanwhile = null, [CallerArgumentExpression(nameof(condition))] string awaited = "")
    {
        var waited = Stopwatch.StartNew();
        while (!condition())
        {
            if (waited.Elapsed > limit)
                throw new TimeoutException($"Waited for {limit.TotalSeconds} seconds in vain: {awaited}");
            meanwhile?.Invoke();
            Thread.Sleep(1);
        }
    }
}
