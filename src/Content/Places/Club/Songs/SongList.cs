using System.Diagnostics.CodeAnalysis;
using System.Text;
using System.Text.Encodings.Web;
using System.Text.Json;
using System.Text.Json.Nodes;
using App.Dancing;
using Engine.Sound.Files;

namespace Content.Places.Club.Songs;

/// <summary>
/// What the folder's list says of each song. A folder without one gets that of the club's songs. Whatever else the player puts there is
/// added to it, on terms that he can change.
/// </summary>
static class SongList
{
    public const string Name = "music_list.txt";

    /// <summary>Of the player's own songs. At this speed a symbol can be hit when its beat is heard.</summary>
    const float Speed = 1.65f;

    /// <summary>Stands in lists of earlier versions. With it symbols come late.</summary>
    const string FormerSpeed = "1.4";

    static readonly JsonSerializerOptions readable = new() { WriteIndented = true, Encoder = JavaScriptEncoder.UnsafeRelaxedJsonEscaping };

    /// <summary>
    /// What the club reads: without songs that are gone. The folder's own list goes on naming them, and a file that comes back finds its
    /// old terms.
    /// </summary>
    public static string Playable()
    {
        var list = Current();
        if (!TryParse(list, out var text) || text["music"] is not JsonArray songs)
            return list;
        var there = SongFolder.Entries("/").Select(static entry => entry.Name)
            .Concat(Repertoire.All.Select(static song => song.Terms.FileName)).ToHashSet(StringComparer.OrdinalIgnoreCase);
        songs.RemoveAll(song => song?["FileName"]?.ToString() is { Length: > 0 } name
            && !there.Contains(name) && !File.Exists(Path.Combine(DropboxMusic.Folder, name)));
        foreach (var song in songs.OfType<JsonObject>())
            if (song[nameof(DropboxMusic.DifficultyMultiplier)]?.ToString() == FormerSpeed)
                song[nameof(DropboxMusic.DifficultyMultiplier)] = Speed;
        return text.ToJsonString();
    }

    /// <summary>The player may have changed it, and put songs beside it since.</summary>
    static string Current()
    {
        var file = Path.Combine(SongFolder.Place, Name);
        var isNew = !File.Exists(file);
        var list = isNew ? DropboxMusicList.Write(Repertoire.All.Select(static song => song.Terms)) : File.ReadAllText(file);
        if (!TryAddNewSongs(ref list) && !isNew)
            return list;
        try
        {
            Directory.CreateDirectory(SongFolder.Place);
            WholeFile.Write(file, stream => stream.Write(Encoding.UTF8.GetBytes(list)));
        }
        catch (Exception problem) when (problem is IOException or UnauthorizedAccessException)
        {
            Log.Warning($"The list of songs can't be kept in '{SongFolder.Place}': {problem.Message}");
        }
        return list;
    }

    static bool TryAddNewSongs(ref string list)
    {
        // Whoever reads the list tells what is wrong with it.
        if (!Directory.Exists(SongFolder.Place) || !TryParse(list, out var text) || text["music"] is not JsonArray songs)
            return false;
        var known = songs.Select(static song => song?["FileName"]?.ToString()).ToHashSet(StringComparer.OrdinalIgnoreCase);
        var found = new DirectoryInfo(SongFolder.Place).GetFiles()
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
}
