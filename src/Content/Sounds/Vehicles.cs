using Engine.Sound.Synthesis;
using static Engine.Sound.Synthesis.Waves;

namespace Content.Sounds;

/// <summary>Loops whose pitch follows the speed.</summary>
static class Vehicles
{
    /// <summary>A small four-cylinder engine at about 900 turns a minute; raise the pitch with the revs.</summary>
    [Asset("Sounds/Vehicles/Engine")]
    static AudioClip Motor() => Recording.Loop("Engine", 2,
        (Saw(30).BandPass(130, 1.2f) * 1.6f
        + Saw(60).BandPass(260, 2) * 1.2f
        + Square(15).BandPass(190, 2) * 0.8f
        + Saw(30).BandPass(620, 2) * 0.8f
        + Noise().BandPass(800, 0.7f).Tremolo(30, 0.9f) * 0.5f).Drive(1.5f).LowPass(2500).HighPass(60),
        loudness: 0.5f);

    [Asset("Sounds/Vehicles/WheelRoll")]
    static AudioClip WheelRoll() => Recording.Loop("WheelRoll", 2,
        Noise().LowPass(420).Tremolo(6, 0.25f) * 2
        + Noise(2).BandPass(1300, 0.8f) * 0.35f
        + Crackle(90).BandPass(900, 2) * 1.5f,
        loudness: 0.35f);
}
