/*
 * Writes four driving songs and a slow menu version of one of them. Each method first builds its
 * sections, from a line of chords and a line of steps per instrument, then lists them in the Form
 * of a Song and calls Record, which gets the clip from SongShelf.Fetch. A section may be listed
 * twice or be the base of another, so an edit to it can be heard in several places. CometBay and
 * Overture share chords and melody through the two constants at the end.
 */
using static Content.Music.Band;
using static Content.Music.Drums;

namespace Content.Music;

/// <summary>For those who take the wall instead of the stairs.</summary>
static class Heroic
{
    [Asset("Music/09")]
    static AudioClip UpTheWall()
    {
        // A | parts the bars, and each line divides its bar by itself: sixteen steps for the drums
        // here, eight for Bass and Crunch. In the Solo an apostrophe belongs to the digit before
        // it and takes no step, so 1'--1'--7-5------- still counts sixteen.
        var verse = new Section("E5 | C5 | G5 | D5 | E5 | C5 | G5 | D5")
        {
            { Kick, "x.....x.x.x....." },
            { Snare, "....x.......x... | ....x.......x... | ....x.......x... | ....x.......xxxx" },
            { Hat, "x.x.x.x.x.x.x.x." },
            { Bass, "rrrrrrrr" }, { Crunch, "x-xxx-xx" },
            {
                Solo,
                "1'--1'--7-5------- | 6--6--5-3---1--- | 5--5--4-5---7--- | 4-----------..5- | " +
                "1'--1'--2'-3'------- | 3'--3'--2'-1'------- | 7--7--5-3---5--- | 4-------2-------"
            },
        };
        // The lone dots in the Crash line hold the empty bars. Without them the second hit would
        // not fall on bar five, where the chords start again from C.
        var chorus = new Section("C | D | Em | G | C | D | Em | Em")
        {
            { Kick, "x..x..x.x..x...." },
            { Snare, "....x.......x... | ....x.......x... | ....x.......x... | ....x..x.x.xxxxx" },
            { OpenHat, "x...x...x...x..." },
            { Crash, "x............... | . | . | . | x............... | . | . | ." }, { Bass, "rrrrrrfo" },
            { Crunch, "X-------" }, { Organ, "x-------" }, { Tambourine, "x.xxx.xxx.xxx.xx" },
            {
                Lead,
                "3'---3'-1'-6------- | 2'---2'-7-4------- | 1'--3'--1'-5------- | 5-----5-7------- | " +
                "3'--3'--5'-3'------- | 4'--4'--2'-7------- | 5'-------3'---1'--- | 1'-----------...."
            },
        };
        var intro = new Section("E5 | E5 | E5 | D5")
        {
            { Crunch, "x-xxx-xx" }, { Hat, "x...x...x...x..." }, { Snare, ". | . | . | x.x.x.x.xxxxxxxx" },
            { Kick, ". | . | x...x...x...x..." },
        };
        return new Song("Up the Wall", "E minor", 138)
        {
            Room = 0.3f,
            Form = [intro, verse, chorus, new(verse) { { Strings, "x-------" } }, chorus, Close.On("E5")],
        }.Record();
    }

