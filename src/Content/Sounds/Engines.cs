using Content.Music;
using Engine.Sound.Synthesis;
using static Engine.Sound.Synthesis.Waves;

namespace Content.Sounds;

/// <summary>
/// Engines as loops at about 900 and 2250 turns a minute, each with the foot on the pedal and off it. Raise the pitch with the revs.
/// </summary>
static class Engines
{
    /// <summary>Turns of the fast loops for each of the slow ones.</summary>
    const float HighOverLow = 2.5f;

    /// <summary>Hertz. What is higher would hiss as soon as the revs raise it.</summary>
    const float Brightest = 4000;

    // How many times a second one of the cylinders fires, and how far the pedal is down, 0 to 1.
    [Asset("Sounds/Engines/SmallLowOn")] static AudioClip SmallLowOn() => Small("SmallLowOn", 30, 1);
    [Asset("Sounds/Engines/SmallLowOff")] static AudioClip SmallLowOff() => Small("SmallLowOff", 30, 0);
    [Asset("Sounds/Engines/SmallHighOn")] static AudioClip SmallHighOn() => Small("SmallHighOn", 30 * HighOverLow, 1);
    [Asset("Sounds/Engines/SmallHighOff")] static AudioClip SmallHighOff() => Small("SmallHighOff", 30 * HighOverLow, 0);

    [Asset("Sounds/Engines/SportLowOn")] static AudioClip SportLowOn() => Sport("SportLowOn", 40, 1);
    [Asset("Sounds/Engines/SportLowOff")] static AudioClip SportLowOff() => Sport("SportLowOff", 40, 0);
    [Asset("Sounds/Engines/SportHighOn")] static AudioClip SportHighOn() => Sport("SportHighOn", 40 * HighOverLow, 1);
    [Asset("Sounds/Engines/SportHighOff")] static AudioClip SportHighOff() => Sport("SportHighOff", 40 * HighOverLow, 0);

    [Asset("Sounds/Engines/HeavyLowOn")] static AudioClip HeavyLowOn() => Heavy("HeavyLowOn", 20, 1);
    [Asset("Sounds/Engines/HeavyLowOff")] static AudioClip HeavyLowOff() => Heavy("HeavyLowOff", 20, 0);
    [Asset("Sounds/Engines/HeavyHighOn")] static AudioClip HeavyHighOn() => Heavy("HeavyHighOn", 20 * HighOverLow, 1);
    [Asset("Sounds/Engines/HeavyHighOff")] static AudioClip HeavyHighOff() => Heavy("HeavyHighOff", 20 * HighOverLow, 0);

    [Asset("Sounds/Engines/BikeLowOn")] static AudioClip BikeLowOn() => Bike("BikeLowOn", 36, 1);
    [Asset("Sounds/Engines/BikeLowOff")] static AudioClip BikeLowOff() => Bike("BikeLowOff", 36, 0);
    [Asset("Sounds/Engines/BikeHighOn")] static AudioClip BikeHighOn() => Bike("BikeHighOn", 36 * HighOverLow, 1);
    [Asset("Sounds/Engines/BikeHighOff")] static AudioClip BikeHighOff() => Bike("BikeHighOff", 36 * HighOverLow, 0);

    /// <summary>Four even cylinders.</summary>
    static AudioClip Small(string name, float fires, float throttle) => Loop(name, throttle,
        Saw(fires).BandPass(fires * 4, 1.2f) * 1.6f
        + Saw(fires * 2).BandPass(fires * 9, 2) * (0.6f + throttle)
        + Square(fires / 2).BandPass(fires * 6, 2) * 0.7f
        + Noise().BandPass(fires * 26, 0.7f).Tremolo(fires, 0.9f) * (0.2f + 0.4f * throttle), fires * 90);

    /// <summary>Eight, with the uneven beat of a big one and a rasp above.</summary>
    static AudioClip Sport(string name, float fires, float throttle) => Loop(name, throttle,
        Saw(fires).BandPass(fires * 3, 1) * 1.8f
        + Saw(fires / 2).BandPass(fires * 2, 1.5f) * 1.3f
        + Saw(fires * 2).BandPass(fires * 7, 1.4f) * (0.7f + throttle * 1.3f)
        + Square(fires / 4).BandPass(fires * 5, 2) * 0.6f
        + Noise().BandPass(fires * 20, 0.8f).Tremolo(fires / 2, 0.8f) * (0.15f + 0.6f * throttle), fires * 110);

    /// <summary>A slow diesel that knocks.</summary>
    static AudioClip Heavy(string name, float fires, float throttle) => Loop(name, throttle,
        Saw(fires).BandPass(fires * 4, 0.9f) * 2
        + Square(fires / 2).BandPass(fires * 3, 1.4f) * 1.3f
        + Noise().BandPass(fires * 55, 1.4f).Tremolo(fires, 1) * (0.5f + 0.4f * throttle)
        + Noise(2).BandPass(fires * 90, 2).Tremolo(fires / 2, 1) * 0.35f, fires * 120);

    /// <summary>Two cylinders that take turns.</summary>
    static AudioClip Bike(string name, float fires, float throttle) => Loop(name, throttle,
        Square(fires / 2).BandPass(fires * 5, 1) * 1.6f
        + Saw(fires).BandPass(fires * 8, 1.3f) * (0.9f + throttle)
        + Saw(fires * 1.5f).BandPass(fires * 14, 2) * 0.8f
        + Noise().BandPass(fires * 30, 0.8f).Tremolo(fires, 1) * (0.2f + 0.5f * throttle), fires * 130);

    static AudioClip Loop(string name, float throttle, Tone tone, float brightness) => Recording.Loop(name, 2,
        Restless(tone.Drive(1 + throttle * 1.5f).LowPass(MathF.Min(brightness * (0.35f + 0.65f * throttle), Brightest)).HighPass(45)),
        loudness: 0.3f + 0.12f * throttle);

    /// <summary>No two turns are alike: the pitch wavers a little, and the loudness more. All of it fits the loop.</summary>
    static Tone Restless(Tone tone) => tone.Vibrato(1.5f, 0.16f, 0.01f).Vibrato(4, 0.07f, 0.01f).Tremolo(1.5f, 0.14f).Tremolo(5.5f, 0.2f);
}
