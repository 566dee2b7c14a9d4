namespace Engine.Tests.Sound;

/// <summary>Takes sound from the mixer as a device would, frame by frame.</summary>
static class Listening
{
    const int FramesAtOnce = Mixer.Rate / 50;

    public static AudioClip Tone(float seconds = 1, float hertz = 500)
    {
        var samples = new float[(int)(seconds * Mixer.Rate)];
        for (var i = 0; i < samples.Length; i++)
            samples[i] = 0.25f * MathF.Sin(MathF.Tau * hertz * i / Mixer.Rate);
        var clip = new AudioClip("Tone", samples);
        clip.Read(0, []);       // waits until it can be heard
        return clip;
    }

    /// <summary>What both ears hear while the world goes on.</summary>
    public static (float[] Left, float[] Right) Listen(this TestWorld world, float seconds)
    {
        var both = new float[(int)MathF.Round(seconds * 50) * FramesAtOnce * 2];
        for (var at = 0; at < both.Length; at += FramesAtOnce * 2)
        {
            world.Frames();
            SoundWorld.Mixer.Render(both.AsSpan(at, FramesAtOnce * 2));
        }
        return ([.. both.Where((_, i) => i % 2 == 0)], [.. both.Where((_, i) => i % 2 == 1)]);
    }

    public static float Loudness(this float[] sound) => MathF.Sqrt(sound.Sum(sample => sample * sample) / sound.Length);

    public static float SteepestStep(this float[] sound) => sound.Zip(sound.Skip(1), (a, b) => MathF.Abs(a - b)).Max();
}