    [Asset("Music/10")]
    static AudioClip Caped()
    {
        // Em and A share bar seven, so the line has eight bars like the Brass melody. A | between
        // them would make nine and push the final D past the melody's last bar.
        var fanfare = new Section("D | D | G | A | Bm | G | Em A | D")
        {
            { Kick, "x.......x......." }, { Snare, "x..gx.xxx..gx.xx" },
            { Tom, "x.......x....... | x.......x....... | x.......x....... | x...x...x.x.x.x." },
            { Bass, "r---r---" }, { Strings, "x-------" },
            { Brass, "5,.5,.1--- | 1.2.3--- | 4---6-4- | 5-----.. | 6-.65-3- | 4-.43-1- | 2---5--- | 1-----.." },
        };
        // Brass and Strings carry the same melody, written out twice. An edit to one has to be
        // made in the other as well, or they no longer play in unison.
        var flight = new Section("G | A | F#m | Bm | G | A | D | D")
        {
            { Kick, "x...x...x...x..." },
            { Snare, "....x.......x... | ....x.......x... | ....x.......x... | ....x...x.x.xxxx" },
            { Crash, "x............... | . | . | . | x............... | . | . | ." },
            { Hat, "x.x.x.x.x.x.x.x." }, { Bass, "rrrrffoo" }, { Pad, "x-------" }, { Sparkle, "rtfotfotrtfotfot" },
            {
                Brass,
                "6--6--4-6------- | 7--7--5-7---2'--- | 3'-----2'-7------- | 6-----7-1'---3'--- | " +
                "4'--4'--3'-2'---1'--- | 2'--2'--1'-7------- | 1'-----5-1'---3'--- | 1'-----------...."
            },
            {
                Strings,
                "6--6--4-6------- | 7--7--5-7---2'--- | 3'-----2'-7------- | 6-----7-1'---3'--- | " +
                "4'--4'--3'-2'---1'--- | 2'--2'--1'-7------- | 1'-----5-1'---3'--- | 1'-----------...."
            },
        };
        var hush = new Section("Bm | F#m | G | D | Em | Bm | G | A")
        {
            { Piano, "x---x---" }, { Pad, "x-------" }, { SubBass, "r-------" },
            { Whistle, "6---5-3- | 5------- | 4---3-1- | 3------- | 2---3-4- | 6------- | 1'---6--- | 5-------" },
            { Snare, ". | . | . | . | . | . | x..xx..xx..xx..x | x.x.x.x.xxxxxxxx" },
        };
        return new Song("Caped", "D major", 124)
        {
            Room = 0.8f,
            Form = [fanfare, flight, hush, flight, Close.On("D")],
        }.Record();
    }

    [Asset("Music/11")]
    static AudioClip RooftopChase()
    {
        // Has no tune of its own. The theme is made from it and adds one, so a change to this
        // groove is heard in four of the seven entries of Form.
        var run = new Section("Cm | Ab | Fm | G7 | Cm | Ab | Fm | G7")
        {
            { Kick, "x.........x....." },
            { Snare, "....x..g.g..x..g | ....x..g.g..x.g. | ....x..g.g..x..g | ....x..xg.x.x.xx" },
            { Hat, "x.x.x.x.x.x.x.x." }, { Shaker, "xgxgxgxgxgxgxgxg" },
            { SubBass, "r-----r-..r-f--- | r-----r-..r-o---" }, { Sparkle, "r.o.f.t.r.o.f.t." }, { Keys, "x.....x.....x..." },
        };
        // Chords and groove come from run, so the tune has to fit those eight bars. In bar four,
        // 7#, is one digit with two marks, and 5---7#,--- counts eight steps. Read in C minor it
        // is B, the third of the G7 beneath it; a plain 7 would be B flat.
        var theme = new Section(run)
        {
            { Strings, "5------- | 6---5-3- | 4------- | 5---7#,--- | 1'---7-5- | 6---3--- | 4-5-6-1'- | 7#-----5-" },
            { Pad, "x-------" }, { Crash, "x............... | . | . | . | . | . | . | ." },
        };
        // Kick and Snare repeat the lines of run, but this section is not made from it, as its
        // chords differ. Changes to the beat there have to be repeated here.
        var high = new Section("Ab | Bb | Cm | Cm | Ab | Bb | Fm | G7")
        {
            { Kick, "x.........x....." },
            { Snare, "....x..g.g..x..g | ....x..g.g..x.g. | ....x..g.g..x..g | ....x..xg.x.x.xx" },
            { OpenHat, "x...x...x...x..." },
            { SubBass, "r-----r-..r-f---" }, { Pad, "x-------" }, { Sparkle, "rtfotfotrtfotfot" },
            { Brass, "x.....x.........| x.....x...x....." },
            { Lead, "1'---6-1'- | 2'---7-4- | 3'------- | 3'-2'-1'-5- | 1'---3'-1'- | 2'---4'--- | 4'-3'-1'-6- | 7#---2'---" },
        };
        return new Song("Rooftop Chase", "C minor", 164)
        {
            Room = 0.5f,
            Form = [run, theme, high, run, theme, high, Close.On("Cm")],
        }.Record();
    }

