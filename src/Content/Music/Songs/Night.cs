/*
 * Composes four songs between 84 and 122 quarter notes a minute. The methods do not depend on one
 * another, but within each the order counts: a section has to exist before another is made from it
 * and before Form names it. What is heard first is decided by Form alone, so an intro can be
 * declared last and still open the song. Record then turns the finished Song into a clip.
 */
using static Content.Music.Band;
using static Content.Music.Drums;

namespace Content.Music;

/// <summary>For wet streets, neon signs and the last train.</summary>
static class Night
{
    [Asset("Music/05")]
    static AudioClip NeonTide()
    {
        var verse = new Section("Am | F | C | G | Am | F | C | G")
        {
            { Kick, "x...x...x...x..." }, { Clap, "....x.......x..." }, { Hat, "..x...x...x...x." },
            { SynthBass, "r.rrr.rrr.rrr.ro" }, { Pad, "x-------" }, { Sparkle, "rtfotfotrtfotfot" },
            {
                Lead,
                "1'-----7-5------- | 6-----5-3------- | 5--5--3-5---7--- | 4-----4-2------- | " +
                "1'--1'--7-1'------- | 3'-----2'-1'------- | 7--7--5-3---5--- | 2-----4-7-------"
            },
        };
        var chorus = new Section("F | G | Am | Am | F | G | C | E7")
        {
            { Kick, "x...x...x...x..." },
            { Snare, "....x.......x... | ....x.......x... | ....x.......x... | ....x.......xxxx" },
            { Clap, "....x.......x..." },
            { OpenHat, "..x...x...x...x." }, { Crash, "x............... | . | . | . | . | . | . | ." },
            { SynthBass, "rorororororororo" }, { Pad, "x-------" }, { Strings, "x-------" }, { Bells, "o.f.t.f." },
            {
                Lead,
                "3'--3'--2'-1'------- | 2'--2'--1'-7------- | 1'-----------..5- | 1'--2'--3'-5'------- | " +
                "3'---4'-3'-1'---..6- | 2'--2'--4'-2'------- | 3'--3'--2'-7------- | 7#-------2'-------"
            },
        };
        // Made from verse, so the chords come from there, and an edit to them is heard here too.
        // The Bells tune has four bars for eight chords; it suits both halves because Am, F, C, G
        // comes round twice.
        var calm = new Section(verse)
        {
            { Kick, "x..............." }, { Clap, "" }, { Lead, "" }, { Keys, "x---..x-" },
            { Bells, "5---3--- | 1'------- | 5---7--- | 4-------" },
        };
        var intro = new Section("Am | F | C | G")
        {
            { Sparkle, "rtfotfotrtfotfot" }, { Pad, "x-------" }, { Hat, ". | . | ..x...x...x...x." },
        };
        // The chord lines add up to 4 + 8 + 8 + 8 + 8 + 1 = 37 bars. At tempo 104 that is 37 * 4 *
        // 60 / 104, about 85 seconds, to which Song.Length adds the ringing time.
        return new Song("Neon Tide", "A minor", 104)
        {
            Room = 0.75f,
            Form = [intro, verse, chorus, calm, chorus, Close.On("Am")],
        }.Record();
    }

    [Asset("Music/06")]
    static AudioClip ThirdRail()
    {
        // Four bars of sixteen steps, half as long as the section that plays it. It fits either
        // half, as the chords of build are the same four bars twice.
        var hook = "5.5..5.3..4.5... | 1'.1'..7.6..5.3... | 5.5..5.7..5.3... | 4.4..3.2..7,..2..";
        var build = new Section("Fm7 | Dbmaj7 | Ab | Eb | Fm7 | Dbmaj7 | Ab | Eb")
        {
            { Kick, "x...x...x...x..." }, { Hat, "..x...x...x...x." }, { Shaker, "xgxgxgxgxgxgxgxg" },
            { SynthBass, "..r...r...r.r.o." }, { Piano, "x..x..x...x..x.." }, { Clap, ". | . | . | . | ....x.......x..." },
        };
        // Adds to the groove of build and gives Clap a line of its own with a fill in the fourth
        // bar. The dots keep the Strings out of the first half, so the second one grows.
        var drop = new Section(build)
        {
            { OpenHat, "..x...x...x...x." },
            { Clap, "....x.......x... | ....x.......x... | ....x.......x... | ....x..x.x..x.xx" },
            { Marimba, hook }, { Pad, "x-------" }, { Strings, ". | . | . | . | 1'------- | 1'------- | 7------- | 7---2'---" },
        };
        // C7 is held for two bars while the Snare goes from four hits to twelve. This tension
        // resolves in the Fm7 that opens the drop after it.
        var air = new Section("Dbmaj7 | Eb | Fm7 | Ab | Dbmaj7 | Eb | C7 | C7")
        {
            { Piano, "x---...." }, { Pad, "x-------" }, { SubBass, "r-------" },
            { Whistle, "5---3--- | 4---2--- | 1---3--- | 5------- | 6---5-3- | 4---7--- | 5------- | 7#-------" },
            { Snare, ". | . | . | . | . | . | x...x...x...x... | x.x.x.x.xxxxxxxx" },
        };
        return new Song("Third Rail", "F minor", 122)
        {
            Room = 0.5f,
            Form = [build, drop, air, drop, Close.On("Fm7")],
        }.Record();
    }

