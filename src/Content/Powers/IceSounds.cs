/*
 * Synthesises the sounds of ice from noise, struck tones and crackle, each layered with its own
 * envelope and mixed by a factor. The asset path on a method is how other code finds its clip:
 * IceArrows loads Freezing by name and the three hits as a group. Those hits share one recipe,
 * Hit, and differ in name and pitch.
 */
using Engine.Sound.Synthesis;
using static Engine.Sound.Synthesis.Waves;

namespace Content.Powers;

static class IceSounds
{
    /// <summary>Glass and frost grow with a creak.</summary>
    [Asset("Sounds/Powers/Freezing")]
    static AudioClip Freezing() => Recording.Once("Freezing", 1.3f,
        Crackle(90).BandPass((1800, 5200, 0.8f), 3).Swell(0.25f, 1.2f) * 7 + Struck(0.7f, 2093, 3136, 4400, 5900).Attack(0.05f) * 0.35f
        + Noise().BandPass(4600, 0.9f).Swell(0.3f, 1.1f) * 0.7f, loudness: 0.5f);

    /// <summary>
    /// The second struck chord comes 0.07 s after the first, so the ear hears two cracks rather
    /// than one.
    /// </summary>
    [Asset("Sounds/Powers/IceBreaks")]
    static AudioClip Breaks() => Recording.Once("IceBreaks", 1.5f,
        (Noise().BandPass((4200, 1600, 0.2f), 0.8f).Decay(0.09f) * 3).Drive(1.6f) + Struck(0.5f, 1870, 2740, 3910, 5230) * 0.5f
            + Struck(0.4f, 2310, 3470, 4890).At(0.07f) * 0.45f
        + Crackle(70).BandPass(3800, 4).Swell(0.1f, 1.4f) * 6, loudness: 0.75f);

    /// <summary>
    /// Drive wraps just the falling sine and the low noise, which roughens the blow; the struck
    /// ice, hiss and crackle are added after it and keep their clear ring.
    /// </summary>
    [Asset("Sounds/Powers/FrostBlast")]
    static AudioClip Blast() => Recording.Once("FrostBlast", 2.4f,
        (Sine((130, 34, 0.4f)).Decay(0.6f) * 1.6f + Noise().LowPass((5200, 300, 0.7f)).Decay(0.5f) * 2).Drive(1.8f)
        + Struck(0.9f, 1568, 2349, 3520, 5274).At(0.03f) * 0.5f + Noise(2).BandPass(4000, 0.8f).Swell(0.15f, 1.8f) * 0.8f
        + Crackle(60).BandPass(3600, 4).Swell(0.3f, 2.2f) * 6, loudness: 0.9f);

    [Asset("Sounds/Powers/IceHit/1")]
    static AudioClip FirstHit() => Hit("IceHit1", 2410);

    [Asset("Sounds/Powers/IceHit/2")]
    static AudioClip SecondHit() => Hit("IceHit2", 2890);

    [Asset("Sounds/Powers/IceHit/3")]
    static AudioClip ThirdHit() => Hit("IceHit3", 2030);

    /// <summary>
    /// Everything follows from the pitch. For 2410 the noise band slides from 3856 down to 1446
    /// within 0.1 s, and the struck tones lie at 2410, 3687 and 5326. The whole part of the pitch
    /// also goes into Noise, so the three hits do not pass it the same number.
    /// </summary>
    static AudioClip Hit(string name, float pitch) => Recording.Once(name, 0.45f,
        Noise((int)pitch).BandPass((pitch * 1.6f, pitch * 0.6f, 0.1f), 0.9f)
            .Decay(0.06f) * 2.5f + Struck(0.25f, pitch, pitch * 1.53f, pitch * 2.21f) * 0.5f, loudness: 0.5f);
}
