using System.Runtime.InteropServices;

namespace Content.Music;

/// <summary>
/// Keeps recorded songs on the disk, because playing one takes a second or two. A song is recorded when it is first to be heard,
/// and again when the game has changed.
/// </summary>
static class SongShelf
{
    /// <summary>Changes with every change to the game's content, songs included.</summary>
    static readonly string edition = typeof(SongShelf).Assembly.ManifestModule.ModuleVersionId.ToString("N")[..8];

    /// <summary>Unset, every run records anew.</summary>
    public static string? Folder { get; set; }

    public static AudioClip Fetch(Song song) => new(song.Name, (int)(song.Length * Mixer.Rate), 2, Mixer.Rate, into =>
    {
        if (Folder is null)
        {
            Studio.Record(song, into);
            return;
        }
        var file = Path.Combine(Folder, $"{song.Name}.{edition}.pcm");
        if (TryRead(file, into))
            return;
        Studio.Record(song, into);
        var stored = Array.ConvertAll(into, sample => (short)(sample * short.MaxValue));
        CacheFile.Keep(file, MemoryMarshal.AsBytes(stored.AsSpan()), outdated: song.Name + ".*.pcm");
    }, onDemand: true);

    static bool TryRead(string file, float[] into)
    {
        try
        {
            var stored = MemoryMarshal.Cast<byte, short>(File.ReadAllBytes(file));
            if (stored.Length != into.Length)
                return false;
            for (var i = 0; i < into.Length; i++)
                into[i] = stored[i] / (float)short.MaxValue;
            return true;
        }
        catch (Exception problem) when (problem is IOException or UnauthorizedAccessException)
        {
            return false;
        }
    }
}
