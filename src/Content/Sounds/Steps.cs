using Engine.Sound.Synthesis;
using static Engine.Sound.Synthesis.Waves;

namespace Content.Sounds;

/// <summary>Feet on the ground. Vary the pitch of the source a little from step to step.</summary>
static class Steps
{
    [Asset("Sounds/Steps/Stone")]
    static AudioClip Stone() => Recording.Once("StepOnStone", 0.16f,
        Struck(0.07f, 170, 410, 930)
        + Noise().BandPass((2400, 1300), 0.8f).Decay(0.045f) * 1.4f
        + Noise(2).BandPass(3200, 1).Decay(0.03f).At(0.055f) * 0.5f,
        loudness: 0.35f);

    [Asset("Sounds/Steps/Grass")]
    static AudioClip Grass() => Recording.Once("StepOnGrass", 0.24f,
        Noise().BandPass((1800, 3800), 0.6f).Swell(0.04f, 0.2f)
        + Crackle(900).BandPass(4200, 1.5f).Swell(0.06f, 0.22f) * 2.5f
        + Sine((110, 60)).Decay(0.06f) * 0.35f,
        loudness: 0.28f);
}
