using Engine.Sound.Synthesis;
using static Engine.Sound.Synthesis.Waves;

namespace Content.Powers;

/// <summary>What falls from the sky: a howl, the blow, and what rolls away from it.</summary>
static class StoneSounds
{
    [Asset("Sounds/Powers/Boulder")]
    static AudioClip Boulder() => Recording.Once("Boulder", 3,
        Noise().BandPass((1600, 400, 0.8f), 3).Swell(0.85f, 0.95f) * 0.8f
        + Blow(110, 0.8f).At(0.95f)
        + Noise(2).BandPass((700, 180, 1.4f), 0.7f).Swell(0.2f, 1.9f).At(0.95f) * 2.4f
        + Crackle(46).BandPass(900, 3).Swell(1.2f, 2.8f) * 5, loudness: 0.75f);

    [Asset("Sounds/Powers/Doom")]
    static AudioClip Doom() => Recording.Once("Doom", 5,
        Noise().BandPass((300, 1500, 1.1f), 1.4f).Swell(1.1f, 1.25f) * 1.6f
        + Blow(90, 1.4f).At(1.22f)
        + Noise(2).BandPass((900, 120, 3), 0.6f).Swell(0.3f, 3.5f).At(1.22f) * 3.4f
        + Crackle(30).BandPass(1100, 3).Swell(1.6f, 4.8f) * 4, loudness: 0.8f);

    static Tone Blow(float hertz, float seconds) =>
        ((Sine((hertz, hertz * 0.35f, 0.5f)).Decay(seconds) * 2 + Noise(3).LowPass((4200, 260, 0.4f)).Decay(seconds) * 4).Drive(2.2f)
        + Noise(4).HighPass(1800).Decay(0.05f)) * 1.4f;
}
