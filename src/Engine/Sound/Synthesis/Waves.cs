namespace Engine.Sound.Synthesis;

/// <summary>Where every tone begins. Meant for <c>using static</c>.</summary>
public static class Waves
{
    public static Tone Sine(Glide hertz) => Cycle(hertz, static (at, _) => MathF.Sin(at * MathF.Tau));

    public static Tone Triangle(Glide hertz) => Cycle(hertz, static (at, _) => 1 - 4 * MathF.Abs(at - 0.5f));

    /// <summary>Bright and buzzing: strings, motors.</summary>
    public static Tone Saw(Glide hertz) => Cycle(hertz, static (at, step) => 1 - 2 * at + Round(at, step));

    /// <summary>Hollow: horns, old machines.</summary>
    public static Tone Square(Glide hertz) => Cycle(hertz, static (at, step) =>
        (at < 0.5f ? 1 : -1) + Round(at, step) - Round((at + 0.5f) % 1, step));

    /// <summary>All pitches at once. Another seed gives another course, for two layers that must not move alike.</summary>
    public static Tone Noise(int seed = 1) => new(samples =>
    {
        var random = new Random(seed);
        var sound = new float[samples];
        for (var i = 0; i < samples; i++)
            sound[i] = random.NextSingle() * 2 - 1;
        return sound;
    });

    /// <summary>Single random clicks: gravel, fire, drops.</summary>
    public static Tone Crackle(float perSecond, int seed = 1) => new(samples =>
    {
        var random = new Random(seed);
        var sound = new float[samples];
        for (var i = 0; i < samples; i++)
            if (random.NextSingle() * Mixer.Rate < perSecond)
                sound[i] = random.NextSingle() * 2 - 1;
        return sound;
    });

    /// <summary>Bubbles that burst at random, each with a short rising note: everything that flows or drips.</summary>
    public static Tone Bubbles(float perSecond, float lowest, float highest, int seed = 1) => new(samples =>
    {
        var random = new Random(seed);
        var sound = new float[samples];
        for (var i = 0; i < samples; i++)
            if (random.NextSingle() * Mixer.Rate < perSecond)
                AddBubble(sound.AsSpan(i), lowest * MathF.Pow(highest / lowest, random.NextSingle()), random.NextSingle());
        return sound;
    });

    /// <summary>
    /// Something hard that is hit once: each of its own frequencies rings, the higher the shorter and the softer.
    /// The first dies away within the given seconds.
    /// </summary>
    public static Tone Struck(float seconds, params float[] hertz) =>
        hertz.Select((pitch, i) => Sine(pitch).Decay(seconds * hertz[0] / pitch) * (1f / (i + 1)))
            .Aggregate((all, next) => all + next);

    /// <summary>A plucked string that rings for about the given seconds.</summary>
    /// <param name="brightness">0 with the thumb, 1 with a plectrum.</param>
    public static Tone Pluck(float hertz, float seconds, float brightness = 0.5f) =>
        new(samples => PluckedString.Play(samples, hertz, seconds, brightness));

    static void AddBubble(Span<float> into, float hertz, float loudness)
    {
        // Small bubbles ring high and short.
        var (fade, at) = (MathF.Exp(-hertz / 12 / Mixer.Rate), 0f);
        for (var i = 0; i < into.Length && loudness > 0.001f; i++)
        {
            into[i] += MathF.Sin(at * MathF.Tau) * loudness;
            at += hertz / Mixer.Rate;
            hertz *= 1.00004f;
            loudness *= fade;
        }
    }

    /// <summary>Repeats one shape; it is told where in its cycle it is and how far a sample moves it.</summary>
    static Tone Cycle(Glide hertz, Func<float, float, float> shape) => new(samples =>
    {
        var sound = new float[samples];
        var (pitch, at) = (hertz.Over(samples), 0f);
        for (var i = 0; i < samples; i++)
        {
            var step = pitch() / Mixer.Rate;
            sound[i] = shape(at, step);
            at = (at + step) % 1;
        }
        return sound;
    });

    /// <summary>Rounds the jump at the start of a cycle over two samples, which keeps high notes free of false tones.</summary>
    static float Round(float at, float step)
    {
        if (at < step)
            return -(1 - at / step) * (1 - at / step);
        if (at <= 1 - step)
            return 0;
        var before = (at - 1) / step + 1;
        return before * before;
    }
}
