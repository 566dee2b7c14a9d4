/*
 * Plays a guitar piece written as text. StreetGuitar gives three parts with their own volumes to
 * Guitar.Play, adds a room and records the result at a length worked out from the constants. The
 * strings must stay equally long and agree with Beats.
 */
using Engine.Sound.Synthesis;

namespace Content.Sounds;

/// <summary>Music that is played in the streets.</summary>
static class Music
{
    /// <summary>
    /// Sets both the playing and the length of the recording. Being a float, it also keeps the
    /// division from cutting off fractions.
    /// </summary>
    const float BeatsPerMinute = 96;
    /// <summary>
    /// Sixteen bars of eight places make 128 places, two to a beat. That lasts 64 * 60 / 96 = 40
    /// seconds; a bar more in the parts needs four beats more here.
    /// </summary>
    const int Beats = 64;

    /// <summary>A calm piece for one guitar, sixteen bars over a falling bass, that can go round for ever.</summary>
    [Asset("Sounds/Music/StreetGuitar")]
    static AudioClip StreetGuitar() => Recording.Piece("StreetGuitar", Beats * 60 / BeatsPerMinute, Guitar.Ringing,
        Guitar.Play(BeatsPerMinute, new Part(Melody, 0.75f), new Part(Fingers, 0.32f), new Part(Thumb, 0.5f)).Room(0.2f, 0.25f),
        loudness: 0.6f);

    /// <summary>
    /// A dot fills a place where no note begins, so each bar keeps its eight places.
    /// </summary>
    const string Melody = """
        E5 .  .  .  D5 .  C5 .  | D5 .  .  .  .  .  B4 .  | C5 .  .  .  B4 .  A4 .  | B4 .  .  .  .  .  G4 .
        A4 .  .  .  G4 .  A4 .  | C5 .  .  .  G4 .  .  .  | A4 .  D5 .  .  .  C5 .  | B4 .  .  .  D5 .  .  .
        E5 .  .  .  D5 .  E5 .  | G5 .  .  .  D5 .  .  .  | C5 .  .  .  D5 .  E5 .  | B4 .  .  .  .  .  G4 .
        A4 .  C5 .  F5 .  E5 .  | E5 .  .  .  C5 .  .  .  | D5 .  C5 .  B4 .  D5 .  | C5 .  .  .  .  .  .  .
        """;

    /// <summary>
    /// Notes fall only on the even places, between those of the thumb.
    /// </summary>
    const string Fingers = """
        .  C4 .  E4 .  C4 .  E4 | .  B3 .  D4 .  B3 .  D4 | .  A3 .  C4 .  A3 .  C4 | .  G3 .  B3 .  G3 .  B3
        .  A3 .  C4 .  A3 .  C4 | .  G3 .  C4 .  G3 .  C4 | .  A3 .  D4 .  F4 .  D4 | .  B3 .  D4 .  F4 .  D4
        .  C4 .  E4 .  C4 .  E4 | .  B3 .  D4 .  B3 .  D4 | .  A3 .  C4 .  A3 .  C4 | .  G3 .  B3 .  G3 .  B3
        .  A3 .  C4 .  A3 .  C4 | .  G3 .  C4 .  G3 .  C4 | .  A3 .  C4 .  B3 .  D4 | .  C4 .  E4 .  G4 .  .
        """;

    /// <summary>
    /// Notes fall on the odd places; the first of each bar steps down from C3 to E2 over six bars.
    /// </summary>
    const string Thumb = """
        C3 .  G3 .  E3 .  G3 .  | B2 .  G3 .  D3 .  G3 .  | A2 .  E3 .  C3 .  E3 .  | G2 .  E3 .  B2 .  E3 .
        F2 .  C3 .  A2 .  C3 .  | E2 .  C3 .  G2 .  C3 .  | D3 .  A2 .  D3 .  A2 .  | G2 .  D3 .  B2 .  D3 .
        C3 .  G3 .  E3 .  G3 .  | B2 .  G3 .  D3 .  G3 .  | A2 .  E3 .  C3 .  E3 .  | G2 .  E3 .  B2 .  E3 .
        F2 .  C3 .  A2 .  C3 .  | E2 .  C3 .  G2 .  C3 .  | F2 .  C3 .  G2 .  D3 .  | C3 .  G3 .  E3 .  C3 .
        """;
}
