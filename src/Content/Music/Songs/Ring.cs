/*
 * Builds one quick song from three sections and a closing chord. Its 35 bars last 35 * 4 * 60 /
 * 212, about 40 seconds, before the ringing time. The run is heard three times, the last time with
 * Whistle joining the Organ on the shared Tune.
 */
using static Content.Music.Band;
using static Content.Music.Drums;

namespace Content.Music;

/// <summary>For clowns who are late.</summary>
static class Ring
{
    /// <summary>
    /// Eight bars of eight steps without gaps. The marks #, ' and , belong to the digit before them
    /// and take no step, so 4345427,2 is read as 4 3 4 5 4 2 7, 2.
    /// </summary>
    const string Tune = "54#565313 | 54#565--. | 4345427,2 | 43454--. | 65#676425 | 4#565427,2 | 1'7654321 | 1-.51'--.";

    [Asset("Music/Clowns")]
    static AudioClip BigShoes()
    {
        var run = new Section("C | C | G7 | G7 | G7 | G7 | C | C")
        {
            { Kick, "x...x..." }, { Snare, "..x...x. | ..x...x. | ..x...x. | ..x.x.xx" }, { Hat, "..x...x." },
            { Bass, "r---f---" }, { Skank, "..x...x." },
            { Organ, Tune },
        };
        var parade = new Section("F | C | G7 | C | F | C | D7 | G7")
        {
            { Kick, "x...x..." }, { Snare, "x.xxx.xx" }, { Crash, "x....... | . | . | . | x....... | . | . | ." },
            { Bass, "r---f---" }, { Skank, "..x...x." },
            { Brass, "6---4-6- | 5-----3- | 4---2-4- | 3------- | 6---4-6- | 5---3-5- | 4#-6-1'-6- | 5-......" },
            { Bells, "..t..t.. | ..o..o.. | ..t..t.. | ..o.o.o." },
        };
        var entrance = new Section("C | G7")
        {
            { Snare, "xxxxxxxx" }, { Kick, "x...x..." }, { Brass, "1-1-3-5- | 5-4-2-7,-" }, { Bass, "r---f---" },
        };
        return new Song("Big Shoes", "C major", 212)
        {
            Room = 0.3f,
            Form = [entrance, run, run, parade, new(run) { { Whistle, Tune } }, Close.On("C")],
        }.Record();
    }
}
