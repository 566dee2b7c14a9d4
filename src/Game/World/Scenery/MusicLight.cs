namespace App.Scenery;

/// <summary>Glows as loud as something sounds at this moment.</summary>
public sealed class MusicLight : Component
{
    public AudioSource? music;

    /// <summary>Peaks of the sound at which it is dimmest and brightest.</summary>
    public float soft = 0.05f, loud = 0.27f;

    const float Dimmest = 0.4f;

    const int Heard = 512;

    readonly MaterialOverrides light = new();
    float loudness;

    protected override void OnCreated() => Find<MeshRenderer>()!.Overrides = light;

    protected override void OnFrame()
    {
        Span<float> samples = stackalloc float[Heard];
        if (music.Exists() && music.IsPlaying)
            music.ReadSamples(samples);
        var peak = 0f;
        foreach (var sample in samples)
            peak = MathF.Max(peak, MathF.Abs(sample));
        loudness = MathF.Max(peak, loudness - Time.Delta);
        light.color = Color.White.Darker((1 - Dimmest) * (1 - Maths.InverseLerp(soft, loud, loudness)));
    }
}
