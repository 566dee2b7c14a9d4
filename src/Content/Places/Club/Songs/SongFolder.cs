using System.Collections;
using System.Diagnostics.CodeAnalysis;
using System.Text;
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

    /// <summary>Of the player's own songs. At this speed a symbol can be hit when its beat is heard.</summary>
    const float Speed = 1.65f;

    /// <summary>Stands in lists of earlier versions. With it symbols come late.</summary>
    const string FormerSpeed = "1.4";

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

    /// <summary>The list is always there: where the folder can't be written, it is made anew each time.</summary>
    static CloudEntry[] Entries(string path)
    {
        var folder = new DirectoryInfo(Inside(path));
        return [new(List, path + List, false), .. (folder.Exists ? folder.GetFileSystemInfos() : [])
            .Where(static entry => entry.Name != List)
            .Select(entry => new CloudEntry(entry.Name, path + entry.Name, entry is DirectoryInfo))];
    }

    /// <summary>The player may have changed it, and put songs beside it since.</summary>
    static string CurrentList()
    {
        var file = Path.Combine(Place, List);
        var isNew = !File.Exists(file);
        var list = isNew ? DropboxMusicList.Write(Repertoire.All.Select(static song => song.Terms)) : File.ReadAllText(file);
        if (!TryAddNewSongs(ref list) && !isNew)
            return list;
        try
        {
            Directory.CreateDirectory(Place);
            WholeFile.Write(file, stream => stream.Write(Encoding.UTF8.GetBytes(list)));
        }
        catch (Exception problem) when (problem is IOException or UnauthorizedAccessException)
        {
            Log.Warning($"The list of songs can't be kept in '{Place}': {problem.Message}");
        }
        return list;
    }

    static bool TryAddNewSongs(ref string list)
    {
        // Whoever reads the list tells what is wrong with it.
        if (!Directory.Exists(Place) || !TryParse(list, out var text) || text["music"] is not JsonArray songs)
            return false;
        var known = songs.Select(static song => song?["FileName"]?.ToString()).ToHashSet(StringComparer.OrdinalIgnoreCase);
        var found = new DirectoryInfo(Place).GetFiles()
            .Where(file => AudioFile.Endings.Contains(file.Extension.ToLowerInvariant()) && !known.Contains(file.Name))
            .OrderBy(static file => file.Name, StringComparer.Ordinal).ToArray();
        foreach (var file in found)
            songs.Add(JsonSerializer.SerializeToNode(new DropboxMusic
            {
                FileName = file.Name, MusicName = NameOf(file, songs.Count + 1),
                DifficultyMultiplier = Speed,
                SizeFile = MathF.Round(file.Length / Repertoire.BytesInMegabyte, 1),
            }));
        list = found.Length == 0 ? list : text.ToJsonString(readable);
        return found.Length > 0;
    }

    /// <summary>
    /// What the club reads: without songs that are gone. The folder's own list goes on naming them, and a file that comes back finds its
    /// old terms.
    /// </summary>
    static string Playable(string list)
    {
        if (!TryParse(list, out var text) || text["music"] is not JsonArray songs)
            return list;
        var there = Entries("/").Select(static entry => entry.Name).Concat(Repertoire.All.Select(static song => song.Terms.FileName))
            .ToHashSet(StringComparer.OrdinalIgnoreCase);
        songs.RemoveAll(song => song?["FileName"]?.ToString() is { Length: > 0 } name
            && !there.Contains(name) && !File.Exists(Path.Combine(DropboxMusic.Folder, name)));
        foreach (var song in songs.OfType<JsonObject>())
            if (song[nameof(DropboxMusic.DifficultyMultiplier)]?.ToString() == FormerSpeed)
                song[nameof(DropboxMusic.DifficultyMultiplier)] = Speed;
        return text.ToJsonString();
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

    static string NameOf(FileInfo file, int number)
    {
        var name = Path.GetFileNameWithoutExtension(file.Name);
        return InterFont.CanShow(name) ? name : $"No. {number}";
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

    /// <summary>Beside the songs that have been fetched, whatever may be written in their folder.</summary>
    static string Copy(string file, Action<float> progress)
    {
        var (name, copy) = (Path.GetFileName(file), Path.Combine(DropboxMusic.Folder, Path.GetFileName(file) + ".copy"));
        Directory.CreateDirectory(DropboxMusic.Folder);
        try
        {
            if (name == List)
                File.WriteAllText(copy, Playable(CurrentList()));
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
