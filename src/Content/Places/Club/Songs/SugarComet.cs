/*
 * Writes a disco song in G major at 120 beats a minute. The section verse copies start and gives
 * the tune to the Marimba, chorus moves it to the Lead, and air thins the band out before the
 * second round. Form holds six entries before the close, one for each mood in Repertoire.All.
 */
using Content.Music;
using static Content.Music.Band;
using static Content.Music.Drums;
using static Content.Places.Club.Songs.ClubBand;

namespace Content.Places.Club.Songs;

/// <summary>Disco with a sweet tooth: strings that run up, a bass that jumps, and a tune for the way home.</summary>
static class SugarComet
{
    /// <summary>
    /// One bar for each chord that verse takes from start, sixteen steps each. It ends on 7 over D,
    /// not at rest on the key note, and so leads on into chorus.
    /// </summary>
    const string Tune =
        "5..5..6.5...3... | 5..5..6.7...5... | 1'..7..6.5...6... | 6-----5-2------- | " +
        "5..5..6.5...3... | 5..5..6.7...1'... | 3'..2'..1'.6...5... | 2'-----1'-7-------";

    public static Song Write()
    {
        var start = new Section("G | Em | C | D | G | Em | C | D")
        {
            { Kick, "x...x...x...x..." }, { Boom, "x...x...x...x..." }, { Sizzle, "..x...x...x...x." },
            { Bass, "r.o.r.o.r.o.r.oo" }, { Skank, "..x...x...x..x.." },
            { Crash, "x............... | . | . | . | . | . | . | ." },
        };
        var verse = new Section(start)
        {
            { Clap, "....x.......x..." }, { Tambourine, "xgxgxgxgxgxgxgxg" }, { Marimba, Tune }, { Keys, "x---..x-" },
        };
        // Patterns of different lengths run side by side: the Clap varies every second bar, the
        // Brass every fourth, and Strings and Lead are written out for all eight. Each length
        // divides eight, so they end together.
        var chorus = new Section("C | D | Bm | Em | C | D | G | G7")
        {
            { Kick, "X...X...X...X..." }, { Boom, "x...x...x...x..." }, { Clap, "....x.......x... | ....x.......x.xx" },
            { Sizzle, "..x...x...x...x." }, { Tambourine, "xgxgxgxgxgxgxgxg" }, { Bass, "r.o.r.o.r.o.r.oo" }, { Skank, "x.xx.xx.x.xx.xx." },
            { Strings, "1'---3'--- | 2'---4'--- | 5'---2'--- | 3'------- | 1'---3'--- | 2'---4'--- | 5'------- | 5'---2'---" },
            {
                Lead,
                "3'..3'..1'.3'...5'... | 4'..4'..2'.4'...2'... | 2'..2'..7.2'...5'... | 3'-----2'-1'------- | " +
                "3'..3'..1'.3'...5'... | 4'..4'..2'.4'...6'... | 5'-----3'-1'------- | 5-----1'-2'-------"
            },
            { Brass, "......x. | ......x. | ......x. | ..x.x..." },
        };
        // Rise and Clap stay silent for six bars, written as single dots, and build up in the last
        // two. Rise lets go a beat before the end while the Clap goes on to the last step, from
        // two strokes in bar seven to eight in bar eight.
        var air = new Section("Em | Bm | C | G | Em | Bm | C | D")
        {
            { Kick, "x...x...x...x..." }, { Boom, "x...x...x...x..." }, { Shaker, "xgxgxgxgxgxgxgxg" }, { Pad, "x-------" },
            { SubBass, "r-------" }, { Bells, "..f.o.t." },
            { Whistle, "1'---7-6- | 5---3-2- | 3---5--- | 2------- | 1'---7-6- | 5---3-2- | 3---6--- | 7---2'---" },
            { Rise, ". | . | . | . | . | . | x------- | ------.." },
            { Clap, ". | . | . | . | . | . | ....x.......x... | x...x...x.x.xxxx" },
        };
        // The second verse is a copy made on the spot, so its Brass is not heard in the first. The
        // six sections are 48 bars or 192 beats, which makes 96 seconds before the close.
        return new("Sugar Comet", "G major", 120)
        {
            Room = 0.35f, Loudness = -11, Form = [start, verse, chorus, air, new(verse) { { Brass, "......x." } }, chorus, Close.On("G")],
        };
    }
}
