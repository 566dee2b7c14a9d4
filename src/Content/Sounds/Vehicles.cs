using Content.Music;
using Engine.Sound.Synthesis;
using static Engine.Sound.Synthesis.Waves;

namespace Content.Sounds;

/// <summary>All that one hears of vehicles. The loops of engines and wheels get their pitch from the speed.</summary>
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

    /// <summary>Oil under pressure lifts something heavy.</summary>
    [Asset("Sounds/Vehicles/Hydraulics")]
    static AudioClip Hydraulics() => Recording.Loop("Hydraulics", 2,
        Saw(92).BandPass(420, 2.5f) * 0.9f
        + Saw(184).BandPass(950, 3).Tremolo(9, 0.3f) * 0.4f
        + Noise().BandPass(2400, 1.2f) * 0.2f,
        loudness: 0.35f);

    [Asset("Sounds/Vehicles/Rubbish")]
    static AudioClip Rubbish() => Recording.Loop("Rubbish", 3,
        Noise().LowPass(500).Tremolo(7, 0.8f) * 1.6f
        + Crackle(70).BandPass(900, 3) * 6
        + Crackle(25, seed: 5).BandPass(2600, 6) * 5,
        loudness: 0.45f);

    [Asset("Sounds/Vehicles/WheelRoll")]
    static AudioClip WheelRoll() => Recording.Loop("WheelRoll", 2,
        Noise().LowPass(420).Tremolo(6, 0.25f) * 2
        + Noise(2).BandPass(1300, 0.8f) * 0.35f
        + Crackle(90).BandPass(900, 2) * 1.5f,
        loudness: 0.35f);

    [Asset("Sounds/Vehicles/SoftRoll")]
    static AudioClip SoftRoll() => Recording.Loop("SoftRoll", 2,
        Noise().LowPass(260).Tremolo(5, 0.4f) * 2
        + Crackle(320).BandPass(1700, 1.2f) * 1.6f,
        loudness: 0.35f);

    /// <summary>Rubber that slides on asphalt.</summary>
    [Asset("Sounds/Vehicles/Squeal")]
    static AudioClip Squeal() => Recording.Loop("Squeal", 2,
        Saw(620).BandPass(1250, 6).Tremolo(17, 0.25f) * 1.2f
        + Saw(655).BandPass(1310, 7).Tremolo(11, 0.3f)
        + Noise().BandPass(1500, 5) * 2.2f
        + Noise(2).BandPass(2600, 2) * 0.5f,
        loudness: 0.45f);

    /// <summary>Steel wheels on steel rails, with the beat of the joints.</summary>
    [Asset("Sounds/Vehicles/Train")]
    static AudioClip Train() => Recording.Loop("Train", 2,
        Noise().LowPass(180).Tremolo(2, 0.6f) * 3
        + Noise(2).BandPass(700, 1).Tremolo(4, 0.8f) * 0.8f
        + Noise(3).BandPass(2300, 5) * 0.3f
        + Crackle(24).BandPass(420, 2) * 1.5f,
        loudness: 0.5f);

    [Asset("Sounds/Vehicles/TrainWhistle")]
    static AudioClip TrainWhistle() => Recording.Once("TrainWhistle", 1.4f,
        (Saw(311).BandPass(620, 1.5f) + Saw(370).BandPass(740, 1.5f) + Saw(466).BandPass(930, 1.5f) + Noise().BandPass(1400, 2) * 0.2f)
        .Attack(0.06f).Held(1.1f, 0.15f), loudness: 0.5f);

    /// <summary>A blow, sheet metal that folds and rings, and glass that falls out after it.</summary>
    [Asset("Sounds/Vehicles/Crash")]
    static AudioClip Crash() => Recording.Once("Crash", 1.7f,
        (Sine((105, 46)).Decay(0.3f) * 1.4f + Noise().BandPass((1500, 500, 0.2f), 0.6f).Decay(0.35f) * 4).Drive(1.8f)
        + Sheet(1, 0) + Sheet(1.19f, 0.06f) * 0.7f + Sheet(0.83f, 0.13f) * 0.5f
        + Crackle(260).BandPass(1500, 1.4f).Decay(0.6f) * 5
        + (Struck(0.3f, 2650, 4120, 5800) * 0.4f + Struck(0.25f, 3280, 4970).At(0.11f) * 0.3f
            + Crackle(70, seed: 4).BandPass(4400, 12).Swell(0.08f, 1.1f) * 14).At(0.28f));

    /// <summary>Its tones ring equally long, other than those of a bell.</summary>
    static Tone Sheet(float size, float at) => (Sine(415 * size).Decay(0.8f) + Sine(690 * size).Decay(0.9f) * 0.9f
        + Sine(1130 * size).Decay(0.8f) * 0.8f + Sine(1790 * size).Decay(0.7f) * 0.6f + Sine(2870 * size).Decay(0.5f) * 0.4f).At(at) * 0.5f;

    [Asset("Sounds/Vehicles/Horn")]
    static AudioClip Horn() => Recording.Once("Horn", 0.7f,
        (Square(392).LowPass(2600) + Square(494).LowPass(2600) + Saw(392).BandPass(1600, 2)).Attack(0.015f)
            .Held(0.6f, 0.05f), loudness: 0.6f);

    [Asset("Sounds/Vehicles/DoorOpen")]
    static AudioClip DoorOpen() => Recording.Once("DoorOpen", 0.4f,
        Struck(0.08f, 640, 1480, 2650) + Noise().BandPass(1900, 1).Decay(0.05f)
        + Struck(0.12f, 310, 720).At(0.09f) * 0.8f + Noise(2).BandPass(700, 0.7f).Swell(0.1f, 0.36f) * 0.25f, loudness: 0.5f);

    [Asset("Sounds/Vehicles/DoorClose")]
    static AudioClip DoorClose() => Recording.Once("DoorClose", 0.45f,
        Sine((125, 70)).Decay(0.12f) * 1.2f + Noise().BandPass((900, 420, 0.1f), 0.7f).Decay(0.14f) * 4
        + Struck(0.14f, 330, 610, 1150).At(0.012f) * 0.9f, loudness: 0.65f);

    /// <summary>High and low in turn. The first comes again, for the end of a loop runs into its start.</summary>
    [Asset("Sounds/Vehicles/Siren")]
    static AudioClip Siren() => Recording.Loop("Siren", 2,
        (Horns(830, 0) + Horns(622, 1) + Horns(830, 2)).Drive(1.3f).LowPass(3600), loudness: 0.5f);

    /// <summary>For a second; the next one takes over without a gap.</summary>
    static Tone Horns(float hertz, float at) =>
        (Saw(hertz).BandPass(hertz * 2, 0.8f) + Square(hertz) * 0.4f).Attack(0.01f).Held(0.995f, 0.015f).At(at);

    /// <summary>A bicycle: its chain and thin tyres.</summary>
    [Asset("Sounds/Vehicles/Freewheel")]
    static AudioClip Freewheel() => Recording.Loop("Freewheel", 2,
        Noise().BandPass(3400, 3).Tremolo(18, 1) * 1.4f + Noise(2).LowPass(500) * 0.9f + Crackle(40).BandPass(2600, 3), loudness: 0.3f);

    /// <summary>Electric motors below a gyroboard.</summary>
    [Asset("Sounds/Vehicles/GyroHum")]
    static AudioClip GyroHum() => Recording.Loop("GyroHum", 2,
        Saw(180).BandPass(540, 2) + Triangle(360) * 0.5f + Noise().BandPass(900, 0.8f) * 0.5f, loudness: 0.3f);

    /// <summary>Small hard wheels on asphalt.</summary>
    [Asset("Sounds/Vehicles/BoardRoll")]
    static AudioClip BoardRoll() => Recording.Loop("BoardRoll", 2,
        Noise().BandPass(720, 0.7f).Tremolo(23, 0.3f) * 1.6f + Noise(2).BandPass(2300, 1) * 0.5f + Crackle(60).BandPass(1500, 2) * 1.4f,
        loudness: 0.35f);

    [Asset("Sounds/Vehicles/BoardJump")]
    static AudioClip BoardJump() => Recording.Once("BoardJump", 0.3f,
        Struck(0.07f, 420, 980, 1900) + Noise().BandPass(1400, 0.8f).Decay(0.03f) * 1.2f, loudness: 0.5f);

    [Asset("Sounds/Vehicles/BoardLand")]
    static AudioClip BoardLand() => Recording.Once("BoardLand", 0.35f,
        Struck(0.08f, 260, 610, 1240) * 1.2f + Noise().LowPass(900).Decay(0.05f) * 1.6f + Struck(0.05f, 300, 700).At(0.05f) * 0.7f,
        loudness: 0.55f);

    [Asset("Sounds/Vehicles/BoardCrash")]
    static AudioClip BoardCrash() => Recording.Once("BoardCrash", 0.7f,
        Struck(0.09f, 330, 790, 1500) + Struck(0.07f, 410, 900).At(0.16f) * 0.8f + Struck(0.06f, 380, 860).At(0.3f) * 0.6f
        + Noise().BandPass(1100, 0.6f).Decay(0.12f), loudness: 0.55f);

    /// <summary>Eight beats of a song, as walls of steel and glass let them through.</summary>
    [Asset("Sounds/Vehicles/CabinMusic")]
    static AudioClip CabinMusic()
    {
        const float Beat = 0.5f;
        float[] bass = [55, 55, 65.4f, 55, 49, 49, 65.4f, 73.4f];
        var song = Noise().LowPass(90) * 0.02f;
        // The first beat comes again, for the end of a loop runs into its start.
        for (var beat = 0; beat <= bass.Length; beat++)
            song = song + Sine((110, 46)).Decay(0.09f).At(beat * Beat) * 1.4f + Saw(bass[beat % bass.Length]).LowPass(190).Decay(0.16f)
                .At((beat + 0.5f) * Beat);
        return Recording.Loop("CabinMusic", bass.Length * Beat, song.LowPass(260), loudness: 0.4f);
    }
}
