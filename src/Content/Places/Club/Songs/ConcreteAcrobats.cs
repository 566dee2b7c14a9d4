/*
 * Writes the score of a breakdance song in E minor at 110 beats a minute. Write builds four
 * sections of eight bars, toprock as a copy of cypher with more parts, and Form puts them in
 * playing order. Repertoire.All calls Write while it is initialised and pairs the score with six
 * moods, one for each entry of Form before the close.
 */
using Content.Music;
using static Content.Music.Band;
using static Content.Music.Drums;
using static Content.Places.Club.Songs.ClubBand;

namespace Content.Places.Club.Songs;

/// <summary>For those who spin on their heads: a machine with a sense of humour, and no beat left out.</summary>
static class ConcreteAcrobats
{
    public static Song Write()
    {
        var cypher = new Section("Em7 | Em7 | A7 | Em7 | Em7 | Em7 | A7 | B7")
        {
            { Kick, "X...x...X...x..." }, { Boom, "x...x...x...x..." }, { Snare, "....X.......X..g" }, { Hat, "x.xxx.xxx.xxx.xx" },
            { SynthBass, "..r.r..o..r.s.o. | ..r.r..o..f.s.o." },
        };
        // Takes its chords from cypher as well as its parts, so a change there is heard here too.
        // A Marimba bar has sixteen steps, and the mark ' is none of them: 4.4.6..4..1'.6.4. is
        // seventeen characters long and still fills the bar.
        var toprock = new Section(cypher)
        {
            { Stab, "x.....x....x.... | ......x..x.x...." }, { Clap, "....x.......x..." },
            {
                Marimba,
                "1.1.3..1..4.3.1. | 1.1.3..5..4.3.1. | 4.4.6..4..1'.6.4. | 1-------........ | " +
                "1.1.3..1..4.3.1. | 1.1.3..5..4.3.1. | 4.4.6..4..1'.6.4. | 2-------........"
            },
        };
        var floor = new Section("C | D | Em | Em | C | D | B7 | B7")
        {
            { Kick, "X...X...X...X..." }, { Boom, "X...X...X...X..." }, { Clap, "....X.......X..." }, { Snare, "....x..g.g..x.xx" },
            { Sizzle, "..x...x...x...x." }, { SynthBass, "..rr..ro..rr..ro" }, { Crunch, "x..x..x...x..x.." },
            { Crash, "x............... | . | . | . | x............... | . | . | ." },
            {
                Lead,
                "3'.3'..1'.3'..6..1'.. | 4'.4'..2'.4'..7..2'.. | 5'..4'..3'.1'..7..5. | 1'-------........ | " +
                "3'.3'..1'.3'..6..1'.. | 4'.4'..2'.4'..7..2'.. | 5'..5'..4'.2'..2'..7. | 7#-------5-------"
            },
        };
        // Rise is one x held across the bar lines, 30 of 32 half beats or about 8.2 seconds. Its
        // sound stretches the sweep over the time it is held, so a second x would begin the climb
        // anew.
        var freeze = new Section("Em7 | Em7 | Em7 | Em7 | A7 | A7 | B7 | B7")
        {
            { Kick, "x...x...x...x..." }, { Boom, "x...x...x...x..." }, { Conga, "x.x..xx.x.x..xxx" }, { Rim, "..x..x....x..x.." },
            { Sparkle, "rtfotfotrtfotfot" }, { Rise, ". | . | . | . | x------- | -------- | -------- | ------.." },
            { Snare, ". | . | . | . | . | . | x...x...x...x... | x.x.x.x.xxxxxxxx" },
        };
        return new("Concrete Acrobats", "E minor", 110)
        {
            Room = 0.3f, Loudness = -10.5f, Form = [cypher, toprock, floor, freeze, toprock, floor, Close.On("Em")],
        };
    }
}
