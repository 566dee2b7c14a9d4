/*
 * Synthesises the sounds of guns, blades, a rocket, flames and a saw from tones, one method for
 * each asset path. Guns with a plain report go through Shot, which wraps Bang in a clip; Carbine
 * and Shotgun call Bang themselves because they layer more on top. Click supplies the small
 * mechanical noises of handling a weapon. The tones are summed, shifted in time with At, and
 * handed to Recording, as a loop for what keeps sounding and once for the rest.
 */
using Engine.Sound.Synthesis;
using static Engine.Sound.Synthesis.Waves;

namespace Content.Sounds;

/// <summary>What fires, cuts, burns and bursts, and what it meets.</summary>
static class Weapons
{
    [Asset("Sounds/Weapons/Pistol")]
    static AudioClip Pistol() => Shot("Pistol", 0.8f, thump: 170, crack: 2300, tail: 0.32f, loudness: 0.9f);

    /// <summary>Deep and round, and the whole street hears it.</summary>
    [Asset("Sounds/Weapons/Revolver")]
    static AudioClip Revolver() => Shot("Revolver", 1.3f, thump: 95, crack: 1150, tail: 0.6f, loudness: 0.95f);

    [Asset("Sounds/Weapons/LightRifle")]
    static AudioClip LightRifle() => Shot("LightRifle", 0.5f, thump: 190, crack: 2900, tail: 0.2f, loudness: 0.65f);

    [Asset("Sounds/Weapons/Rifle")]
    static AudioClip Rifle() => Shot("Rifle", 0.7f, thump: 140, crack: 2000, tail: 0.28f, loudness: 0.8f);

    /// <summary>The bullet is faster than its sound: a whip first, then the shot.</summary>
    [Asset("Sounds/Weapons/Carbine")]
    static AudioClip Carbine() => Recording.Once("Carbine", 1.2f,
        Noise(5).HighPass(2600).Decay(0.05f) * 2.4f + Bang(125, 3300, 0.45f).At(0.018f), loudness: 0.9f);

    /// <summary>
    /// The shot comes first, then the pump: a strike with a hiss at 0.42 s and a higher one at 0.55
    /// s. Bang's echo ends at 0.05 + 2.5 * 0.5 = 1.3 s, just the length of the clip.
    /// </summary>
    [Asset("Sounds/Weapons/Shotgun")]
    static AudioClip Shotgun() => Recording.Once("Shotgun", 1.3f,
        Bang(88, 1100, 0.5f) + Struck(0.05f, 520, 1240).At(0.42f) * 0.5f + Noise(3).BandPass(1800, 1).Decay(0.05f).At(0.42f)
        + Struck(0.05f, 610, 1420).At(0.55f) * 0.5f, loudness: 1);

    [Asset("Sounds/Weapons/Minigun")]
    static AudioClip Minigun() => Shot("Minigun", 0.4f, thump: 150, crack: 1900, tail: 0.16f, loudness: 0.7f);

    /// <summary>
    /// No Bang here: the rush swells for most of the clip, while only the low push, gliding from
    /// 130 to 50 Hz, dies away quickly.
    /// </summary>
    [Asset("Sounds/Weapons/Rocket")]
    static AudioClip Rocket() => Recording.Once("Rocket", 1.2f,
        Noise().BandPass((500, 2600, 0.3f), 0.7f).Swell(0.04f, 1.1f) * 2.4f + Sine((130, 50)).Decay(0.2f) * 1.6f
        + Noise(2).HighPass(2600).Swell(0.1f, 0.9f) * 0.4f, loudness: 0.9f);

    [Asset("Sounds/Weapons/Snow")]
    static AudioClip Snow() => Recording.Once("Snow", 0.3f,
        Noise().BandPass((900, 300, 0.1f), 1).Decay(0.22f) * 3 + Sine((260, 120, 0.08f)).Decay(0.16f), loudness: 0.85f);

    /// <summary>
    /// Three clicks with a rustle between the first two; their times are seconds from the start, so
    /// they must stay below the clip's 0.7.
    /// </summary>
    [Asset("Sounds/Weapons/Reload")]
    static AudioClip Reload() => Recording.Once("Reload", 0.7f,
        Click(740, 0.02f) + Noise().BandPass(1500, 0.9f).Swell(0.1f, 0.2f) * 0.4f + Click(520, 0.42f) + Click(980, 0.56f) * 0.8f,
        loudness: 0.5f);

    [Asset("Sounds/Weapons/Reloaded")]
    static AudioClip Reloaded() => Recording.Once("Reloaded", 0.3f, Click(860, 0.01f) + Click(610, 0.12f), loudness: 0.5f);

