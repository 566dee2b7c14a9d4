using System.Diagnostics;
using System.Runtime.CompilerServices;

/// <summary>Waits for what comes at a speed of its own: scenes that are built beside the game, files that are written.</summary>
static class Patience
{
    static readonly TimeSpan limit = TimeSpan.FromMinutes(2);

    /// <param name="meanwhile">Done again and again until then, usually a frame.</param>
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
