/*
 * Mixes filtered waves and noise into loops for propeller, wind, rotor and jet, each handed to
 * Recording.Loop with its length and loudness. A tremolo must swing a whole number of times within
 * the length, or the seam is heard.
 */
using Engine.Sound.Synthesis;
using static Engine.Sound.Synthesis.Waves;

namespace Content.Sounds;

/// <summary>What flies, as loops; raise the pitch with the revs.</summary>
static class Aircraft
{
    /// <summary>Six cylinders behind two blades.</summary>
    [Asset("Sounds/Aircraft/Propeller")]
    static AudioClip Propeller() => Recording.Loop("Propeller", 2,
        (Saw(44).BandPass(170, 1) * 1.6f + Saw(22).BandPass(95, 1.4f) * 1.4f + Square(66).BandPass(420, 2) * 0.5f
            + Noise().BandPass(900, 0.7f).Tremolo(44, 0.9f) * 0.4f).Drive(1.8f).LowPass(2600).HighPass(40), loudness: 0.42f);

    /// <summary>
    /// The slow gusts fit: 0.75 swings a second make 3 in 4 seconds.
    /// </summary>
    [Asset("Sounds/Aircraft/Wind")]
    static AudioClip Wind() => Recording.Loop("Wind", 4,
        (Noise(3).BandPass(700, 0.8f) + Noise(4).BandPass(1500, 1.2f).Tremolo(0.75f, 0.5f) * 0.5f).HighPass(120), loudness: 0.35f);

    /// <summary>Four blades that beat the air.</summary>
    [Asset("Sounds/Aircraft/Rotor")]
    static AudioClip Rotor() => Recording.Loop("Rotor", 2,
        (Noise().BandPass(140, 1).Tremolo(12, 1) * 2.6f + Noise(2).BandPass(620, 0.9f).Tremolo(12, 0.95f) * 0.8f
            + Saw(180).BandPass(900, 3) * 0.16f).Drive(1.5f).LowPass(3000).HighPass(35), loudness: 0.45f);

    /// <summary>
    /// The whine is the third overtone of the saw, 3 * 620 = 1860, picked out by the narrow band at
    /// 1850.
    /// </summary>
    [Asset("Sounds/Aircraft/Jet")]
    static AudioClip Jet() => Recording.Loop("Jet", 3,
        (Noise().BandPass(420, 0.6f) * 1.4f + Noise(2).BandPass(2300, 3) * 0.5f + Saw(620).BandPass(1850, 6) * 0.25f).LowPass(5200)
            .HighPass(60), loudness: 0.4f);
}
