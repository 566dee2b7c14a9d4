using System.Collections;
using App.Dancing;
using Content.Music;
using Engine.Sound.Files;

namespace Content.Places.Club.Songs;

/// <summary>
/// The folder from which the songs come. It lies on this computer; a song is recorded into it when somebody asks for it first. A new
/// folder gets the list of the club's songs, and from then on it is up to the player what stands there.
/// </summary>
sealed class SongFolder : Component, ICloudFolder
{
    const string List = "music_list.txt";

    public static string Place { get; set; } = Path.Combine(Path.GetTempPath(), $"song-folder.{Environment.ProcessId}");

    public void ListFolder(string path, Action<IReadOnlyList<CloudEntry>> listed, Action<string> failed) =>
        StartRoutine(Answer(Task.Run(() => Entries(path)), listed, failed));

    public void GetFile(string path, Action<int> progress, Action<string> fetched, Action<string> failed) =>
        StartRoutine(Fetch(path, progress, fetched, failed));

    static CloudEntry[] Entries(string path)
    {
        if (!Directory.Exists(Place))
        {
            Directory.CreateDirectory(Place);
            File.WriteAllText(Path.Combine(Place, List), DropboxMusicList.Write(Repertoire.All.Select(static song => song.Terms)));
        }
        return [.. new DirectoryInfo(Inside(path)).EnumerateFileSystemInfos()
            .Select(entry => new CloudEntry(entry.Name, path + entry.Name, entry is DirectoryInfo))];
    }

    IEnumerator Fetch(string path, Action<int> progress, Action<string> fetched, Action<string> failed)
    {
        var (percent, told) = (0, -1);
        var work = Task.Run(() => Copy(Inside(path), done => Volatile.Write(ref percent, (int)(done * 100))));
        while (!work.IsCompleted)
        {
            if (told != Volatile.Read(ref percent))
                progress(told = percent);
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

    static string Copy(string file, Action<float> progress)
    {
        if (!File.Exists(file) && Array.Find(Repertoire.All, song => song.Terms.FileName == Path.GetFileName(file)) is { } song)
            Record(song.Score, file, progress);
        var copy = file + ".copy";
        File.Copy(file, copy, overwrite: true);
        return copy;
    }

    /// <summary>Under another name until it is whole.</summary>
    static void Record(Song song, string file, Action<float> progress)
    {
        var sound = new float[(int)(song.Length * Mixer.Rate) * 2];
        Studio.Record(song, sound, progress);
        var unfinished = file + ".new";
        using (var stream = File.Create(unfinished))
            WavFile.Write(stream, sound, channels: 2);
        File.Move(unfinished, file, overwrite: true);
    }

    /// <summary>What is asked for comes from a list that others may have written.</summary>
    static string Inside(string path) => Path.Combine(Place, Path.GetFileName(path));
}
