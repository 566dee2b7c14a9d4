namespace Engine.Sound;

/// <summary>How a source reaches the two ears: loudness on each side and the bend of its pitch by speed.</summary>
sealed class Placement
{
    const float SpeedOfSound = 343;
    /// <summary>Faster means it was placed anew, not moved.</summary>
    const float FastestMove = 150;
    /// <summary>How fully a sound from the side leaves the far ear.</summary>
    const float Separation = 0.8f;
    /// <summary>The last part of the way to the maximum distance fades a logarithmic roll-off out.</summary>
    const float FadeOutFrom = 0.6f;

    float lastDistance = float.NaN;
    float approach;

    public float Left { get; private set; }
    public float Right { get; private set; }
    public float Bend { get; private set; } = 1;

    public void Begin(AudioSource source, in Ears ears)
    {
        (lastDistance, approach, Bend) = (float.NaN, 0, 1);
        Update(source, ears, Time.RealDelta);
    }

    public void Update(AudioSource source, in Ears ears, float seconds)
    {
        if (source.spatialBlend <= 0)
        {
            (Left, Right, Bend) = (1, 1, 1);
            return;
        }
        var way = (source.Place?.Invoke() ?? source.Transform.Position) - ears.Position;
        var distance = way.Length();
        var loudness = float.Lerp(1, Loudness(source, distance), source.spatialBlend);
        var side = distance < 1e-3f ? 0
            : Vector3.Dot(way, ears.Right) / MathF.Max(distance, source.minDistance) * Separation * source.spatialBlend;
        // Both ears together stay equally loud wherever the sound stands.
        Left = loudness * MathF.Sqrt(1 - side);
        Right = loudness * MathF.Sqrt(1 + side);
        Bend = source.doppler > 0 ? BendBySpeed(distance, seconds, source.doppler) : 1;
    }

    internal static float Loudness(AudioSource source, float distance)
    {
        var (near, far) = (MathF.Max(source.minDistance, 0.01f), source.maxDistance);
        if (distance <= near)
            return 1;
        if (distance >= far)
            return 0;
        return source.rolloff == Rolloff.Linear
            ? (far - distance) / (far - near)
            : near / distance * MathF.Min(1, (1 - distance / far) / (1 - FadeOutFrom));
    }

    float BendBySpeed(float distance, float seconds, float amount)
    {
        var speed = (lastDistance - distance) / seconds;
        lastDistance = distance;
        if (!(MathF.Abs(speed) < FastestMove))
            return Bend;
        // Bodies move in physics steps, not in frames, so the speed is smoothed over a few of them.
        approach += (speed - approach) * MathF.Min(1, seconds * 8);
        return Math.Clamp(1 + approach * amount / SpeedOfSound, 0.5f, 2);
    }
}
