/*
 * Makes two one-shot sounds, Ignite and Explosion, and loops for fire, water, acid and
 * electricity. Noise gives the body, while Crackle and Bubbles add the grain. The tremolos in the
 * loops swing a whole number of times within the length, which keeps the seam unheard. Explosion
 * scatters five pieces of Debris, whose time of falling also sets their pitch and the seed of
 * their noise, so that no two sound alike.
 */
using Engine.Sound.Synthesis;
using static Engine.Sound.Synthesis.Waves;

namespace Content.Sounds;

/// <summary>Fire, acid, electricity and what they do to things.</summary>
static class Elements
{
    /// <summary>
    /// The crackle swells for 0.3 seconds, the rush of air for only 0.16, so the flame is heard to
    /// catch after the whoosh.
    /// </summary>
    [Asset("Sounds/Elements/Ignite")]
    static AudioClip Ignite() => Recording.Once("Ignite", 0.9f,
        Noise().BandPass((300, 1400, 0.35f), 0.8f).Swell(0.16f, 0.8f) * 2
        + Noise(2).LowPass((900, 200, 0.5f)).Swell(0.1f, 0.7f) * 2
        + Crackle(60).BandPass(2600, 3).Swell(0.3f, 0.9f) * 4,
        loudness: 0.6f);

    /// <summary>
    /// In 6 seconds the tremolos swing 15 and 21 times. The two crackles differ in band and
    /// density, for small sparks and larger snaps.
    /// </summary>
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

    /// <summary>
    /// The tremolo of 5.5 a second needs an even number of seconds: 4 give 22 swings, 3 would cut
    /// one in half.
    /// </summary>
    [Asset("Sounds/Elements/Acid")]
    static AudioClip Acid() => Recording.Loop("Acid", 4,
        Noise().BandPass(3800, 0.8f).Tremolo(5.5f, 0.4f) * 0.5f
        + Bubbles(70, 300, 1400) * 0.9f
        + Crackle(120).BandPass(4200, 3) * 1.5f,
        loudness: 0.4f);

    /// <summary>
    /// The hum and its lower octave flutter 11 and 7 times a second, so they fall together only
    /// once a second and the buzz seems irregular. In 3 seconds that is 33 and 21 whole swings.
    /// </summary>
    [Asset("Sounds/Elements/Electricity")]
    static AudioClip Electricity() => Recording.Loop("Electricity", 3,
        Saw(100).BandPass(1900, 1.5f).Tremolo(11, 1) * 1.1f
        + Square(50).BandPass(800, 2).Tremolo(7, 0.9f) * 0.5f
        + Crackle(50).BandPass(3000, 0.7f) * 5,
        loudness: 0.45f);

    /// <summary>A blow, a ball of fire that rolls away, and what it has torn off comes down.</summary>
    [Asset("Sounds/Elements/Explosion")]
    static AudioClip Explosion() => Recording.Once("Explosion", 4.2f,
        (Sine((130, 30, 0.6f)).Decay(1.6f) * 1.6f
        + Noise().LowPass((5200, 260, 0.7f)).Decay(1.6f) * 3).Drive(2.4f)
        + Noise(2).HighPass(2200).Decay(0.06f) * 1.5f
        + Noise(3).BandPass((620, 150, 2), 0.8f).Swell(0.25f, 3.8f) * 1.7f
        + Debris(0.7f, 0.8f) + Debris(1.05f, 0.6f) + Debris(1.3f, 0.7f) + Debris(1.75f, 0.5f) + Debris(2.2f, 0.35f)
        + Crackle(60).BandPass(1700, 2).Swell(1.1f, 3.4f) * 5,
        loudness: 1);

    /// <summary>A piece of sheet metal or stone that falls onto the street.</summary>
    static Tone Debris(float at, float loudness) =>
        (Struck(0.14f, 420 + at * 190, 1130 - at * 90, 2210) * 0.7f + Noise((int)(at * 100)).BandPass(900, 0.7f).Decay(0.16f) * 3).At(at)
        * loudness;
}
