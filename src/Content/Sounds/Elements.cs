using Engine.Sound.Synthesis;
using static Engine.Sound.Synthesis.Waves;

namespace Content.Sounds;

/// <summary>Fire, acid, electricity and what they do to things.</summary>
static class Elements
{
    [Asset("Sounds/Elements/Ignite")]
    static AudioClip Ignite() => Recording.Once("Ignite", 0.9f,
        Noise().BandPass((300, 1400, 0.35f), 0.8f).Swell(0.16f, 0.8f) * 2
        + Noise(2).LowPass((900, 200, 0.5f)).Swell(0.1f, 0.7f) * 2
        + Crackle(60).BandPass(2600, 3).Swell(0.3f, 0.9f) * 4,
        loudness: 0.6f);

    [Asset("Sounds/Elements/Fire")]
    static AudioClip Fire() => Recording.Loop("Fire", 6,
        Noise().LowPass(260).Tremolo(2.5f, 0.5f) * 2.4f
        + Noise(2).BandPass(700, 0.7f).Tremolo(3.5f, 0.7f) * 0.4f
        + Crackle(14).BandPass(1500, 4) * 9
        + Crackle(9, seed: 3).BandPass(3200, 6) * 9,
        loudness: 0.5f);

    /// <summary>Out of a nozzle as thick as an arm.</summary>
    [Asset("Sounds/Elements/WaterJet")]
    static AudioClip WaterJet() => Recording.Loop("WaterJet", 4,
        Noise().BandPass(1100, 0.5f).Tremolo(5, 0.15f) * 1.2f
        + Noise(2).HighPass(3800) * 0.25f
        + Bubbles(90, 300, 1500) * 0.3f,
        loudness: 0.45f);

    [Asset("Sounds/Elements/Acid")]
    static AudioClip Acid() => Recording.Loop("Acid", 4,
        Noise().HighPass(4200).Tremolo(5.5f, 0.4f) * 0.5f
        + Bubbles(70, 300, 1400) * 0.6f
        + Crackle(120).BandPass(5200, 3) * 1.5f,
        loudness: 0.4f);

    [Asset("Sounds/Elements/Electricity")]
    static AudioClip Electricity() => Recording.Loop("Electricity", 3,
        Saw(100).BandPass(1900, 1.5f).Tremolo(11, 1) * 1.1f
        + Square(50).BandPass(800, 2).Tremolo(7, 0.9f) * 0.5f
        + Crackle(50).HighPass(2500) * 4,
        loudness: 0.45f);

    [Asset("Sounds/Elements/Explosion")]
    static AudioClip Explosion() => Recording.Once("Explosion", 2.8f,
        (Sine((120, 28, 0.5f)).Decay(0.8f) * 1.6f
        + Noise().LowPass((4200, 180, 0.9f)).Decay(0.9f) * 3).Drive(2.2f)
        + Noise(2).HighPass(2200).Decay(0.06f) * 1.5f
        + Noise(3).LowPass((700, 90, 2)).Swell(0.35f, 2.7f) * 1.6f
        + Crackle(30).BandPass(1200, 3).Swell(0.5f, 2.4f) * 3,
        loudness: 1);
}
