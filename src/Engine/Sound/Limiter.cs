namespace Engine.Sound;

/// <summary>Turns the whole picture down for a moment when many loud sounds meet, so that the output never clips.</summary>
sealed class Limiter
{
    const float Ceiling = 0.95f;
    /// <summary>Share of the way back to full loudness in one block: about half a second in all.</summary>
    const float Recovery = 0.03f;

    float gain = 1;

    public void Apply(Span<float> output)
    {
        var peak = 0f;
        foreach (var sample in output)
            peak = MathF.Max(peak, MathF.Abs(sample));

        var goal = peak * gain > Ceiling ? Ceiling / peak : gain + (1 - gain) * Recovery;
        if (gain > 0.9999f && goal >= gain && peak <= Ceiling)
        {
            gain = 1;
            return;
        }

        var step = (goal - gain) / output.Length;
        for (var i = 0; i < output.Length; i++)
            output[i] = Math.Clamp(output[i] * (gain += step), -Ceiling, Ceiling);
        gain = goal;
    }
}
