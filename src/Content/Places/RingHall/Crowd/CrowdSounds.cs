using Engine.Sound.Synthesis;
using static Engine.Sound.Synthesis.Waves;

namespace Content.Places.RingHall.Crowd;

/// <summary>A hall full of men: breath that passes through throats, so noise that is formed like vowels.</summary>
static class CrowdSounds
{
    [Asset("Sounds/RingHall/Murmur")]
    static AudioClip Murmur() => Recording.StereoLoop("Murmur", 11, Talk(1), Talk(20), loudness: 0.3f);

    [Asset("Sounds/RingHall/Chatter")]
    static AudioClip Chatter() => Recording.StereoLoop("Chatter", 7, Talk(40), Talk(60), loudness: 0.3f);

    [Asset("Sounds/RingHall/Roar")]
    static AudioClip Roar() => Recording.Once("Roar", 4.5f, Shout(1, 620, 1080, 0.5f, 4.4f), loudness: 0.8f);

    [Asset("Sounds/RingHall/Ooh")]
    static AudioClip Ooh() => Recording.Once("Ooh", 3, Shout(9, 330, 800, 0.9f, 2.9f), loudness: 0.7f);

    [Asset("Sounds/RingHall/Hey")]
    static AudioClip Hey() => Recording.Once("Hey", 3.6f,
        Shout(17, 520, 1750, 0.12f, 0.7f) + Shout(23, 520, 1750, 0.12f, 0.7f).At(0.9f) + Shout(31, 540, 1750, 0.12f, 1.6f).At(1.8f),
        loudness: 0.75f);

    /// <summary>Hit once with a small hammer, thrice in a row.</summary>
    [Asset("Sounds/RingHall/Bell")]
    static AudioClip Bell() => Recording.Once("RingBell", 3.5f, Stroke + Stroke.At(0.28f) + Stroke.At(0.56f), loudness: 0.8f);

    static Tone Stroke => Struck(2.6f, 1180, 1495, 2390, 3170, 4480) + Noise().BandPass(3000, 1).Decay(0.02f) * 2;

    /// <summary>Some speak low, some high, each at his own pace.</summary>
    static Tone Talk(int seed) => (
        Noise(seed).BandPass(260, 1.4f).Tremolo(1.9f, 0.8f) * 1.6f + Noise(seed + 1).BandPass(480, 3).Tremolo(3.3f, 0.9f) * 1.5f
        + Noise(seed + 2).BandPass(720, 4).Tremolo(2.7f, 1) + Noise(seed + 3).BandPass(1150, 4).Tremolo(4.1f, 1) * 0.6f
        + Noise(seed + 4).BandPass(2300, 3).Tremolo(2.2f, 0.9f) * 0.16f).Room(0.5f, 0.25f);

    /// <summary>Many mouths open for the same vowel, which is told by two frequencies.</summary>
    static Tone Shout(int seed, float low, float high, float peakAt, float end)
    {
        var throats = Noise(seed) * 0.8f;
        for (var voice = 0; voice < 7; voice++)
            throats += Saw((118 + voice * 23.7f, 140 + voice * 29.3f, end)).Tremolo(5.1f + voice * 0.37f, 0.5f) * 0.3f;
        return (throats.BandPass(low, 2.5f) + throats.BandPass(high, 4) * 0.7f + throats.BandPass(2700, 3) * 0.2f)
            .Swell(peakAt, end).Room(0.55f, 0.3f);
    }
}
