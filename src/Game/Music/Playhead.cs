namespace App.Core;

/// <summary>Where a tune is. Sound comes in blocks, so this runs by itself and follows.</summary>
public sealed class Playhead
{
    /// <summary>Seconds that it may be off before it jumps.</summary>
    const float Tolerance = 0.2f;

    /// <summary>Share of a smaller difference that it makes up for in a second.</summary>
    const float CatchingUp = 3;

    /// <summary>Since the tune began; it goes on when nothing plays.</summary>
    public float Seconds { get; private set; }

    /// <summary>Once a frame. Music runs on real time, also behind a menu.</summary>
    public void Follow(AudioSource tune)
    {
        Seconds += Time.RealDelta;
        if (!tune.IsPlaying || tune.Time <= 0)
            return;
        var behind = tune.Time - Seconds;
        Seconds += MathF.Abs(behind) > Tolerance ? behind : behind * MathF.Min(1, CatchingUp * Time.RealDelta);
    }
}
