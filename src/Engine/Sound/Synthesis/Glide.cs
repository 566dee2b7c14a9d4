namespace Engine.Sound.Synthesis;

/// <summary>
/// A frequency in hertz that may slide: write <c>440</c>, <c>(440, 110)</c> for a slide over the whole clip,
/// or <c>(440, 110, 0.2f)</c> for one that takes so many seconds.
/// </summary>
public readonly record struct Glide(float From, float To, float Seconds)
{
    public static implicit operator Glide(float hertz) => new(hertz, hertz, 1);

    public static implicit operator Glide((float From, float To) slide) => new(slide.From, slide.To, 0);

    public static implicit operator Glide((float From, float To, float Seconds) slide) =>
        new(slide.From, slide.To, slide.Seconds);

    /// <summary>The frequency at each sample of a clip; equal times are equal musical steps.</summary>
    internal Func<float> Over(int samples)
    {
        var (hertz, steps) = (From, Seconds > 0 ? (int)(Seconds * Mixer.Rate) : samples);
        if (From == To)
            return () => hertz;
        var factor = MathF.Exp(MathF.Log(To / From) / steps);
        return () => steps-- > 0 ? hertz *= factor : hertz;
    }
}
