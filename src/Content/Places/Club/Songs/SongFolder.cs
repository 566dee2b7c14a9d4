using System.Collections;
using System.Diagnostics.CodeAnalysis;
using System.Text.Encodings.Web;
using System.Text.Json;
using System.Text.Json.Nodes;
using App.Dancing;
using Content.Music;
using Engine.Sound.Files;

namespace Content.Places.Club.Songs;

/// <summary>
/// The folder from which the songs come. It lies on this computer; a song is recorded into it when somebody asks for it first. A folder
/// without a list gets that of the club's songs. Whatever else the player puts there is added to it, on terms that he can change.
/// </summary>
sealed class SongFolder : Component, ICloudFolder
{
    const string List = "music_list.txt";

    static readonly JsonSerializerOptions readable = new() { WriteIndented = true, Encoder = JavaScriptEncoder.UnsafeRelaxedJsonEscaping };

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

    static CloudEntry[] Entries(string path)
    {
        Directory.CreateDirectory(Place);
        var list = Path.Combine(Place, List);
        // Whoever knows of the folder may have filled it before he came here first.
        if (!File.Exists(list))
            File.WriteAllText(list, DropboxMusicList.Write(Repertoire.All.Select(static song => song.Terms)));
        ListNewSongs(list);
        return [.. new DirectoryInfo(Inside(path)).EnumerateFileSystemInfos()
            .Select(entry => new CloudEntry(entry.Name, path + entry.Name, entry is DirectoryInfo))];
    }

    static void ListNewSongs(string list)
    {
        // Whoever reads the list tells what is wrong with it.
        if (!TryParse(File.ReadAllText(list), out var text) || text["music"] is not JsonArray songs)
            return;
        var known = songs.Select(static song => song?["FileName"]?.ToString()).ToHashSet(StringComparer.OrdinalIgnoreCase);
        var found = new DirectoryInfo(Place).GetFiles()
            .Where(file => AudioFile.Endings.Contains(file.Extension.ToLowerInvariant()) && !known.Contains(file.Name))
            .OrderBy(static file => file.Name, StringComparer.Ordinal).ToArray();
        if (found.Length == 0)
            return;
        foreach (var file in found)
            songs.Add(JsonSerializer.SerializeToNode(new DropboxMusic
            {
                FileName = file.Name, MusicName = NameOf(file, songs.Count + 1),
                SizeFile = MathF.Round(file.Length / Repertoire.BytesInMegabyte, 1),
            }));
        WholeFile.Write(list, stream => JsonSerializer.Serialize(stream, text, readable));
    }

    static bool TryParse(string list, [NotNullWhen(true)] out JsonObject? text)
    {
        try
        {
            text = JsonNode.Parse(list) as JsonObject;
        }
        catch (JsonException)
        {
            text = null;
        }
        return text is not null;
    }

    static string NameOf(FileInfo file, int number) =>
        Path.GetFileNameWithoutExtension(file.Name) is var name && InterFont.CanShow(name) ? name : $"No. {number}";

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
