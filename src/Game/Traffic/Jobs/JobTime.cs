namespace App.Traffic;

/// <summary>How long a way may take.</summary>
static class JobTime
{
    /// <summary>Seconds: in whole half minutes, and one more.</summary>
    /// <param name="distance">Metres, as the crow flies.</param>
    /// <param name="share">Half minutes for every hundred of them.</param>
    public static float For(float distance, float share) => (MathF.Ceiling(distance / 100 * share) + 1) * 30;
}
