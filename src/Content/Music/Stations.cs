/*
 * Lists the songs of each station by number and loads their clips by path.
 */
namespace Content.Music;

/// <summary>What the radios of the city play.</summary>
static class Stations
{
    public static RadioPlayer.Station[] All() =>
    [
        Station("Gull Radio", 1, 2, 3, 4, 12),
        Station("Night Line", 5, 6, 7, 8),
        Station("Cape Radio", 9, 10, 11, 12),
        Station("Old Town Waves", 13, 14, 3, 8),
    ];

    /// <summary>
    /// Two digits are written, so 3 loads Music/03; the result must match the song's Asset path.
    /// </summary>
    static RadioPlayer.Station Station(string name, params int[] songs) => new()
    {
        Name = name, Clips = [.. songs.Select(song => Resources.Load<AudioClip>($"Music/{song:00}")!)],
    };
}
