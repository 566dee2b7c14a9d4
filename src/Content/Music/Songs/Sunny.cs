/*
 * Composes four light songs, each in a method of its own that needs nothing from the others. A
 * method writes its verse or groove first, derives fuller or calmer sections from it where the
 * chords stay the same, and starts afresh where they change. Form then puts the sections in order,
 * with a one-bar Close.On at the end, and Record returns the clip. Tempo, key and room belong to
 * the Song, so the sections hold none of them.
 */
using static Content.Music.Band;
using static Content.Music.Drums;

namespace Content.Music;

/// <summary>For the beach and the open window.</summary>
static class Sunny
{
    [Asset("Music/01")]
    static AudioClip CoastRoad()
    {
        // Lines can be shorter than the chords: one bar for Hat, four for Snare with its fill in
        // the fourth, eight for Whistle. Keep to lengths that go evenly into eight, so that fills
        // stay at the end of a phrase.
        var verse = new Section("A | D | F#m | E | A | D | F#m | E")
        {
            { Kick, "x.....x.x......." },
            { Snare, "....x.......x... | ....x.......x... | ....x.......x... | ....x.......x.xx" },
            { Hat, "x.x.x.x.x.x.x.x." }, { Tambourine, "....x.......x..." },
            { Bass, "r-r.f-r. | r-r.f-r. | r-r.f-r. | r-r.f-ft" }, { Strum, "x.xx.xxx" },
            {
                Whistle,
                "5--5--6-5---3--- | 4--4--6-4------- | 3--3--6-5---3--- | 2-----------7,-2- | " +
                "5--5--6-5---3--- | 4--6--1'-6------- | 1'--7--6-5---6--- | 5-----------...."
            },
        };
        var chorus = new Section("D | E | A | F#m | D | E | A | A")
        {
            { Kick, "x...x...x...x..." },
            { Snare, "....x..x.x..x... | ....x..x.x..x... | ....x..x.x..x... | ....x.x.x.x.xxxx" },
            { OpenHat, "..x...x...x...x." }, { Tambourine, "x.xxx.xxx.xxx.xx" },
            { Crash, "x............... | . | . | . | . | . | . | ." },
            { Bass, "r-rrf-fo" }, { Strum, "X.xxX.xx" }, { Organ, "x-------" },
            {
                Lead,
                "1'---1'-6-4---6--- | 7---7-5-2---5--- | 1'--3'--1'-5------- | 6-----..6-7-1'--- | " +
                "4'--4'--3'-1'------- | 2'--2'--1'-7------- | 1'--5--1'-3'------- | 1'-----------...."
            },
            { Sparkle, "rtfotfotrtfotfot" },
        };
        // The verse with three more instruments, so that its return is fuller. Chords and tune
        // come from verse and need no second edit.
        var second = new Section(verse) { { Organ, "..x...x." }, { Marimba, "..f...o." }, { Clap, "....x.......x..." } };
        // Strum and Hat already have the lines of the verse, while Kick has only two hits a bar.
        // The Snare stays out until the second half of bar four, where it leads into the verse.
        var intro = new Section("A | D | A | E")
        {
            { Strum, "x.xx.xxx" }, { Hat, "x.x.x.x.x.x.x.x." }, { Kick, "x.......x......." },
            { Snare, ". | . | . | ........x.x.xxxx" },
        };
        return new Song("Coast Road", "A major", 126)
        {
            Room = 0.35f,
            Form = [intro, verse, chorus, second, chorus, Close.On("A")],
        }.Record();
    }

    [Asset("Music/02")]
    static AudioClip SteelSunday()
    {
        // Conga and HighConga interlock: one hits on steps 3, 7, 11, 15 and 16, the other on 1, 4,
        // 9 and 12. Moving a beat in one line can make them collide.
        var verse = new Section("F | Bb | C7 | F | F | Bb | C7 | F")
        {
            { Kick, "x...x...x...x..." }, { Rim, "...x..x....x..x." }, { Shaker, "xgxgxgxgxgxgxgxg" },
            { Conga, "..x...x...x...xx" }, { HighConga, "x..x....x..x...." },
            { Bass, "r--f--o- | r--f--o- | r--f--s- | r--f--r-" }, { Marimba, "..xx..x..xx...x." },
            {
                SteelPan,
                "5..3..5.1'------- | 6..4..6.1'------- | 7..5..4.2---5--- | 3-----1-5,------- | " +
                "5..3..5.1'---2'-1'- | 2'..1'..6.4------- | 5..5..7.2'------- | 1'-------........"
            },
        };
        var chorus = new Section("Dm | Gm | C7 | F | Bb | F | C7 | F")
        {
            { Kick, "x...x...x...x..." },
            { Snare, "......x.......x. | ......x.......x. | ......x.......x. | ......x...x.x.xx" },
            { Shaker, "xgxgxgxgxgxgxgxg" },
            { Conga, "..x...x...x...xx" }, { Bass, "r--f--o-" }, { Strum, "..x...x." },
            { Brass, ". | . | . | ......x. | . | . | . | ..x.x..." },
            {
                SteelPan,
                "6..6..1'.6------- | 2'..2'..4'.2'------- | 5-5-7-2'-----1'-7- | 1'-----5-1'------- | " +
                "6..6..4.6------- | 5..5..3.5------- | 4-4-3-2-----7,-5,- | 1-------........"
            },
            { Marimba, "r.f.o.f.r.f.o.f." },
        };
        // SteelPan still has its tune from verse. Whistle adds to it only in bars four and eight,
        // the ends of the two phrases, which the lone dots before them make sure of.
        var calm = new Section(verse)
        {
            { Kick, "x.......x......." }, { Rim, "" }, { Whistle, ". | . | . | ..5-6-5- | . | . | . | ..3-2-1-" },
            { Pad, "x-------" },
        };
        var intro = new Section("F | C7")
        {
            { Shaker, "xgxgxgxgxgxgxgxg" }, { HighConga, "x..x....x..x...." }, { Conga, "..x...x...x...xx" },
            { Marimba, "..xx..x..xx...x." },
        };
        return new Song("Steel Sunday", "F major", 112)
        {
            Room = 0.4f,
            Form = [intro, verse, chorus, calm, chorus, Close.On("F")],
        }.Record();
    }

