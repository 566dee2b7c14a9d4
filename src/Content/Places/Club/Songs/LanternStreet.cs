/*
 * Writes a street party song in F major at 106 beats a minute. The section verse is start with the
 * tune on top, while chorus and night have chords and parts of their own. Form plays verse and
 * chorus twice and then closes on F. Repertoire.All holds six moods in the same order as the six
 * entries before the close.
 */
using Content.Music;
using static Content.Music.Band;
using static Content.Music.Drums;
using static Content.Places.Club.Songs.ClubBand;

namespace Content.Places.Club.Songs;

/// <summary>A street party on a warm evening, with drums of steel and somebody who whistles.</summary>
static class LanternStreet
{
    /// <summary>
    /// Eight bars for the eight chords of start, each of sixteen steps. The third adds up as 8 + 4
    /// + 2 + 2: 7..5..7. then 2'--- then 2'- then 7-. A bar that comes out longer or shorter no
    /// longer fits the drums below it.
    /// </summary>
    const string Tune =
        "5..3..5.1'------- | 6..4..6.1'------- | 7..5..7.2'---2'-7- | 1'-----5-3------- | " +
        "3'..1'..3'.5'------- | 4'..1'..4'.6'------- | 5'..4'..2'.7---2'--- | 1'-------........";

    public static Song Write()
    {
        // The Bass spells out four bars because F, Bb, C, F comes twice; its third bar differs
        // where the chord is C.
        var start = new Section("F | Bb | C | F | F | Bb | C | F")
        {
            { Kick, "x...x...x...x..." }, { Boom, "x...x...x...x..." }, { Shaker, "xgxgxgxgxgxgxgxg" },
            { Conga, "..x...x...x...xx" }, { HighConga, "x..x....x..x...." },
            { Marimba, "..xx..x..xx...x." }, { Bass, "r--f--o- | r--f--o- | r--f--s- | r--f--r-" },
        };
        var verse = new Section(start) { { SteelPan, Tune }, { Rim, "...x..x....x..x." } };
        // The tune passes to the Brass, and the SteelPan goes over to a running figure. C7 at the
        // end pulls towards F, on which the song closes after the second chorus.
        var chorus = new Section("Dm | Bb | F | C | Dm | Bb | C | C7")
        {
            { Kick, "X...X...X...X..." }, { Boom, "x...x...x...x..." }, { Clap, "....x.......x..." }, { Shaker, "xgxgxgxgxgxgxgxg" },
            { Conga, "..x...x...x...xx" }, { HighConga, "x..x....x..x...." }, { Bass, "r..rf.o. | r..rf.o." }, { Strum, "x.xx.xxx" },
            {
                Brass,
                "1'..1'..1'.6------- | 4'..4'..4'.1'------- | 3'..3'..3'.1'------- | 2'---7---5------- | " +
                "1'..1'..1'.6------- | 4'..4'..4'.6'------- | 5'---4'---2'------- | 7-.7-.7-........ "
            },
            { SteelPan, "r.f.o.f.r.f.o.f." },
        };
        // Most parts here are written in eight steps a bar, each half a beat, so a Whistle note
        // such as 6--- lasts two beats, about 1.13 seconds.
        var night = new Section("Bb | C | Am | Dm | Bb | C | F | F7")
        {
            { Kick, "x...x...x...x..." }, { Boom, "x...x...x...x..." }, { Rim, "....x.......x..." }, { Shaker, "..x...x." },
            { Skank, "..x...x." }, { Bass, "r-------" },
            { Whistle, "6---4--- | 5---7--- | 5---3--- | 6------- | 1'---6--- | 2'---7--- | 1'------- | 3'-------" },
            { Bells, "..t.f.o." },
        };
        return new("Lantern Street", "F major", 106)
        {
            Room = 0.4f, Loudness = -11.5f, Form = [start, verse, chorus, night, verse, chorus, Close.On("F")],
        };
    }
}
