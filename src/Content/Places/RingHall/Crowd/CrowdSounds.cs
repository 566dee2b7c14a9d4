/*
 * Makes the sounds of the crowd, the doors and the bell out of noise, saw waves and struck tones.
 * Talk mixes voices that go on evenly, for the loops; Shout mixes voices that swell once and die
 * away, for the cheers. Both end in band-passes that form the vowel, and then in a room. Audience
 * loads the three loops and the three cheers by their paths.
 */
using Engine.Sound.Synthesis;
using static Engine.Sound.Synthesis.Waves;

namespace Content.Places.RingHall.Crowd;

/// <summary>A hall full of men: breath that passes through throats, so noise that is formed like vowels.</summary>
static class CrowdSounds
{
    /// <summary>
    /// Two seeds give two different mixes, so the two channels are not the same.
    /// </summary>
    [Asset("Sounds/RingHall/Murmur")]
    static AudioClip Murmur() => Recording.StereoLoop("Murmur", 7, Talk(1), Talk(20), loudness: 0.3f);

    [Asset("Sounds/RingHall/Chatter")]
    static AudioClip Chatter() => Recording.Loop("Chatter", 5, Talk(40), loudness: 0.3f);

    [Asset("Sounds/RingHall/Unrest")]
    static AudioClip Unrest() => Recording.StereoLoop("Unrest", 6, Talk(60), Talk(80), loudness: 0.3f);

    [Asset("Sounds/RingHall/Roar")]
    static AudioClip Roar() => Recording.Once("Roar", 4.5f, Shout(1, 620, 1080, 0.5f, 4.4f), loudness: 0.8f);

    [Asset("Sounds/RingHall/Ooh")]
    static AudioClip Ooh() => Recording.Once("Ooh", 3, Shout(9, 330, 800, 0.9f, 2.9f), loudness: 0.7f);

    /// <summary>
    /// The first two shouts are over before the next begins, at 0.9 and 1.8 seconds. The third is
    /// held longer and ends at 3.4, just inside the clip.
    /// </summary>
    [Asset("Sounds/RingHall/Hey")]
    static AudioClip Hey() => Recording.Once("Hey", 3.6f,
        Shout(17, 520, 1750, 0.12f, 0.7f) + Shout(23, 520, 1750, 0.12f, 0.7f).At(0.9f)
        + Shout(31, 540, 1750, 0.12f, 1.6f).At(1.8f),
        loudness: 0.75f);

    [Asset("Sounds/RingHall/DoorOpens")]
    static AudioClip DoorOpens() => Recording.Once("DoorOpens", 1.3f, Clank * 0.6f + Rolling.At(0.05f), loudness: 0.45f);

    [Asset("Sounds/RingHall/DoorCloses")]
    static AudioClip DoorCloses() => Recording.Once("DoorCloses", 1.8f, Rolling + Clank.At(0.7f) * 1.4f, loudness: 0.55f);

    /// <summary>Steel on a rail.</summary>
    static Tone Rolling => (Noise(3).BandPass((260, 340, 0.8f), 2) + Noise(5).BandPass(1900, 4) * 0.3f)
        .Tremolo(19, 0.6f).Swell(0.3f, 0.85f);

    static Tone Clank => Struck(0.8f, 190, 512, 870, 1430, 2210) + Noise(7).LowPass(900).Decay(0.08f);

    /// <summary>Hit once with a small hammer, thrice in a row.</summary>
    [Asset("Sounds/RingHall/Bell")]
    static AudioClip Bell() => Recording.Once("RingBell", 3.5f, Stroke + Stroke.At(0.28f) + Stroke.At(0.56f), loudness: 0.8f);

    static Tone Stroke => Struck(2.6f, 1180, 1495, 2390, 3170, 4480) + Noise().BandPass(3000, 1).Decay(0.02f) * 2;

    /// <summary>Some speak low, some high, each in syllables of his own length.</summary>
    static Tone Talk(int seed)
    {
        var breath = Noise(seed).BandPass(1900, 0.8f).Tremolo(0.7f, 0.5f, 0.5f) * 0.12f;
        var throats = Noise(seed + 1) * 0.5f;
        for (var voice = 0; voice < 6; voice++)
        {
            // Pitch stays within 88 to 177 and pace within 2.1 to 4.68. For seed 1, voice 2 gets
            // 88 + 85 = 173 and 2.1 + 4 * 0.43 = 3.82.
            var (pitch, pace) = (88 + (voice * 37 + seed * 11) % 90, 2.1f + (voice * 5 + seed) % 7 * 0.43f);
            throats += Saw((pitch * 1.08f, pitch * 0.94f)).Tremolo(pace, 1, voice / 6f)
                .Tremolo(pace / 6.3f, 0.9f, voice * 0.618f % 1) * 0.5f;
        }
        return (throats.BandPass(430, 1.6f) + throats.BandPass(1050, 3) * 0.5f + breath).Room(0.6f, 0.35f);
    }

    /// <summary>Many mouths open for the same vowel, which is told by two frequencies.</summary>
    static Tone Shout(int seed, float low, float high, float peakAt, float end)
    {
        // The seven voices start between 118 and about 260 and glide up, the higher ones further,
        // so they do not melt into one tone.
        var throats = Noise(seed) * 0.8f;
        for (var voice = 0; voice < 7; voice++)
            throats += Saw((118 + voice * 23.7f, 140 + voice * 29.3f, end)).Tremolo(5.1f + voice * 0.37f, 0.5f) * 0.3f;
        return (throats.BandPass(low, 2.5f) + throats.BandPass(high, 4) * 0.7f + throats.BandPass(2700, 3) * 0.2f)
            .Swell(peakAt, end).Room(0.55f, 0.3f);
    }
}