    /// <summary>Something else comes into the hand: cloth, a strap, a click.</summary>
    [Asset("Sounds/Weapons/Draw")]
    static AudioClip Draw() => Recording.Once("Draw", 0.4f,
        Noise().BandPass((700, 2200, 0.16f), 1.2f).Swell(0.1f, 0.2f) + Click(640, 0.17f) + Click(920, 0.24f) * 0.7f, loudness: 0.3f);

    /// <summary>
    /// The flutter of 13 Hz makes 26 whole swings in 2 s, so it meets itself where the loop starts
    /// again.
    /// </summary>
    [Asset("Sounds/Weapons/Flames")]
    static AudioClip Flames() => Recording.Loop("Flames", 2,
        Noise().BandPass(620, 0.6f).Tremolo(13, 0.3f) * 2.2f + Noise(2).HighPass(2600) * 0.14f + Crackle(60).BandPass(1400, 1.2f) * 2,
        loudness: 0.55f);

    /// <summary>
    /// 42 and 21 Hz both fit whole waves into the loop of one second; a fractional pitch would jump
    /// at the seam. The noise pulses at 42 Hz too, in step with the saw wave.
    /// </summary>
    [Asset("Sounds/Weapons/SawIdle")]
    static AudioClip SawIdle() => Recording.Loop("SawIdle", 1,
        (Saw(42).BandPass(180, 1.4f) * 1.6f + Square(21).BandPass(420, 1.6f) + Noise().BandPass(900, 0.8f).Tremolo(42, 0.9f) * 0.5f)
            .Drive(1.7f).LowPass(2600), loudness: 0.4f);

    /// <summary>
    /// The square wave stays an octave above the saw wave while both speed up during the first 0.14
    /// s.
    /// </summary>
    [Asset("Sounds/Weapons/SawCut")]
    static AudioClip SawCut() => Recording.Once("SawCut", 1.1f,
        (Saw((70, 128, 0.14f)).BandPass(620, 1) * 2 + Square((140, 256, 0.14f)).BandPass(1500, 1.2f)
        + Noise().BandPass(2300, 0.9f).Tremolo(120, 0.9f) * 0.9f).Drive(2).Swell(0.08f, 1.05f), loudness: 0.7f);

    [Asset("Sounds/Weapons/Blade")]
    static AudioClip Blade() => Recording.Once("Blade", 0.35f,
        Noise().BandPass((1400, 4200, 0.12f), 3).Swell(0.1f, 0.3f) * 1.6f + Struck(0.12f, 3150, 4870).At(0.04f) * 0.1f, loudness: 0.5f);

    [Asset("Sounds/Weapons/Cut")]
    static AudioClip Cut() => Recording.Once("Cut", 0.3f,
        Noise().BandPass((3600, 900, 0.07f), 1.2f).Decay(0.08f) * 3 + Crackle(900).BandPass(1500, 1).Swell(0.03f, 0.24f) * 4
        + Sine((170, 90)).Decay(0.08f), loudness: 0.7f);

    /// <summary>
    /// The four pitches are no whole multiples of the lowest, which makes it ring like metal
    /// instead of a musical note.
    /// </summary>
    [Asset("Sounds/Weapons/Clang")]
    static AudioClip Clang() => Recording.Once("Clang", 0.5f,
        Struck(0.16f, 1180, 1960, 3120, 4410) + Noise().BandPass(3000, 1).Decay(0.02f) * 2, loudness: 0.6f);

    /// <summary>
    /// Choose seconds together with tail, as Bang's echo lasts until 0.05 + 2.5 * tail: 0.75 s for
    /// the rifle's tail of 0.28.
    /// </summary>
    static AudioClip Shot(string name, float seconds, float thump, float crack, float tail, float loudness) =>
        Recording.Once(name, seconds, Bang(thump, crack, tail), loudness);

    /// <summary>A sharp crack, a push in the chest, and the street that answers.</summary>
    /// <param name="tail">Seconds until the shot itself has died away.</param>
    static Tone Bang(float thump, float crack, float tail) =>
        ((Sine((thump * 1.8f, thump * 0.5f, 0.07f)).Decay(tail) * 1.8f
        + Noise().BandPass((crack, crack * 0.35f, 0.05f), 0.7f).Decay(tail) * 5).Drive(2)
        + Noise(2).HighPass(3200).Decay(0.012f) * 1.4f
        + Noise(3).BandPass((900, 350, tail), 0.7f).Decay(tail * 2.5f).At(0.05f) * 1.2f).Room(0.3f, 0.1f);

    /// <summary>
    /// Both parts are summed before the shift, so strike and noise start together at the given
    /// second.
    /// </summary>
    static Tone Click(float hertz, float at) =>
        (Struck(0.025f, hertz, hertz * 2.3f) + Noise().BandPass(hertz * 3, 1).Decay(0.012f) * 1.5f).At(at);
}
