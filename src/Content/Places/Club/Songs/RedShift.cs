/*
 * Writes the fastest song of the club, in A minor at 138 beats a minute. The sections away, faster
 * and light build on each other by copying, so what is changed in away reaches all three; still
 * stands apart and prepares light. Form ends with light twice before the close. Its eight entries
 * up to there line up with the eight moods in Repertoire.All.
 */
using Content.Music;
using static Content.Music.Band;
using static Content.Music.Drums;
using static Content.Places.Club.Songs.ClubBand;

namespace Content.Places.Club.Songs;

/// <summary>Everything moves away from everything, faster and faster: arms in the air, eyes closed.</summary>
static class RedShift
{
    public static Song Write()
    {
        var away = new Section("Am | F | C | G | Am | F | C | G")
        {
            { Kick, "x...x...x...x..." }, { Boom, "x...x...x...x..." }, { Sizzle, "..x...x...x...x." }, { SynthBass, "..rr..rr..rr..rr" },
            { Crash, "x............... | . | . | . | . | . | . | ." },
        };
        var faster = new Section(away)
        {
            { Clap, "....x.......x..." }, { Hat, "xgxxxgxxxgxxxgxx" }, { Sparkle, "rtfotfotrtfotfot" }, { Stab, "x..x..x...x..x.." },
        };
        // The Snare has four strokes a bar, then eight, then twelve, and stops with Rise one beat
        // before the end. Kick and Boom are silent for that whole bar, so light comes in with its
        // louder X after a gap. E7 leads back to its first chord, Am.
        var still = new Section("F | G | Am | C | F | G | E7 | E7")
        {
            { Kick, LastBarOff }, { Boom, LastBarOff },
            { Pad, "x-------" },
            { Strings, "6---1'--- | 7---2'--- | 1'---3'--- | 5'------- | 4'---3'--- | 2'---7--- | 2'------- | 7#-------" },
            { Bells, "..f.o.t." }, { Rise, ". | . | . | . | x------- | -------- | -------- | ------.." },
            { Snare, ". | . | . | . | x...x...x...x... | x...x...x...x... | x.x.x.x.x.x.x.x. | xxxxxxxxxxxx...." },
        };
        // Kick and Boom are already here through faster and are named again with X for x. The
        // Strings write four bars, one each for Am, F, C and G, which come round twice.
        var light = new Section(faster)
        {
            { Kick, "X...X...X...X..." }, { Boom, "X...X...X...X..." }, { Pad, "x-------" },
            { Strings, "3'------- | 1'------- | 5'------- | 2'-------" },
            {
                Lead,
                "5'-----3'-1'---3'--- | 4'-----3'-1'---6--- | 5'-----3'-1'---5--- | 2'-----7-5------- | " +
                "5'-----3'-1'---3'--- | 6'-----5'-4'---1'--- | 3'-----5'-7'---5'--- | 5'-------2'-------"
            },
        };
        return new("Red Shift", "A minor", 138)
        {
            Room = 0.7f, Loudness = -10.5f, Form = [away, faster, still, light, away, faster, light, light, Close.On("Am")],
        };
    }
}
