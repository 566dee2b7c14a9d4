/*
 * Makes three variants of a foot on stone by one recipe: a struck body, a burst of noise and a
 * fainter scuff shortly after.
 */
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
        loudness: 0.5f);

    /// <summary>
    /// Lower than Stone and with a later scuff, 0.06 against 0.055. Its own seeds keep the noise
    /// from matching.
    /// </summary>
    [Asset("Sounds/Steps/StoneHeel")]
    static AudioClip StoneHeel() => Recording.Once("HeelOnStone", 0.17f,
        Struck(0.08f, 150, 370, 860)
        + Noise(3).BandPass((2100, 1100), 0.8f).Decay(0.05f) * 1.4f
        + Noise(4).BandPass(2900, 1).Decay(0.035f).At(0.06f) * 0.45f,
        loudness: 0.5f);

    /// <summary>
    /// The highest and shortest of the three, with the earliest scuff, at 0.05.
    /// </summary>
    [Asset("Sounds/Steps/StoneToe")]
    static AudioClip StoneToe() => Recording.Once("ToeOnStone", 0.15f,
        Struck(0.06f, 185, 450, 1010)
        + Noise(5).BandPass((2700, 1500), 0.8f).Decay(0.04f) * 1.3f
        + Noise(6).BandPass(3500, 1).Decay(0.028f).At(0.05f) * 0.55f,
        loudness: 0.47f);
}
