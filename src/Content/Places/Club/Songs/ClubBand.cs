using Content.Music;
using Engine.Sound.Synthesis;
using static Engine.Sound.Synthesis.Waves;

namespace Content.Places.Club.Songs;

/// <summary>Who plays in the club only: louder and deeper than a radio could bear.</summary>
static class ClubBand
{
    /// <summary>For drums on every beat: all hold their breath in the last bar.</summary>
    public const string LastBarOff =
        "x...x...x...x... | x...x...x...x... | x...x...x...x... | x...x...x...x... | " +
        "x...x...x...x... | x...x...x...x... | x...x...x...x... | .";

    /// <summary>Felt more than heard, and deeper than any bass: by it the symbols of the dancing game know the beat.</summary>
    public static readonly Instrument Boom = new("Boom", 60, (_, _) => (Sine((110, 40, 0.05f)).Decay(0.34f) * 1.4f).Drive(1.6f))
        { IsDrum = true, Ringing = 0.36f, Level = -21, Echo = 0 };

    /// <summary>Between the beats.</summary>
    public static readonly Instrument Sizzle = new("Sizzle", 60, (_, _) => Noise(7).HighPass(6200).Decay(0.24f))
        { IsDrum = true, Ringing = 0.26f, Level = -28, Pan = 0.15f, Width = 0.006f, Echo = 0.05f };

    /// <summary>Wind that rises for as long as it is held.</summary>
    public static readonly Instrument Rise = new("Rise", 60, (_, seconds) =>
        (Noise(12).BandPass((500, 7000, seconds), 1.2f) + Saw((110, 440, seconds)).HighPass(300) * 0.12f).Attack(seconds))
        { IsDrum = true, Ringing = 0.1f, Level = -31, Width = 0.012f, Echo = 0.35f };

    /// <summary>Short and bright, three against two.</summary>
    public static readonly Instrument Stab = new("Stab", 57, (hertz, seconds) =>
        Touches.Many(hertz, 11, each => Saw(each)).LowPass((5200, 700, 0.2f), 1.1f).Attack(0.003f).Held(seconds, 0.08f))
        { Level = -25, Width = 0.012f, Echo = 0.26f, Ringing = 0.15f, Ducks = 0.35f };
}
