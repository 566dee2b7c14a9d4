using System.Text.Json;

namespace App.Dancing;

/// <summary>The list of songs as it lies in their folder. Others may have written it, so nothing in it is taken on trust.</summary>
public sealed class DropboxMusicList
{
    const float LongestDelay = 2, HighestPrice = 1_000_000;

    static readonly JsonSerializerOptions format = new() { WriteIndented = true };

    public DropboxMusic?[] music { get; set; } = [];

    /// <summary>Throws when the text is no list of songs.</summary>
    public static List<DropboxMusic> Parse(string text)
    {
        var songs = new List<DropboxMusic>();
        foreach (var song in JsonSerializer.Deserialize<DropboxMusicList>(text)?.music ?? throw new JsonException("It holds no music."))
            if (song is not null && IsPlainName(song.FileName))
                songs.Add(Tamed(song));
            else
                Log.Warning($"The list of songs names a file '{song?.FileName}', which cannot be in its folder: the song is left out.");
        return songs;
    }

    public static string Write(IEnumerable<DropboxMusic> songs) =>
        JsonSerializer.Serialize(new DropboxMusicList { music = [.. songs] }, format);

    /// <summary>The name is used to move and to delete files.</summary>
    static bool IsPlainName(string? name) => name is not null
        && name.AsSpan().IndexOfAny('/', '\\') < 0 && name.IndexOfAny(Path.GetInvalidFileNameChars()) < 0
        && name.Trim() is not ("." or "..");

    /// <summary>With numbers of any size a song would pay for being bought, or never move.</summary>
    static DropboxMusic Tamed(DropboxMusic song)
    {
        var usual = new DropboxMusic();
        song.MusicName = string.IsNullOrWhiteSpace(song.MusicName) ? usual.MusicName : song.MusicName;
        song.RhytmSensibility = Within(song.RhytmSensibility, 0, 1000, usual.RhytmSensibility);
        song.DifficultyMultiplier = Within(song.DifficultyMultiplier, 0.5f, 3, usual.DifficultyMultiplier);
        song.MinDelayBetweenSymbols = Within(song.MinDelayBetweenSymbols, 0.1f, LongestDelay, usual.MinDelayBetweenSymbols);
        song.ScoreMultiplier = Within(song.ScoreMultiplier, 0.1f, 10, usual.ScoreMultiplier);
        // Nobody can pay a part of one.
        song.Price = MathF.Ceiling(Within(song.Price, 0, HighestPrice, usual.Price));
        song.SizeFile = Within(song.SizeFile, 0, 100_000, usual.SizeFile);
        song.isDownloading = false;
        return song;
    }

    static float Within(float value, float least, float most, float otherwise) => value >= least && value <= most ? value : otherwise;
}
