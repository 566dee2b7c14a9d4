/*
 * Describes each instrument as a function from a note's pitch and length to its sound, with its
 * place in the mix set beside it. A sound is layered from waves, then filtered and driven, and
 * shaped in time towards the end of the chain; the order matters, since a filter before Drive does
 * not sound like one after it. Instruments that ignore the length die away by themselves or are
 * cut to a fixed one. Where Held is called, Ringing is larger than its last number, so raise both
 * together.
 */
using Engine.Sound.Synthesis;
using static Content.Music.Touches;
using static Engine.Sound.Synthesis.Waves;

namespace Content.Music;

/// <summary>Everyone who plays notes.</summary>
static class Band
{
    // Low
    public static readonly Instrument Bass = new("Bass", 33, (hertz, seconds) =>
        (Pluck(hertz, 1.6f, 0.45f).LowPass(1300) * 1.1f + Sine(hertz) * 0.4f).Drive(1.5f).Attack(0.004f).Held(seconds, 0.07f))
        { Level = -22, Echo = 0.02f, Ringing = 0.12f };

    /// <summary>
    /// The square is a little sharp: at 110 Hz it has 110.44, so it drifts slowly against the saw.
    /// The sine joins after the low-pass, so the bottom stays while the filter closes from 1500 to
    /// 260.
    /// </summary>
    public static readonly Instrument SynthBass = new("Synth bass", 33, (hertz, seconds) =>
        (((Saw(hertz) + Waves.Square(hertz * 1.004f) * 0.6f) * 0.5f).LowPass((1500, 260, 0.22f), 1.4f) + Sine(hertz) * 0.6f)
            .Drive(1.3f).Attack(0.004f).Held(seconds, 0.05f))
        { Level = -21, Echo = 0, Ringing = 0.1f, Ducks = 0.45f };

    /// <summary>
    /// The pitch falls onto the note, for 55 Hz from 88, which gives the start a thump. The octave
    /// above is added after Drive and so stays undistorted.
    /// </summary>
    public static readonly Instrument SubBass = new("Sub", 33, (hertz, seconds) =>
        (Sine((hertz * 1.6f, hertz, 0.05f)).Drive(1.8f) + Sine(hertz * 2) * 0.12f).Attack(0.004f).Held(seconds, 0.16f))
        { Level = -23, Echo = 0, Ringing = 0.25f, Ducks = 0.3f };

    // Chords
    public static readonly Instrument Keys = new("Electric piano", 53, (hertz, seconds) =>
        (Bell(hertz, 1, 1.5f, 0.9f).Decay(3.2f) + Bell(hertz * 2, 7, 0.5f, 0.12f).Decay(0.35f) * 0.16f)
            .Tremolo(4.6f, 0.22f).Attack(0.003f).Held(seconds, 0.22f))
        { Level = -26, Pan = -0.22f, Width = 0.011f, Echo = 0.22f, Ringing = 0.35f, Ducks = 0.15f, Strum = 0.004f };

    /// <summary>
    /// The overtones lie ever further above whole multiples, as on stiff strings: for 220 Hz the
    /// sixth is 1326.6, not 1320. The noise is the hammer's knock, and keeps to 2400 whatever the
    /// key.
    /// </summary>
    public static readonly Instrument Piano = new("Piano", 53, (hertz, seconds) =>
        (Struck(3.4f, hertz, hertz * 2.001f, hertz * 3.004f, hertz * 4.01f, hertz * 5.02f, hertz * 6.03f)
        + Noise().BandPass(2400, 1).Decay(0.03f) * 0.12f)
            .LowPass((6500, 1800, 0.8f)).Attack(0.002f).Held(seconds, 0.18f))
        { Level = -25, Pan = 0.12f, Width = 0.008f, Echo = 0.2f, Ringing = 0.3f, Strum = 0.004f };

