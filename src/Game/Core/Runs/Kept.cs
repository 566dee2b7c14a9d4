namespace App.Core;

/// <summary>
/// A value that outlives scenes and is fresh again in every run of the game. Static state of the rules belongs into one of
/// these: <c>static readonly Kept&lt;int&gt; deaths = new(() => 0);</c>
/// </summary>
public sealed class Kept<T>(Func<T> atStart)
{
    T value = default!;
    int run = -1;

    public ref T Value
    {
        get
        {
            if (run != GameRun.Number)
                (value, run) = (atStart(), GameRun.Number);
            return ref value;
        }
    }
}
