/*
 * Makes the single clips for street furniture and doors, from a crate to a falling lamp. Each
 * method adds up layers and gives the sum to Recording.Once, and At places later events on the
 * time line of the clip. An At behind a bracket moves the whole group, as with the door that meets
 * its frame at 0.52. The length has to cover the last event and its ring, so a later At may need a
 * longer clip.
 */
using Engine.Sound.Synthesis;
using static Engine.Sound.Synthesis.Waves;

namespace Content.Sounds;

/// <summary>What stands around in the streets.</summary>
static class Things
{
    /// <summary>
    /// The second, weaker knock at 0.07 makes the crate rattle instead of sounding like a single
    /// blow.
    /// </summary>
    [Asset("Sounds/Things/Crate")]
    static AudioClip Crate() => Recording.Once("Crate", 0.35f,
        Struck(0.16f, 195, 340, 560, 930)
        + Noise().BandPass(1100, 0.8f).Decay(0.04f) * 4
        + Struck(0.1f, 230, 640).At(0.07f) * 0.4f,
        loudness: 0.6f);

    /// <summary>
    /// Shards ring at 0, 0.09 and 0.21, each group weaker than the last (1, 0.6, 0.4). The crackle
    /// goes through very narrow bands, 25 against 6 at most in the other methods, which turns
    /// clicks into tinkling. So little passes through them that the factors must be large. Separate
    /// seeds keep the two showers from falling together.
    /// </summary>
    [Asset("Sounds/Things/Glass")]
    static AudioClip Glass() => Recording.Once("Glass", 1.4f,
        Noise().HighPass(2800).Decay(0.12f) * 1.5f
        + Struck(0.3f, 2310, 3870, 5420, 7130)
        + Struck(0.25f, 3150, 4790, 6980).At(0.09f) * 0.6f
        + Struck(0.3f, 2740, 5260).At(0.21f) * 0.4f
        + Crackle(45).BandPass(4600, 25).Swell(0.15f, 1.3f) * 25
        + Crackle(30, seed: 2).BandPass(6700, 25).Swell(0.2f, 1.1f) * 20,
        loudness: 0.7f);

    /// <summary>A street lamp falls: torn wires that buzz and spark.</summary>
    [Asset("Sounds/Things/Lamp")]
    static AudioClip Lamp() => Recording.Once("Lamp", 2,
        (Saw(100).BandPass(1200, 1.5f) + Saw(100).BandPass(2600, 3) * 0.6f).Tremolo(9, 0.8f, 0.5f).Decay(2.4f)
        + Crackle(90).BandPass(3000, 1.5f).Decay(2.4f) * 8, loudness: 0.45f);

    /// <summary>Rolls on its rail for as long as it moves.</summary>
    [Asset("Sounds/Things/Gate")]
    static AudioClip Gate() => Recording.Once("Gate", 1.8f,
        Noise().BandPass(240, 1.2f).Swell(0.1f, 1.7f) * 2
        + Crackle(28).BandPass(900, 5).Swell(0.05f, 1.7f) * 8
        + Struck(0.2f, 130, 310, 720).At(1.6f) * 0.8f,
        loudness: 0.5f);

    /// <summary>A latch, and hinges that want oil.</summary>
    [Asset("Sounds/Things/DoorOpen")]
    static AudioClip DoorOpen() => Recording.Once("DoorOpen", 0.8f,
        Struck(0.05f, 720, 1540, 2380) * 0.8f
        + Saw((210, 390)).BandPass(1150, 5).Swell(0.1f, 0.5f).At(0.08f) * 0.8f
        + Crackle(90).BandPass(950, 6).Swell(0.08f, 0.5f).At(0.08f) * 6,
        loudness: 0.45f);

    /// <summary>Falls into its frame at the end.</summary>
    [Asset("Sounds/Things/DoorClose")]
    static AudioClip DoorClose() => Recording.Once("DoorClose", 1,
        Saw((340, 190)).BandPass(1050, 5).Swell(0.1f, 0.45f) * 0.5f
        + Crackle(80, seed: 2).BandPass(900, 6).Swell(0.08f, 0.45f) * 4
        + (Struck(0.12f, 95, 210, 430) + Noise().LowPass((1300, 220)).Decay(0.06f) * 1.4f + Struck(0.05f, 810, 1720) * 0.4f).At(0.52f),
        loudness: 0.6f);

    /// <summary>A post or a box that is torn from the ground and rolls about.</summary>
    [Asset("Sounds/Things/FallingMetal")]
    static AudioClip FallingMetal() => Recording.Once("FallingMetal", 1.3f,
        Struck(0.35f, 310, 742, 1265, 2310) * 1.2f
        + Noise().BandPass(900, 0.8f).Decay(0.06f) * 5
        + Struck(0.25f, 350, 890, 1610).At(0.38f) * 0.7f
        + Struck(0.2f, 290, 760, 1930).At(0.66f) * 0.45f
        + Crackle(50).BandPass(2100, 6).Decay(0.5f) * 4,
        loudness: 0.8f);
}