    /// <summary>
    /// The last sine sounds an octave below the note. Vibrato and tremolo share the rate of 6.1, so
    /// pitch and loudness sway together; change both or neither.
    /// </summary>
    public static readonly Instrument Organ = new("Organ", 53, (hertz, seconds) =>
        (Sine(hertz) + Sine(hertz * 2) * 0.6f + Sine(hertz * 3) * 0.32f + Sine(hertz * 4) * 0.16f + Sine(hertz * 0.5f) * 0.4f)
            .Vibrato(6.1f, 0.12f, 0.01f).Tremolo(6.1f, 0.2f).Attack(0.008f).Held(seconds, 0.05f))
        { Level = -28, Pan = -0.3f, Width = 0.01f, Echo = 0.18f, Ringing = 0.1f };

    /// <summary>
    /// Swells over 0.45, so it is for long chords: a short note is let go before it is fully there.
    /// It ducks the most of all here.
    /// </summary>
    public static readonly Instrument Pad = new("Pad", 53, (hertz, seconds) =>
        Many(hertz, 9, each => Saw(each)).LowPass(1100).Attack(0.45f).Held(seconds, 0.9f))
        { Level = -31, Width = 0.016f, Echo = 0.45f, Ringing = 1.3f, Ducks = 0.55f };

    /// <summary>
    /// Built like the pad, but brighter and quicker to speak. The high-pass at 180 leaves the low
    /// end to the basses.
    /// </summary>
    public static readonly Instrument Strings = new("Strings", 55, (hertz, seconds) =>
        Many(hertz, 7, each => Saw(each)).LowPass(2600).HighPass(180).Vibrato(5.3f, 0.14f).Attack(0.12f).Held(seconds, 0.35f))
        { Level = -29, Pan = 0.25f, Width = 0.014f, Echo = 0.4f, Ringing = 0.5f, Ducks = 0.2f };

    /// <summary>
    /// The filter opens from 700 to 3800, the other way round from the synth bass, so each note
    /// brightens as it is blown.
    /// </summary>
    public static readonly Instrument Brass = new("Brass", 55, (hertz, seconds) =>
        Many(hertz, 5, each => Saw(each)).LowPass((700, 3800, 0.07f), 0.9f).Drive(1.2f).Attack(0.014f).Held(seconds, 0.08f))
        { Level = -26, Pan = 0.18f, Width = 0.009f, Echo = 0.22f, Ringing = 0.15f };

    /// <summary>
    /// Boost at 215 stands for the guitar's wooden body. Its Strum of 0.013 is the widest here,
    /// against 0.004 to 0.006 elsewhere, and its Pan mirrors the skank guitar's.
    /// </summary>
    public static readonly Instrument Strum = new("Guitar", 52, (hertz, seconds) =>
        Pluck(hertz, 2, 0.55f).Boost(215, 0.6f).HighPass(150).Held(seconds, 0.06f))
        { Level = -27, Pan = 0.42f, Width = 0.007f, Echo = 0.14f, Ringing = 0.15f, Strum = 0.013f };

    /// <summary>Short and dry on the weak beats.</summary>
    public static readonly Instrument Skank = new("Skank guitar", 57, (hertz, _) =>
        Pluck(hertz, 0.5f, 0.7f).HighPass(320).Held(0.05f, 0.05f))
        { Level = -28, Pan = -0.42f, Echo = 0.16f, Ringing = 0.15f, Strum = 0.006f };

    // Single notes
    public static readonly Instrument Picked = new("Picked guitar", 57, (hertz, _) =>
        Pluck(hertz, 2.2f, 0.5f).Boost(215, 0.6f).LowPass(5200))
        { Level = -26, Pan = -0.32f, Echo = 0.25f, Ringing = 1.2f };

    /// <summary>
    /// Decay comes on top of Held, so even a long note fades like a plucked one.
    /// </summary>
    public static readonly Instrument Sparkle = new("Sparkle", 65, (hertz, seconds) =>
        Many(hertz, 8, each => Waves.Square(each)).LowPass((4200, 900, 0.16f), 1.2f)
            .Decay(0.7f).Attack(0.002f).Held(seconds, 0.12f))
        { Level = -31, Pan = 0.38f, Width = 0.013f, Echo = 0.4f, Ringing = 0.25f, Ducks = 0.2f };

