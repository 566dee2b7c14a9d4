/*
 * Writes a big band song in G minor at 114 beats a minute. The section band copies start and adds
 * Brass, Organ and Conga; shout and drums have their own chords. Form comes back to band and shout
 * after the drums, as the same objects, so an edit to either changes both of its turns.
 * Repertoire.All gives a mood to each of the six entries before the close.
 */
using Content.Music;
using static Content.Music.Band;
using static Content.Music.Drums;
using static Content.Places.Club.Songs.ClubBand;

namespace Content.Places.Club.Songs;

/// <summary>Ten people on a stage for six, all of them in white suits, and none of them can stand still.</summary>
static class MidnightBrass
{
    public static Song Write()
    {
        var start = new Section("Gm7 | C7 | Gm7 | C7 | Gm7 | C7 | Eb | D7")
        {
            { Kick, "x...x...x...x..." }, { Boom, "x...x...x...x..." }, { Hat, "x.xgx.xgx.xgx.xx" }, { Snare, "....x..g.g..x..g" },
            { Bass, "r..r.r..f.s.o... | r..r.r..s.f.t..." },
            { Skank, "..x...x...x..xx." },
        };
        // Spaces inside a bar only help the eye: 1'..1'..3'.1'..... .. has eight steps before its
        // last note and eight from there on. The second bar rests for ten steps and then leads
        // into the third.
        var band = new Section(start)
        {
            { Brass, "1'..1'..3'.1'..... .. | ..........5.5.7. | 1'..1'..3'.4'..... .. | 5'-----4'-3'------- | " +
                "1'..1'..3'.1'..... .. | ..........5.5.7. | 3'..3'..3'.1'..1'.6.. | 7#-------2'-------" },
            { Organ, "x---..x-" }, { Conga, "..x...x...x...xx" },
        };
        var shout = new Section("Eb | F | Gm | Gm | Eb | F | D7 | D7")
        {
            { Kick, "X...X...X...X..." }, { Boom, "x...x...x...x..." }, { Clap, "....x.......x..." }, { Tambourine, "x.xxx.xxx.xxx.xx" },
            { Bass, "r.o.r.o.r.o.r.oo" }, { Strum, "x.xx.xxx" }, { Crash, "x............... | . | . | . | x............... | . | . | ." },
            { Brass, "X.....X. | X.....X. | ..X...X. | X......." },
            {
                Lead,
                "3'..3'..1'.6..... .. | 4'..4'..2'.7..... .. | 5'..4'..3'.1'..3'..1'. | 5'-------........ | " +
                "3'..3'..1'.6..... .. | 4'..4'..2'.7..... .. | 5'-----4'-2'------- | 7#-----2'-5-------"
            },
        };
        // The Solo ties a note over a bar line: 1'- ends bar two and ---- opens bar three, six
        // half beats or about 1.6 seconds in all. The Tom waits until the second half of bar
        // eight, to lead back into band.
        var drums = new Section("Gm7 | Gm7 | C7 | C7 | Gm7 | Gm7 | D7 | D7")
        {
            { Kick, "x...x...x...x..." }, { Boom, "x...x...x...x..." }, { Conga, "x.x..xx.x.x..xxx" },
            { HighConga, "..xx.x..x.xx.x.." }, { Shaker, "xgxgxgxgxgxgxgxg" },
            { Bass, "r-------" }, { Solo, ". | ..5.7.1'- | ---- .... | ..3'.1'.5- | 5------- | ..7.1'.3'- | 5'------- | 4'-2'-7#---" },
            { Tom, ". | . | . | . | . | . | . | ........x.x.xxxx" },
        };
        // The name does more than show: with .wav it is the file that SongFolder looks for and
        // records, and Economy.PriceOf takes it for the price.
        return new("Midnight Brass", "G minor", 114)
        {
            Room = 0.35f, Loudness = -11, Form = [start, band, shout, drums, band, shout, Close.On("Gm")],
        };
    }
}