    [Asset("Music/07")]
    static AudioClip AfterTheRain()
    {
        // The chords are one round of four bars, played twice. Bass and Keys are written for one
        // round, while Picked has all eight bars because its tune goes on differently in the
        // second.
        var verse = new Section("Dm9 | G13 | Cmaj9 | Am7 | Dm9 | G13 | Cmaj9 | Am7")
        {
            { Kick, "x.....x..x......" }, { Snare, "....x.......x..g" }, { Hat, "x.xgx.x.x.xgx.xx" },
            { Bass, "r---.rf- | r---.rt- | r---.rf- | r--.f-s-" }, { Keys, "x---..x- | x---..x- | x------- | x---x---" },
            { Picked, "..6-1'-7- | 6---5-3- | 5-.35--- | 3---1--- | ..4-6-1'- | 7-.75-4- | 3-----2- | 3---5---" },
        };
        var bridge = new Section("Fmaj7 | Em7 | Dm7 | Cmaj7 | Fmaj7 | Em7 | Dm7 | G7sus4")
        {
            { Kick, "x.....x..x......" }, { Rim, "....x.......x..." }, { Hat, "x.xgx.x.x.xgx.xx" },
            { Shaker, "..x...x...x...x." },
            { Bass, "r---f---" }, { Keys, "x---..x-" }, { Pad, "x-------" },
            { Bells, "6---1'--- | 7---5--- | 4---6--- | 5-------" },
            { Whistle, ". | . | . | . | 6---1'-3'- | 2'---7--- | 1'---6--- | 5-------" },
        };
        var intro = new Section("Dm9 | G13")
        {
            { Keys, "x---..x-" }, { Hat, ". | x.xgx.x.x.xgx.xx" },
        };
        // With pairs of two sixteenths, the second sixteenth of a beat comes at 0.6 * 0.5 * 60 /
        // 84, about 0.214 seconds instead of 0.179. Eighths begin a pair and stay where they are,
        // so the swing is heard in the Hat but not in the Keys.
        return new Song("After the Rain", "C major", 84)
        {
            Swing = 0.6f, SwingPair = 0.5f, Room = 0.6f,
            Form = [intro, verse, bridge, verse, Close.On("Cmaj9")],
        }.Record();
    }

    [Asset("Music/08")]
    static AudioClip LastTrainHome()
    {
        var verse = new Section("Ebmaj7 | Cm7 | Abmaj7 | Bb | Ebmaj7 | Cm7 | Abmaj7 | Bb")
        {
            { Kick, "x.......x.x....." }, { Rim, "....x.......x..." }, { Shaker, "x.xgx.xgx.xgx.xg" },
            { Bass, "r---f-o-" }, { Pad, "x-------" }, { Picked, "r.f.o.t.f.o.t.f." },
            { Piano, "3---5-1'- | 7-6-5-3- | 4---6-1'- | 2'---7-5- | 3'---2'-1'- | 1'-7-6-5- | 6-5-4-3- | 2---5---" },
        };
        // The second round ends on Bb7 where the first has Bb. The added seventh pulls back to
        // Ebmaj7, with which the following verse begins.
        var bridge = new Section("Fm7 | Gm7 | Abmaj7 | Bb | Fm7 | Gm7 | Abmaj7 | Bb7")
        {
            { Kick, "x.......x.x....." },
            { Snare, "....x.......x... | ....x.......x... | ....x.......x... | ....x.......x.xx" },
            { Hat, "x.x.x.x.x.x.x.x." },
            { Bass, "r-.rf-o-" }, { Keys, "x---..x-" }, { Pad, "x-------" },
            { Strings, "4---6--- | 5---7--- | 6---1'--- | 7---2'--- | 4'---3'--- | 2'---7--- | 1'---6--- | 5-------" },
            { Bells, "..o...f." },
        };
        // Picked and Pad already play their lines from the verse, so the rest of the band joins a
        // pattern that is under way. Change them in both places.
        var intro = new Section("Ebmaj7 | Abmaj7")
        {
            { Picked, "r.f.o.t.f.o.t.f." }, { Pad, "x-------" },
        };
        return new Song("Last Train Home", "Eb major", 92)
        {
            Room = 0.8f,
            Form = [intro, verse, bridge, verse, Close.On("Ebmaj7")],
        }.Record();
    }
}