    /// <summary>
    /// Overtones at 3.93 and 9.2 are no whole multiples, which makes it sound like a struck bar;
    /// the higher one is, the sooner it is gone.
    /// </summary>
    public static readonly Instrument Marimba = new("Marimba", 65, (hertz, _) =>
        (Sine(hertz).Decay(0.75f) + Sine(hertz * 3.93f).Decay(0.12f) * 0.35f + Sine(hertz * 9.2f).Decay(0.04f) * 0.12f)
            .Attack(0.001f))
        { Level = -25, Pan = 0.28f, Echo = 0.24f, Ringing = 0.7f };

    /// <summary>A drum of steel with singing dents.</summary>
    public static readonly Instrument SteelPan = new("Steel pan", 57, (hertz, _) =>
        (Sine(hertz).Decay(0.9f) + Sine(hertz * 2.003f).Decay(0.8f) * 0.55f
        + Sine(hertz * 3.01f).Decay(0.35f) * 0.3f + Sine(hertz * 4.1f).Decay(0.16f) * 0.18f)
            .Tremolo(7, 0.12f).Attack(0.003f))
        { Level = -24, Pan = 0.1f, Width = 0.006f, Echo = 0.28f, Ringing = 0.8f };

    /// <summary>
    /// Without Held the length of the note changes nothing: Decay alone ends it. Ringing and Echo
    /// are the largest here.
    /// </summary>
    public static readonly Instrument Bells = new("Bells", 72, (hertz, _) =>
        Bell(hertz, 3.5f, 1.2f, 0.5f).Decay(1.8f).Attack(0.002f))
        { Level = -30, Pan = -0.35f, Width = 0.012f, Echo = 0.5f, Ringing = 1.6f };

    /// <summary>
    /// Each layer has its own filter, but the vibrato comes after the sum, so that both bend as one
    /// voice.
    /// </summary>
    public static readonly Instrument Lead = new("Lead", 57, (hertz, seconds) =>
        (Many(hertz, 6, each => Saw(each)).LowPass(3000, 1.1f) * 0.8f + Waves.Square(hertz).LowPass(2200) * 0.25f)
            .Vibrato(5.6f, 0.22f, 0.3f).Attack(0.012f).Held(seconds, 0.14f))
        { Level = -23, Echo = 0.3f, Ringing = 0.25f };

    /// <summary>
    /// Slides up into the note, for 1000 Hz from 970. The band of noise is centred on the pitch, so
    /// the breath follows the tune.
    /// </summary>
    public static readonly Instrument Whistle = new("Whistle", 67, (hertz, seconds) =>
        (Sine((hertz * 0.97f, hertz, 0.05f)) + Sine(hertz * 2) * 0.06f + Noise().BandPass(hertz, 12) * 0.25f)
            .Vibrato(5.4f, 0.25f, 0.25f).Attack(0.03f).Held(seconds, 0.1f))
        { Level = -25, Pan = -0.08f, Echo = 0.38f, Ringing = 0.2f };

    /// <summary>An overdriven guitar that sings.</summary>
    public static readonly Instrument Solo = new("Solo guitar", 64, (hertz, seconds) =>
        (Pluck(hertz, 5, 0.8f) * 3 + Saw(hertz) * 0.25f).HighPass(160).Drive(2.6f).LowPass(3400)
            .Vibrato(5.2f, 0.28f, 0.35f).Attack(0.004f).Held(seconds, 0.12f))
        { Level = -24, Pan = 0.08f, Echo = 0.3f, Ringing = 0.25f };

    /// <summary>Two strings through a hot amplifier; best with open chords.</summary>
    public static readonly Instrument Crunch = new("Crunch guitar", 40, (hertz, seconds) =>
        (Pluck(hertz, 3, 0.75f) * 2.4f).HighPass(90).Drive(3.2f).LowPass(3800).Boost(900, 0.5f, 1.2f).Held(seconds, 0.05f))
        { Level = -26, Pan = -0.35f, Width = 0.013f, Echo = 0.1f, Ringing = 0.12f };
}
