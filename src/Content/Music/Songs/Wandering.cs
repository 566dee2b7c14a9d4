/*
 * Writes two songs as bars of text: a section pairs chords with a line per instrument, and a song
 * plays its sections in the order of Form. A section built from another starts with its chords and
 * lines, then adds or replaces some, so an edit to the first reaches its copies. A line shorter
 * than its section starts over.
 */
using static Content.Music.Band;
using static Content.Music.Drums;

namespace Content.Music;

/// <summary>For days on which nothing has to be saved.</summary>
static class Wandering
{
    [Asset("Music/13")]
    static AudioClip LanternStreet()
    {
        const string chords = "G7 | G7 | G7 | G7 | C7 | C7 | G7 | G7 | D7 | C7 | G7 | D7";
        // The organ's two bars and the rim's four both fit evenly into the twelve; the melodies
        // below spell out all twelve.
        var band = new Section(chords)
        {
            { Kick, "x...x..." }, { Snare, "..x...x." }, { Hat, "x.xxx.xx" }, { Bass, "rtfs" },
            { Organ, "x---...x | x-------" }, { Rim, ". | . | . | ......xx" },
        };
        var guitar = new Section(band)
        {
            {
                Solo,
                "..1.3b-3. | 5-3b-1--- | ..5-6-5- | 3b-1-.... | ..1.3b-1. | 4-3b-1--- | " +
                "..5-6-5- | 3-1-.... | 5-.54-.. | 4-.43b-1- | 1---3b-3- | 5---...."
            },
            { Tambourine, "..x...x." },
        };
        // Built from the band and not from the guitar, so solo and tambourine rest here.
        var piano = new Section(band)
        {
            {
                Piano,
                "..5-3b-1- | 3-5-6--- | 1'-6-5-3- | 1---.... | ..1'-7-6- | 4-3b-1--- | " +
                "5-6-1'-6- | 5---.... | 2'-1'-6-5- | 4-3b-4-6- | 5-3-1--- | 2---5---"
            },
            { Brass, "......x. | . | . | ....x.x." },
        };
        return new Song("Lantern Street", "G mixolydian", 124)
        {
            Swing = 0.65f, Room = 0.4f,
            Form = [guitar, piano, guitar, Close.On("G7")],
        }.Record();
    }

    [Asset("Music/14")]
    static AudioClip HarbourLights()
    {
        // With three beats to the bar, three signs last a beat each and six last half a beat.
        var verse = new Section("G | Em | C | D | G | Em | C | D | G | Bm | C | G | Am | D | G | G")
        {
            { Bass, "r--" }, { Strum, ".xx" }, { Shaker, "x.xgxg" }, { Rim, "..x.x." },
            {
                Picked,
                "3---5- | 1'---7- | 6---4- | 5----- | 3---5- | 1'-2'-3'- | 1'---6- | 7----- | " +
                "5---7- | 6---5- | 4---6- | 5---3- | 4---2- | 1---7,- | 1----- | ......"
            },
        };
        // The strings take over the verse's tune, and the picked line becomes one bar of root,
        // fifth and third that repeats under all sixteen chords.
        var swell = new Section(verse)
        {
            { Picked, "r.f.t." }, { Pad, "x--" },
            {
                Strings,
                "3---5- | 1'---7- | 6---4- | 5----- | 3---5- | 1'-2'-3'- | 1'---6- | 7----- | " +
                "5---7- | 6---5- | 4---6- | 5---3- | 4---2- | 1---7,- | 1----- | ......"
            },
        };
        var intro = new Section("G | C | G | D")
        {
            { Strum, ".xx" }, { Bass, "r--" }, { Shaker, "x.xgxg" },
        };
        return new Song("Harbour Lights", "G major", 126)
        {
            Beats = 3, Room = 0.7f,
            Form = [intro, verse, swell, Close.On("G")],
        }.Record();
    }
}
