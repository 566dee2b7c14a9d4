/*
 * Writes the slowest song of the club, in C major at 94 beats a minute. The section verse lays
 * drums, SubBass and a Whistle tune over a copy of start; chorus and space have chords of their
 * own. Form returns to chorus after space and closes on Cmaj7. There are five entries before the
 * close, and five moods for them in Repertoire.All.
 */
using Content.Music;
using static Content.Music.Band;
using static Content.Music.Drums;
using static Content.Places.Club.Songs.ClubBand;

namespace Content.Places.Club.Songs;

/// <summary>For two: wide chords, bells in the distance, and all the time in the world.</summary>
static class SlowOrbit
{
    public static Song Write()
    {
        var start = new Section("Cmaj7 | Em7 | Am7 | Fmaj7 | Cmaj7 | Em7 | Am7 | Fmaj7")
        {
            { Kick, "x...x...x...x..." }, { Boom, "x...x...x...x..." }, { Shaker, "..x...x...x...x." },
            { Keys, "x---..x-" }, { Pad, "x-------" }, { Bells, "..f.o.t. | ..s.o.f." },
        };
        // The Whistle changes notes with the chords that start passes on, one bar to each chord,
        // so new chords there call for a new tune here.
        var verse = new Section(start)
        {
            { Snare, "....x.......x..." }, { Hat, "x.xgx.xgx.xgx.xg" }, { SubBass, "r----.f- | r----.o-" },
            {
                Whistle,
                "3---5--- | 7---5--- | 6-5-3--- | 1---3--- | 3---5--- | 7---2'--- | 1'-7-6--- | 5-------"
            },
        };
        var chorus = new Section("F | G | Em | Am | F | G | C | C")
        {
            { Kick, "X...x...X...x..." }, { Boom, "x...x...x...x..." }, { Clap, "....x.......x..." }, { Hat, "x.xgx.xgx.xgx.xg" },
            { SubBass, "r--r..f- | r--r..o-" }, { Pad, "x-------" }, { Sparkle, "rtfotfotrtfotfot" },
            {
                Lead,
                "1'-----6-4---6--- | 2'-----7-5---7--- | 7-----5-3---5--- | 1'------------- .. | " +
                "4'-----3'-1'---6--- | 5'-----4'-2'---7--- | 3'------------- .. | 2'---1'---5-------"
            },
            { Strings, "6------- | 7------- | 5------- | 6------- | 1'------- | 2'------- | 3'------- | 5'-------" },
        };
        // The Bells write four bars for eight. Their fourth, 7, meets Em7 the first time and G the
        // second, and the note B belongs to both chords. Rise is held for seven beats, about 4.5
        // seconds, and lets go one beat before chorus.
        var space = new Section("Am7 | G | Fmaj7 | Em7 | Am7 | G | Fmaj7 | G")
        {
            { Kick, "x...x...x...x..." }, { Boom, "x...x...x...x..." }, { Rim, "....x.......x..x" },
            { Piano, "x---..x- | x-------" }, { SubBass, "r-------" },
            { Picked, "r.f.o.t.f.o.t.f." }, { Bells, "3'---1'--- | 2'---7--- | 1'---6--- | 7-------" },
            { Rise, ". | . | . | . | . | . | x------- | ------.." },
        };
        // At this tempo two beats last 1.28 seconds, so symbols come at least 1.22 seconds apart.
        return new("Slow Orbit", "C major", 94)
        {
            Room = 0.8f, Loudness = -12, Form = [start, verse, chorus, space, chorus, Close.On("Cmaj7")],
        };
    }
}
