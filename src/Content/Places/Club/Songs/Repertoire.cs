using App.Dancing;
using Content.Clips;
using Content.Money;
using Content.Music;

namespace Content.Places.Club.Songs;

/// <summary>
/// All songs of the club. The delay between symbols lies just under a whole number of beats, so that the next one is caught. With a
/// speed from 1.6 to 2.1 a symbol can be hit when its beat is heard.
/// </summary>
static class Repertoire
{
    public const float BytesInMegabyte = 1_000_000;

    public static readonly ClubSong[] All =
    [
        Song(SugarComet.Write(), [0.5f, 0.7f, 1, 0.3f, 0.8f, 1], speed: 1.6f, beats: 2),
        Song(SlowOrbit.Write(), [0.2f, 0.4f, 0.8f, 0.3f, 0.9f], speed: 1.6f, beats: 2),
        Song(LanternStreet.Write(), [0.4f, 0.6f, 1, 0.3f, 0.7f, 1], speed: 1.65f, beats: 2),
        Song(MidnightBrass.Write(), [0.5f, 0.7f, 1, 0.6f, 0.8f, 1], speed: 1.75f, beats: 2),
        Song(GlassElevator.Write(), [0.3f, 0.6f, 0.8f, 0.4f, 1, 0.7f, 1], speed: 1.85f, beats: 2),
        Song(RedShift.Write(), [0.4f, 0.7f, 0.4f, 1, 0.6f, 0.8f, 1, 1], speed: 1.75f, beats: 2),
        Song(ConcreteAcrobats.Write(), [0.7f, 0.8f, 1, 0.6f, 0.9f, 1], speed: 2.05f, beats: 1, breaks: true),
    ];

    public static string FileOf(Song song) => song.Name + ".wav";

    static ClubSong Song(Song score, float[] moods, float speed, int beats, bool breaks = false) => new(score, moods, new()
    {
        FileName = FileOf(score), MusicName = score.Name, DifficultyMultiplier = speed, Price = Economy.PriceOf(score.Name),
        Breakdance = breaks,
        MinDelayBetweenSymbols = MathF.Round(beats * 60 / score.Tempo - 0.06f, 2),
        SizeFile = MathF.Round(score.Length * Mixer.Rate * 2 * sizeof(short) / BytesInMegabyte),
    });
}
