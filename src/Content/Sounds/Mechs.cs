/*
 * Makes the sounds of a walking machine: single clips for steps, legs, servo and launch, and loops
 * for what goes on while it hums, turns, rolls or flies. Step and Leg hold the recipes for the
 * footfalls and leg movements, and their callers give only a name, a pitch and, for steps, a noise
 * seed.
 */
using Engine.Sound.Synthesis;
using static Engine.Sound.Synthesis.Waves;

namespace Content.Sounds;

/// <summary>Some tons of iron that walk.</summary>
static class Mechs
{
    /// <summary>
    /// Each step has its own pitch and seed, so that a row of them does not repeat one clip.
    /// </summary>
    [Asset("Sounds/Mechs/Steps/One")] static AudioClip StepOne() => Step("One", 74, 1);

    [Asset("Sounds/Mechs/Steps/Two")] static AudioClip StepTwo() => Step("Two", 66, 2);

    [Asset("Sounds/Mechs/Steps/Three")] static AudioClip StepThree() => Step("Three", 81, 3);

    /// <summary>
    /// Leg puts only "Mech" in front of the name, so "Leg" has to be part of it here; Step adds its
    /// own word.
    /// </summary>
    [Asset("Sounds/Mechs/Legs/One")] static AudioClip LegOne() => Leg("LegOne", 210);

    [Asset("Sounds/Mechs/Legs/Two")] static AudioClip LegTwo() => Leg("LegTwo", 245);

    /// <summary>
    /// In two seconds 46, 92 and 3 hertz all make whole turns (92, 184 and 6), so tone and tremolo
    /// meet their start again.
    /// </summary>
    [Asset("Sounds/Mechs/Hum")]
    static AudioClip Hum() => Recording.Loop("MechHum", 2,
        Saw(46).LowPass(320) + Sine(92).Tremolo(3, 0.3f) * 0.6f + Noise().BandPass(900, 0.8f) * 0.12f, loudness: 0.25f);

    /// <summary>
    /// The band sits on the fourth harmonic, 4 * 180 = 720.
    /// </summary>
    [Asset("Sounds/Mechs/Turn")]
    static AudioClip Turn() => Recording.Loop("MechTurn", 2, Saw(180).BandPass(720, 4) + Noise().BandPass(1500, 2) * 0.3f, loudness: 0.14f);

    [Asset("Sounds/Mechs/Roll")]
    static AudioClip Roll() =>
        Recording.Loop("MechRoll", 2, Saw(120).BandPass(480, 2) + Noise().LowPass(700).Tremolo(9, 0.3f) * 1.4f, loudness: 0.4f);

    [Asset("Sounds/Mechs/Jet")]
    static AudioClip Jet() =>
        Recording.Loop("MechJet", 2, Noise().LowPass(900).Tremolo(31, 0.3f) * 2 + Noise(2).BandPass(2600, 0.8f) * 0.5f, loudness: 0.4f);

    /// <summary>
    /// The clank starts at 0.8, just as the swell of the motor ends; move both together.
    /// </summary>
    [Asset("Sounds/Mechs/Servo")]
    static AudioClip Servo() => Recording.Once("MechServo", 1,
        Saw((140, 420)).BandPass(900, 3).Swell(0.1f, 0.8f) + Struck(0.12f, 190, 460, 880).At(0.8f) * 1.4f, loudness: 0.5f);

    [Asset("Sounds/Mechs/Launch")]
    static AudioClip Launch() => Recording.Once("MechLaunch", 2,
        Noise().LowPass((3800, 400)).Decay(0.7f) * 3 + Sine((120, 46)).Decay(0.4f) * 2, loudness: 0.9f);

    /// <summary>
    /// The struck tones follow the pitch by uneven factors: 74 gives about 303, 496, 688 and 1162,
    /// while the sine sinks from 74 to 37.
    /// </summary>
    static AudioClip Step(string name, float tone, int luck) => Recording.Once($"MechStep{name}", 0.7f,
        Sine((tone, tone * 0.5f)).Decay(0.2f) * 1.6f + Noise(luck).BandPass((1000, 300), 0.7f).Decay(0.18f) * 4
            + Struck(0.3f, tone * 4.1f, tone * 6.7f, tone * 9.3f, tone * 15.7f).At(0.02f), loudness: 0.8f);

    /// <summary>
    /// The band stays at three times the first pitch while the saw climbs through it: 210 rises to
    /// 336 under a band at 630.
    /// </summary>
    static AudioClip Leg(string name, float tone) =>
        Recording.Once($"Mech{name}", 0.5f, Saw((tone, tone * 1.6f)).BandPass(tone * 3, 4).Swell(0.08f, 0.4f), loudness: 0.16f);
}
