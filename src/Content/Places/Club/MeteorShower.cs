/*
 * Writes the club's tune as patterns of steps and records it into a clip. Sections are built from
 * chords or from an earlier section with more parts laid on, and the song then strings them
 * together in the order of its form. A section has eight bars of four beats, which makes the 32 of
 * PartBeats. Moods goes along with the form entry by entry, so a change in the number or order of
 * sections needs the same change there.
 */
using Content.Clips;
using Content.Music;
using static Content.Music.Band;
using static Content.Music.Drums;
using static Content.Places.Club.Songs.ClubBand;

namespace Content.Places.Club;

/// <summary>The tune of the club. It goes round all night.</summary>
static class MeteorShower
{
    /// <summary>Beats of a part in which the tune keeps its mood.</summary>
    public const int PartBeats = 32;

    /// <summary>
    /// One number for the tune and the dance clips, whose playing speed InTime scales by the ratio
    /// of the beat's tempo to theirs.
    /// </summary>
    public const float Tempo = Clips.Dancing.Tempo;

    /// <summary>How wild each part is, 0 to 1; full power comes with a bang.</summary>
    public static readonly float[] Moods = [0.5f, 0.65f, 0.8f, 0.2f, 0.4f, 1, 1, 0.6f];

    /// <summary>
    /// Eight bars of 16 steps, split by bars. A mark after a digit belongs to that note and takes
    /// no step of its own, which matters when counting.
    /// </summary>
    const string Hook =
        "5..5..5.4..3..1. | 6..6..5.4..3..4. | 5..5..5.7..1'..7. | 5-----4-2------- | " +
        "1'..1'..1'.7..5..4. | 6..6..5.4..3..4. | 5..5..7.1'..2'..3'. | 2'-----7-4-------";

    const string Chords = "Dm | Bb | F | C | Dm | Bb | F | C";

    [Asset("Club/MeteorShower")]
    static AudioClip Record()
    {
        var start = new Section(Chords)
        {
            { Kick, "x...x...x...x..." }, { Boom, "x...x...x...x..." }, { Sizzle, "..x...x...x...x." },
            { Shaker, "xgxgxgxgxgxgxgxg" }, { SynthBass, "..r...r...r.r.o." },
            { Crash, "x............... | . | . | . | . | . | . | ." },
        };
        var groove = new Section(start)
        {
            { Clap, "....x.......x..." }, { Stab, "x..x..x...x..x.." }, { SynthBass, "..rr..rr..rr..ro" },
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
        // Tension grows by doubling: the snare enters in the fifth bar with 4 strokes, has 8 in
        // the seventh and 12 in the last. Kick rests for that whole last bar, and snare, clap and
        // rise are silent on its final beat, so the drop lands after a gap.
        var build = new Section("Bb | C | Dm | Dm | Bb | C | A7 | A7")
        {
            { Pad, "x-------" }, { Stab, "x..x..x...x..x.." }, { Sparkle, "rtfotfotrtfotfot" },
            { Rise, "x------- | -------- | -------- | -------- | -------- | -------- | -------- | ------.." },
            { Kick, "x...x...x...x... | x...x...x...x... | x...x...x...x... | x...x...x...x... | " +
                "x...x...x...x... | x...x...x...x... | x.x.x.x.x.x.x.x. | ." },
            { Clap, ". | . | . | . | ....x.......x... | ....x.......x... | x...x...x...x... | x.x.x.x.x......." },
            { Snare, ". | . | . | . | x...x...x...x... | x...x...x...x... | x.x.x.x.x.x.x.x. | xxxxxxxxxxxx...." },
        };
        var drop = new Section(Chords)
        {
            { Kick, "X...X...X...X..." }, { Boom, "X...X...X...X..." }, { Clap, "....X.......X..." },
            { Sizzle, "..X...X...X...X." }, { Hat, "xgxxxgxxxgxxxgxx" }, { Tambourine, "xgxgxgxgxgxgxgxg" },
            { Crash, "X............... | . | . | . | x............... | . | . | ." },
            { SynthBass, "..rr..rr..rr..ro" }, { SubBass, "..r-..r-..r-..r-" }, { Stab, "X..x..X...X..x.." }, { Pad, "x-------" },
            { Lead, Hook }, { Bells, Hook },
        };
        // Keeps the drop going at the same mood of 1, with snare fills in the fourth and eighth
        // bars.
        var peak = new Section(drop)
        {
            { Strings, "5'--- | 3'--- | 3'--- | 2'--- | 1'--- | 1'--- | 3'--- | 2'---" }, { Sparkle, "rtfotfotrtfotfot" },
            { Snare, ". | . | . | ........x.x.xxxx | . | . | . | x.x.x.x.xxxxxxxx" },
        };
        // These eight entries pair with Moods: calm is the fourth and has 0.2, drop and peak have
        // 1. The groove returns at the end and leads back to the start.
        return new Song("Meteor Shower", "D minor", Tempo)
        {
            Room = 0.4f, Loudness = -10.5f, GoesRound = true, Form = [start, groove, theme, calm, build, drop, peak, groove],
        }.Record();
    }
}
