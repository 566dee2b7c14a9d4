/*
 * Writes a house song in C minor that grows by copying: rising is lobby with more parts, and
 * voices is rising with more still, so a change to lobby reaches all three. The sections between
 * and roof start afresh. Form plays rising and roof twice as the same objects, so an edit to
 * either is heard in both places. The seven entries before the close answer to the seven moods in
 * Repertoire.All; change one and the other has to follow.
 */
using Content.Music;
using static Content.Music.Band;
using static Content.Music.Drums;
using static Content.Places.Club.Songs.ClubBand;

namespace Content.Places.Club.Songs;

/// <summary>Up through the night with a piano: house music that opens a little more on every floor.</summary>
static class GlassElevator
{
    /// <summary>
    /// Carries lobby and roof directly, and rising and voices through their copies. The Lead of
    /// voices and that of roof both have 7# in the last bar because it lies over G7, whose third is
    /// the raised seventh of C minor; other chords here need other tunes.
    /// </summary>
    const string Chords = "Cm7 | Cm7 | Ab | Bb | Cm7 | Cm7 | Fm7 | G7";

    public static Song Write()
    {
        var lobby = new Section(Chords)
        {
            { Kick, "x...x...x...x..." }, { Boom, "x...x...x...x..." }, { Sizzle, "..x...x...x...x." }, { Shaker, "xgxgxgxgxgxgxgxg" },
            { Crash, "x............... | . | . | . | . | . | . | ." },
        };
        var rising = new Section(lobby)
        {
            { Piano, "x..x..x...x..x.." }, { SynthBass, "..rr..r...rr..o." }, { Clap, "....x.......x..." },
        };
        var voices = new Section(rising)
        {
            { Organ, "x-------" }, { Sparkle, "rtfotfotrtfotfot" },
            {
                Lead,
                "5..5..3.5..5..7. | 5-------........ | 1'..1'..6.1'..1'..3'. | 2'-------........ | " +
                "5..5..3.5..5..7. | 5-------3------- | 4..4..6.1'..6..4. | 7#-----5-2-------"
            },
        };
        // Clears the way for roof. In bar eight Kick and Boom rest, the Snare stops after twelve
        // of sixteen steps and Rise after six of eight, which is the same moment: the end of the
        // third beat. Only Pad and Strings hold through the fourth.
        var between = new Section("Ab | Bb | Gm | Cm | Ab | Bb | G7 | G7")
        {
            { Kick, LastBarOff }, { Boom, LastBarOff },
            { Pad, "x-------" }, { Piano, "x---...." },
            { Strings, "1'---3'--- | 2'---4'--- | 7---2'--- | 1'------- | 3'---5'--- | 4'---6'--- | 5'------- | 7'#-------" },
            { Rise, ". | . | . | . | x------- | -------- | -------- | ------.." },
            { Snare, ". | . | . | . | x...x...x...x... | x...x...x...x... | x.x.x.x.x.x.x.x. | xxxxxxxxxxxx...." },
        };
        var roof = new Section(Chords)
        {
            { Kick, "X...X...X...X..." }, { Boom, "X...X...X...X..." }, { Clap, "....X.......X..." }, { Sizzle, "..X...X...X...X." },
            { Hat, "xgxxxgxxxgxxxgxx" }, { SynthBass, "..rr..r...rr..o." }, { Piano, "X..x..X...x..x.." }, { Stab, "x..x..x...x..x.." },
            { Pad, "x-------" }, { Crash, "X............... | . | . | . | x............... | . | . | ." },
            {
                Lead,
                "1'..1'..7.5..5..3. | 5-------7------- | 1'..1'..3'.1'..6..5. | 4-----5-2------- | " +
                "1'..1'..7.5..5..3. | 5-------1'------- | 6..6..1'.4'..3'..1'. | 2'-----1'-7#-------"
            },
        };
        // Tempo also sets the least time between symbols in the dancing game: 2 * 60 / 126 - 0.06
        // gives 0.89 seconds.
        return new("Glass Elevator", "C minor", 126)
        {
            Room = 0.5f, Loudness = -10.5f, Form = [lobby, rising, voices, between, roof, rising, roof, Close.On("Cm")],
        };
    }
}
