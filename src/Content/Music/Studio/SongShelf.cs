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
        Keep(file, song.Name, into);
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

    /// <summary>A full or locked disk only costs time at the next start.</summary>
    static void Keep(string file, string song, float[] sound)
    {
        try
        {
            Directory.CreateDirectory(Folder!);
            foreach (var old in Directory.GetFiles(Folder!, song + ".*.pcm"))
                File.Delete(old);
            var stored = Array.ConvertAll(sound, sample => (short)(sample * short.MaxValue));
            var unfinished = $"{file}.{Environment.ProcessId}.new";
            File.WriteAllBytes(unfinished, MemoryMarshal.AsBytes(stored.AsSpan()));
            File.Move(unfinished, file, overwrite: true);
        }
        catch (Exception problem) when (problem is IOException or UnauthorizedAccessException)
        {
            Log.Warning($"The song '{song}' could not be kept in '{Folder}': {problem.Message}");
        }
    }
}
