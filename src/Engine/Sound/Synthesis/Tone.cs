namespace Engine.Sound.Synthesis;

/// <summary>
/// A recipe for sound. Start with one of the <see cref="Waves"/>, shape it with the methods that follow in a chain,
/// and layer tones with +. Nothing is computed before a clip is made of it, and the same recipe always sounds the same.
/// </summary>
public sealed class Tone(Func<int, float[]> render)
{
    /// <summary>So many samples from its start.</summary>
    public float[] Render(int samples) => render(samples);

    /// <summary>Both at once.</summary>
    public static Tone operator +(Tone a, Tone b) => new(samples =>
    {
        var (sound, other) = (a.Render(samples), b.Render(samples));
        for (var i = 0; i < samples; i++)
            sound[i] += other[i];
        return sound;
    });

    public static Tone operator *(Tone tone, float loudness) => tone.Each(sample => sample * loudness);

    /// <summary>Starts after so many seconds.</summary>
    public Tone At(float seconds) => new(samples =>
    {
        var late = new float[samples];
        var start = Math.Min((int)(seconds * Mixer.Rate), samples);
        render(samples - start).CopyTo(late, start);
        return late;
    });

    /// <summary>Passes every sample through a function without memory.</summary>
    internal Tone Each(Func<float, float> change) => Through(() => change);

    /// <summary>Passes the samples in order through something with a memory, made anew each time.</summary>
    internal Tone Through(Func<Func<float, float>> effect) => new(samples =>
    {
        var sound = render(samples);
        var next = effect();
        for (var i = 0; i < sound.Length; i++)
            sound[i] = next(sound[i]);
        return sound;
    });
}
