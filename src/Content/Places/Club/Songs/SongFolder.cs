using System.Collections;
using App.Dancing;
using Content.Music;
using Engine.Sound.Files;

namespace Content.Places.Club.Songs;

/// <summary>
/// The folder from which the songs come. It lies on this computer; a song is recorded into it when somebody asks for it first.
/// </summary>
sealed class SongFolder : Component, ICloudFolder
{
    public static string Place { get; set; } = Path.Combine(Path.GetTempPath(), $"song-folder.{Environment.ProcessId}");

    /// <summary>As a player writes it.</summary>
    public static string PlaceInWords => !OperatingSystem.IsWindows()
        && Environment.GetFolderPath(Environment.SpecialFolder.UserProfile) is { Length: > 1 } home
        && Place.StartsWith(home, StringComparison.Ordinal) ? "~" + Place[home.Length..] : Place;

    /// <param name="before">Where it lay in earlier versions; what is there comes along.</param>
    public static void MoveTo(string place, string before)
    {
        Place = place;
        try
        {
            if (!Directory.Exists(place) && Directory.Exists(before))
                Directory.Move(before, place);
        }
        catch (Exception problem) when (problem is IOException or UnauthorizedAccessException)
        {
            Log.Warning($"The songs stay in '{before}': {problem.Message}");
            Place = before;
        }
    }

    public void ListFolder(string path, Action<IReadOnlyList<CloudEntry>> listed, Action<string> failed) =>
        StartRoutine(Answer(Task.Run(() => Entries(path)), listed, failed));

    public void GetFile(string path, Action<int> progress, Action<string> fetched, Action<string> failed) =>
        StartRoutine(Fetch(path, progress, fetched, failed));

    /// <summary>The list is always there: where the folder can't be written, it is made anew each time.</summary>
    internal static CloudEntry[] Entries(string path)
    {
        var folder = new DirectoryInfo(Inside(path));
        return [new(SongList.Name, path + SongList.Name, false), .. (folder.Exists ? folder.GetFileSystemInfos() : [])
            .Where(static entry => entry.Name != SongList.Name)
            .Select(entry => new CloudEntry(entry.Name, path + entry.Name, entry is DirectoryInfo))];
    }

    IEnumerator Fetch(string path, Action<int> progress, Action<string> fetched, Action<string> failed)
    {
        var (percent, told) = (0, -1);
        var work = Task.Run(() => Copy(Inside(path), done => Volatile.Write(ref percent, (int)(done * 100))));
        while (!work.IsCompleted)
        {
            var now = Volatile.Read(ref percent);
            if (now != told)
                progress(now);
            told = now;
            yield return null;
        }
        yield return StartRoutine(Answer(work, fetched, failed));
    }

    static IEnumerator Answer<T>(Task<T> work, Action<T> done, Action<string> failed)
    {
        yield return new WaitUntil(() => work.IsCompleted);
        if (work.IsCompletedSuccessfully)
            done(work.Result);
        else
            failed(work.Exception!.InnerException!.Message);
    }

    /// <summary>Lies among the fetched songs, and counts as one only when the caller has renamed it: half a song never does.</summary>
    static string Copy(string file, Action<float> progress)
    {
        var (name, copy) = (Path.GetFileName(file), Path.Combine(DropboxMusic.Folder, Path.GetFileName(file) + ".copy"));
        Directory.CreateDirectory(DropboxMusic.Folder);
        try
        {
            if (name == SongList.Name)
                File.WriteAllText(copy, SongList.Playable());
            else if (!File.Exists(file) && Array.Find(Repertoire.All, song => song.Terms.FileName == name) is { } song)
                Record(song.Score, copy, progress);
            else
                File.Copy(file, copy, overwrite: true);
            return copy;
        }
        catch
        {
            File.Delete(copy);
            throw;
        }
    }

    static void Record(Song song, string file, Action<float> progress)
    {
        var sound = new float[(int)(song.Length * Mixer.Rate) * 2];
        Studio.Record(song, sound, progress);
        using var stream = File.Create(file);
        WavFile.Write(stream, sound, channels: 2);
    }

    /// <summary>What is asked for comes from a list that others may have written.</summary>
    static string Inside(string path) => Path.Combine(Place, Path.GetFileName(path));
}
