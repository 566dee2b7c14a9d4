using Content.Clips;
using Content.Music;
using Engine.Sound.Synthesis;
using static Content.Music.Band;
using static Content.Music.Drums;
using static Engine.Sound.Synthesis.Waves;

namespace Content.Places.Club;

/// <summary>The tune of the club. It goes round all night.</summary>
static class MeteorShower
{
    /// <summary>Beats of a part in which the tune keeps its mood.</summary>
    public const int PartBeats = 32;

    /// <summary>How wild each part is, 0 to 1; full power comes with a bang.</summary>
    public static readonly float[] Moods = [0.5f, 0.65f, 0.8f, 0.2f, 0.4f, 1, 1, 0.6f];

    /// <summary>Felt more than heard.</summary>
    static readonly Instrument thump = new("Thump", 60, (_, _) => (Sine((120, 46, 0.07f)).Decay(0.34f) * 1.4f).Drive(1.6f))
        { IsDrum = true, Ringing = 0.36f, Level = -21, Echo = 0 };

    /// <summary>Sizzles between the beats, louder than a radio could bear.</summary>
    static readonly Instrument sizzle = new("Sizzle", 60, (_, _) => Noise(7).HighPass(6200).Decay(0.24f))
        { IsDrum = true, Ringing = 0.26f, Level = -28, Pan = 0.15f, Width = 0.006f, Echo = 0.05f };

    /// <summary>Wind that rises for as long as it is held.</summary>
    static readonly Instrument rise = new("Rise", 60, (_, seconds) =>
        (Noise(12).BandPass((500, 7000, seconds), 1.2f) + Saw((110, 440, seconds)).HighPass(300) * 0.12f).Attack(seconds))
        { IsDrum = true, Ringing = 0.1f, Level = -31, Width = 0.012f, Echo = 0.35f };

    /// <summary>Short and bright, three against two.</summary>
    static readonly Instrument stab = new("Stab", 57, (hertz, seconds) =>
        Touches.Many(hertz, 11, each => Saw(each)).LowPass((5200, 700, 0.2f), 1.1f).Attack(0.003f).Held(seconds, 0.08f))
        { Level = -25, Width = 0.012f, Echo = 0.26f, Ringing = 0.15f, Ducks = 0.35f };

    const string Hook =
        "5..5..5.4..3..1. | 6..6..5.4..3..4. | 5..5..5.7..1'..7. | 5-----4-2------- | " +
        "1'..1'..1'.7..5..4. | 6..6..5.4..3..4. | 5..5..7.1'..2'..3'. | 2'-----7-4-------";

    const string Chords = "Dm | Bb | F | C | Dm | Bb | F | C";

    [Asset("Club/MeteorShower")]
    static AudioClip Record()
    {
        var start = new Section(Chords)
        {
            { Kick, "x...x...x...x..." }, { thump, "x...x...x...x..." }, { sizzle, "..x...x...x...x." },
            { Shaker, "xgxgxgxgxgxgxgxg" }, { SynthBass, "..r...r...r.r.o." },
            { Crash, "x............... | . | . | . | . | . | . | ." },
        };
        var groove = new Section(start)
        {
            { Clap, "....x.......x..." }, { stab, "x..x..x...x..x.." }, { SynthBass, "..rr..rr..rr..ro" },
        };
        var theme = new Section(groove)
        {
            { Marimba, Hook }, { Sparkle, "rtfotfotrtfotfot" }, { Clap, "....x.......x... | . | . | ....x..x.x..x.xx" },
        };
        var calm = new Section("Bb | C | Dm | F | Bb | C | Dm | A7")
        {
            { Pad, "x-------" }, { SubBass, "r-------" }, { Piano, "x..x..x--------." }, { Bells, "..f.o.t." },
            { Whistle, "3'---2'-1'- | 2'---7--- | 1'---7-5- | 5------- | 3'---4'-3'- | 2'---4'--- | 4'-3'-2'-1'- | 7#-------" },
        };
        var build = new Section("Bb | C | Dm | Dm | Bb | C | A7 | A7")
        {
            { Pad, "x-------" }, { stab, "x..x..x...x..x.." }, { Sparkle, "rtfotfotrtfotfot" },
            { rise, "x------- | -------- | -------- | -------- | -------- | -------- | -------- | ------.." },
            { Kick, "x...x...x...x... | x...x...x...x... | x...x...x...x... | x...x...x...x... | " +
                "x...x...x...x... | x...x...x...x... | x.x.x.x.x.x.x.x. | ." },
            { Clap, ". | . | . | . | ....x.......x... | ....x.......x... | x...x...x...x... | x.x.x.x.x......." },
            { Snare, ". | . | . | . | x...x...x...x... | x...x...x...x... | x.x.x.x.x.x.x.x. | xxxxxxxxxxxx...." },
        };
        var drop = new Section(Chords)
        {
            { Kick, "X...X...X...X..." }, { thump, "X...X...X...X..." }, { Clap, "....X.......X..." },
            { sizzle, "..X...X...X...X." }, { Hat, "xgxxxgxxxgxxxgxx" }, { Tambourine, "xgxgxgxgxgxgxgxg" },
            { Crash, "X............... | . | . | . | x............... | . | . | ." },
            { SynthBass, "..rr..rr..rr..ro" }, { SubBass, "..r-..r-..r-..r-" }, { stab, "X..x..X...X..x.." }, { Pad, "x-------" },
            { Lead, Hook }, { Bells, Hook },
        };
        var peak = new Section(drop)
        {
            { Strings, "5'--- | 3'--- | 3'--- | 2'--- | 1'--- | 1'--- | 3'--- | 2'---" }, { Sparkle, "rtfotfotrtfotfot" },
            { Snare, ". | . | . | ........x.x.xxxx | . | . | . | x.x.x.x.xxxxxxxx" },
        };
        return new Song("Meteor Shower", "D minor", Dancing.Tempo)
        {
            Room = 0.4f, Loudness = -10.5f, GoesRound = true, Form = [start, groove, theme, calm, build, drop, peak, groove],
        }.Record();
    }
}
