using Engine.Sound.Synthesis;
using static Engine.Sound.Synthesis.Waves;

namespace Content.Sounds;

/// <summary>What one hears of somebody who rests.</summary>
static class Homes
{
    /// <summary>In, with a soft snore, and out again.</summary>
    [Asset("Sounds/Homes/Sleep")]
    static AudioClip Sleep() => Recording.Loop("Sleep", 4.4f,
        Noise().BandPass(620, 1.4f).Swell(1, 1.8f) * 1.2f
        + Saw(46).BandPass(260, 2).Swell(0.8f, 1.4f).At(0.2f) * 0.5f
        + Noise(2).BandPass(380, 1.2f).Swell(0.5f, 1.9f).At(2.1f) * 1.4f,
        loudness: 0.3f);

    /// <summary>Cushions give way, and a clock ticks.</summary>
    [Asset("Sounds/Homes/Couch")]
    static AudioClip Couch() => Recording.Loop("Couch", 4,
        Enumerable.Range(0, 4).Select(static tick => Struck(0.03f, tick % 2 == 0 ? 2100 : 1750, 3900).At(0.2f + tick) * 0.5f)
            .Aggregate(Noise().BandPass(240, 0.8f) * 0.05f, static (sum, tick) => sum + tick),
        loudness: 0.2f);

    /// <summary>A spoon on a plate, and somebody who likes it.</summary>
    [Asset("Sounds/Homes/Meal")]
    static AudioClip Meal() => Recording.Loop("Meal", 3.6f,
        Struck(0.16f, 2480, 4120, 6350).At(0.2f) * 0.7f + Struck(0.12f, 2610, 4330).At(0.55f) * 0.4f
        + Struck(0.18f, 2390, 3980, 6100).At(2.3f) * 0.5f
        + Chew(1.1f) + Chew(1.45f) + Chew(1.8f) + Chew(2.9f) + Chew(3.2f),
        loudness: 0.3f);

    static Tone Chew(float at) => (Crackle(140, seed: (int)(at * 10)).BandPass(1500, 1.5f).Swell(0.05f, 0.14f) * 3
        + Noise().BandPass(420, 1.2f).Swell(0.05f, 0.13f)).At(at);
}
