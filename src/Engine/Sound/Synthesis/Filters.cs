namespace Engine.Sound.Synthesis;

/// <summary>What colours a tone. A higher resonance makes it sing at the given frequency.</summary>
public static class Filters
{
    public static Tone LowPass(this Tone tone, Glide hertz, float resonance = 0.7f) =>
        Filter(tone, hertz, resonance, static (_, _, low) => low);

    public static Tone HighPass(this Tone tone, Glide hertz, float resonance = 0.7f) =>
        Filter(tone, hertz, resonance, static (high, _, _) => high);

    public static Tone BandPass(this Tone tone, Glide hertz, float resonance = 2) =>
        Filter(tone, hertz, resonance, static (_, band, _) => band);

    /// <summary>Lifts the surroundings of one frequency, as a hollow body does.</summary>
    public static Tone Boost(this Tone tone, float hertz, float amount, float resonance = 3) =>
        Filter(tone, hertz, resonance, (high, band, low) => high + band + low + band * amount);

    /// <summary>Presses a tone against a soft ceiling: rough, dense, loud.</summary>
    public static Tone Drive(this Tone tone, float amount) => tone.Each(sample => MathF.Tanh(sample * amount));

    /// <summary>Adds the echo of a room; size 0 is a cupboard, 1 a church.</summary>
    /// <param name="spread">Another number for the other ear makes the room wide.</param>
    public static Tone Room(this Tone tone, float size, float echo, int spread = 0) => tone.Through(() =>
    {
        var room = new Reverb(spread) { Feedback = 0.6f + 0.36f * size, Damping = 0.4f };
        return sample => sample + room.Next(sample) * echo;
    });

    /// <summary>A filter that stays stable while its frequency slides.</summary>
    static Tone Filter(Tone tone, Glide hertz, float resonance, Func<float, float, float, float> pick) => new(samples =>
    {
        var sound = tone.Render(samples);
        var cutoff = hertz.Over(samples);
        float first = 0, second = 0, width = 1 / resonance, g = 0, scale = 0;
        for (var i = 0; i < samples; i++)
        {
            var now = MathF.Min(cutoff(), Mixer.Rate * 0.45f);
            if (i % 16 == 0)
            {
                g = MathF.Tan(MathF.PI * now / Mixer.Rate);
                scale = 1 / (1 + g * (g + width));
            }
            var high = (sound[i] - (g + width) * first - second) * scale;
            var band = g * high + first;
            var low = g * band + second;
            first = g * high + band;
            second = g * band + low;
            sound[i] = pick(high, band * width, low);
        }
        return sound;
    });
}