    [Asset("Music/03")]
    static AudioClip PalmShade()
    {
        var verse = new Section("Am | G | F | Em | Am | G | F | Em")
        {
            { Kick, "........x......." }, { Rim, "........x......." }, { Hat, "x.gxx.gxx.gxx.gx" },
            { Shaker, "..x...x...x...x." },
            { Bass, "r-.rf-s- | r-.rt-f- | r-.rf-o- | r-.f--r-" }, { Skank, "....x.......x..." }, { Organ, "..x.x.x...x.x.x." },
            { Whistle, "5-3-1-.. | 4-2-7,-.. | 3-1-6,-.. | 2-7,-5,-.. | 5-5-6-5- | 4-4-5-4- | 3-3-4-3- | 2---5---" },
        };
        // F and G share bar seven, and the four notes of SteelPan there split evenly: 6 and 1'
        // over F, 7 and 2' over G. In bars four and eight the tune lands on 7#, which in A minor
        // is G sharp, the third of E7.
        var bridge = new Section("Dm | Am | Dm | E7 | Dm | Am | F G | E7")
        {
            { Kick, "x.......x......." },
            { Snare, "........x....... | ........x....... | ........x....... | ........x...x.xx" },
            { Hat, "x.gxx.gxx.gxx.gx" },
            { Bass, "r-.rf-s-" }, { Skank, "....x.......x..." }, { Organ, "..x.x.x...x.x.x." }, { Pad, "x-------" },
            { SteelPan, "4-6-1'-6- | 5---3--- | 4-6-1'-2'- | 7#---2'--- | 4'-3'-1'-6- | 5---1'--- | 6-1'-7-2'- | 7#---...." },
        };
        // The first bar belongs to a Snare pickup in its last six steps. The leading dots hold
        // back Hat, Skank and Bass until the second bar.
        var intro = new Section("Am | Am")
        {
            { Snare, "..........x.x.xx | ." }, { Hat, ". | x.gxx.gxx.gxx.gx" }, { Skank, ". | ....x.......x..." },
            { Bass, ". | r-.rf-s-" },
        };
        return new Song("Palm Shade", "A minor", 146)
        {
            Room = 0.7f,
            Form = [intro, verse, new(verse) { { Picked, "..o.f.t." } }, bridge, verse, Close.On("Am")],
        }.Record();
    }

    [Asset("Music/04")]
    static AudioClip MarketDay()
    {
        // Em7 and A7 take turns, one bar each. Brass is written for four bars and answers only in
        // the second and fourth, both of them over A7.
        var groove = new Section("Em7 | A7 | Em7 | A7 | Em7 | A7 | Em7 | A7")
        {
            { Kick, "x..x......x..x.." },
            { Snare, "....x..g.g..x..g | ....x..g.g..x..g | ....x..g.g..x..g | ....x..g.gx.x.xx" },
            { Hat, "xgxgxgxgxgxgxgxg" },
            { Bass, "r..r.o.r..sf.r.. | r..r.o.r..tf.s.." }, { Skank, "x.xx.x.xx.x..xx." },
            { Keys, "x--....x-....... | x--....x-...x-.." },
            { Brass, ". | ..........x.X... | . | ......x...x.X..." },
        };
        // The two halves of the Lead differ only in their last bar: the first runs on, the second
        // stops on a held 1' and leaves room. An edit to one of the first three bars belongs in
        // both halves.
        var riff = new Section(groove)
        {
            {
                Lead,
                "1.1.3.4.3.1.7,-.. | 4.4.6.5.4.3.1-.. | 5.5.7.5.4.5.3-.. | 1'-7.5.4.3.1.7,-.. | " +
                "1.1.3.4.3.1.7,-.. | 4.4.6.5.4.3.1-.. | 5.5.7.5.4.5.3-.. | 1'---............"
            },
            { Conga, "..x...x...x...xx" },
        };
        var bridge = new Section("Cmaj7 | Bm7 | Am7 | B7 | Cmaj7 | Bm7 | Am7 | B7")
        {
            { Kick, "x.......x......." }, { Snare, "....x.......x..." }, { Shaker, "xgxgxgxgxgxgxgxg" }, { Bass, "r---f-o-" },
            { Keys, "x-------" }, { Strings, "x-------" },
            { Solo, "3---5--- | 7---5--- | 3---1'--- | 5---7#--- | 3'---2'-1'- | 7---5-4- | 3-4-5-1'- | 7#---...." },
        };
        // The key is dorian because of the A7 in the groove: its third is C sharp, the sixth step
        // of E dorian, while E minor has C. Swing puts the second sixteenth at 0.55 * 0.5 * 60 /
        // 104, about 0.159 seconds instead of 0.144.
        return new Song("Market Day", "E dorian", 104)
        {
            Swing = 0.55f, SwingPair = 0.5f, Room = 0.3f,
            Form = [groove, riff, bridge, riff, Close.On("Em7")],
        }.Record();
    }
}