    /// <summary>The game's own song: the city greets with it.</summary>
    [Asset("Music/12")]
    static AudioClip CometBay()
    {
        var verse = new Section("C | G/B | Am | F | C | G | F | F G")
        {
            { Kick, "x..x..x.x..x...." },
            { Snare, "....x.......x... | ....x.......x... | ....x.......x... | ....x.......x.xx" },
            { Hat, "x.xgx.xgx.xgx.xg" }, { Shaker, "..x...x...x...x." },
            { Bass, "r..r.r..f..r.o.." }, { Skank, "..x...x...x...xx" }, { Keys, "x--....x-......." },
            {
                Whistle,
                "1-2-3---5---3-2- | 2-----7,-2------- | 3-3-2-1-6,---1--- | 6,-----------.... | " +
                "1-2-3---5---3-5- | 7---5-4-5------- | 6-6-5-4---3-4--- | 4-----4-5-------"
            },
        };
        var chorus = new Section(ThemeChords)
        {
            { Kick, "x...x...x...x..." },
            { Snare, "....x.......x... | ....x.......x... | ....x.......x... | ....x..x.x..xxxx" },
            { Clap, "....x.......x..." },
            { OpenHat, "..x...x...x...x." }, { Tambourine, "xgxgxgxgxgxgxgxg" },
            { Crash, "x............... | . | . | . | . | . | . | ." },
            { Bass, "r.rrf.r.r.rrf.o." }, { Strum, "X.xxX.xx" }, { Pad, "x-------" }, { Sparkle, "rtfotfotrtfotfot" },
            { Lead, Theme }, { SteelPan, Theme }, { Brass, ". | . | . | ......X. | . | . | . | ..x.X..." },
        };
        var intro = new Section("F | G | Am | G")
        {
            { Strum, "X.xxX.xx" }, { Clap, "....x.......x..." }, { Kick, "x...x...x...x..." }, { Sparkle, "rtfotfotrtfotfot" },
            { Snare, ". | . | . | ........x.x.xxxx" },
        };
        // A SwingPair of 0.5 makes two sixteenths a pair, and Swing gives the first one 53 percent
        // of it. Song.Seconds(0.25) is then 0.53 * 0.5 * 60 / 116, about 0.137 seconds instead of
        // an even 0.129.
        return new Song("Comet Bay", "C major", 116)
        {
            Swing = 0.53f, SwingPair = 0.5f, Room = 0.45f,
            Form =
            [
                intro, chorus, verse, chorus, new(verse) { { Marimba, "..o.f.t." }, { Pad, "x-------" } }, chorus, Close.On("C"),
            ],
        }.Record();
    }

    /// <summary>The same melody late at night, for the first screen.</summary>
    [Asset("Menu/Theme")]
    static AudioClip Overture()
    {
        var first = new Section(ThemeChords)
        {
            { Piano, "x---x---" }, { Pad, "x-------" }, { Bells, "r.f.o.f." }, { Picked, Theme },
        };
        // Strings take over the Theme from Picked, which gets an accompanying pattern instead.
        var second = new Section(ThemeChords)
        {
            { Kick, "x.......x......." }, { Rim, "....x.......x..." }, { Shaker, "x.xgx.xgx.xgx.xg" }, { Bass, "r---f-o-" },
            { Keys, "x---..x-" }, { Pad, "x-------" }, { Strings, Theme }, { Picked, "r.f.o.t.f.o.t.f." },
        };
        var intro = new Section("F | C")
        {
            { Pad, "x-------" }, { Bells, "r.f.o.f." },
        };
        // GoesRound makes Length leave out the ringing time: 18 bars last 18 * 4 * 60 / 88, about
        // 49 seconds, and what still rings then is heard over the beginning. That is why no
        // Close.On follows; the last C leads straight back to the F of the intro.
        return new Song("Overture", "C major", 88) { Room = 0.85f, GoesRound = true, Form = [intro, first, second] }.Record();
    }

    /// <summary>
    /// Has to keep as many bars as Theme, which is eight. A change reaches the chorus of CometBay
    /// and two sections of Overture.
    /// </summary>
    const string ThemeChords = "F | G | Em | Am | F | G | C | C";
    /// <summary>
    /// Each bar is sixteen steps. The | at the end of the first half is needed, or bars four and
    /// five would run together where the strings are joined.
    /// </summary>
    const string Theme =
        "1'--1'--6-1'------- | 2'--2'--7-2'---5--- | 3'--3'--2'-1'---7--- | 1'-------..5-6-1'- | " +
        "4'--4'--3'-1'---6--- | 2'--2'--1'-2'------- | 1'--1'--2'-3'------- | 1'-----------....";
}
