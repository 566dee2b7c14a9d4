/*
 * Shows the songs of a cloud folder as rows of buttons. OnFirstFrame opens the root; RenderFolder,
 * FetchList and ReadList then follow one another as the answers of the ICloudFolder come in.
 * ReadList fills the song list of the DropboxMusicManager, which it shares, and builds a row for
 * each song. A click runs Choose, which goes to Play at once for a song already downloaded, and
 * otherwise by way of GetFile and Keep.
 */
using System.Text.Json;

namespace App.Dancing;

/// <summary>A plain list of the songs in a folder, which keeps no progress: a click fetches one and plays it.</summary>
public sealed class FileExplorerExampleScript : Component
{
    const string Root = "/", ListName = "music_list.txt";

    public SceneObject list = null!, rowTemplate = null!;
    public Label fileStatusText = null!;
    public Button? buttonUp;

    /// <summary>The last one is shown.</summary>
    public List<string> pathsHistory { get; } = [];

    DropboxMusicManager library = null!;
    ICloudFolder client = null!;

    public void RenderFolder(string path)
    {
        Log.Info($"render folder {path}");
        pathsHistory.Add(path);
        client.ListFolder(path, FetchList, _ => Log.Error($"Failed to get folder items for folder {path}"));
    }

    public void GoUp()
    {
        if (pathsHistory.Count < 2)
            return;
        var former = pathsHistory[^2];
        // Both the shown path and the former one go, because RenderFolder adds the former again:
        // "/", "/a" becomes empty and then "/".
        pathsHistory.RemoveRange(pathsHistory.Count - 2, 2);
        RenderFolder(former);
    }

    protected override void OnFirstFrame()
    {
        library = ServiceLocator.Get<DropboxMusicManager>(showError: true)!;
        client = ServiceLocator.Get<ICloudFolder>(showError: true)!;
        buttonUp.OrNull()?.Clicked.Add(GoUp);
        RenderFolder(Root);
    }

    void FetchList(IReadOnlyList<CloudEntry> entries)
    {
        var found = entries.FirstOrDefault(static entry => string.Equals(entry.Name, ListName, StringComparison.OrdinalIgnoreCase));
        // CloudEntry is a struct, so a search without a match gives a default entry whose Name is
        // null, not a null entry.
        if (found.Name is null)
            Fail("MUSIC LIST MISSING IN SONG FOLDER!");
        else
            client.GetFile(found.DisplayPath, percent => fileStatusText.text = $"Downloading Music list... {percent}%", ReadList,
                ListFailed);
    }

    void ReadList(string path)
    {
        try
        {
            // The text is parsed before the library is cleared, so a list that cannot be read
            // leaves the former songs and rows in place.
            var songs = DropboxMusicList.Parse(File.ReadAllText(path));
            // The fetched copy belongs to the caller, who has to remove it.
            File.Delete(path);
            library.songs.Clear();
            library.songs.AddRange(songs);
        }
        catch (Exception problem) when (problem is JsonException or IOException or UnauthorizedAccessException)
        {
            ListFailed(problem.Message);
            return;
        }
        fileStatusText.text = "MUSIC LIST DOWNLOADED SUCCESSFULY, NOW RENDERING MUSIC";
        // The array is a copy, so destroying rows cannot disturb the loop over them.
        foreach (var row in list.Children.ToArray())
            row.DestroyNow();
        foreach (var song in library.songs)
        {
            var row = rowTemplate.Instantiate(list);
            row.FindBelow<Label>()!.text = song.MusicName;
            row.Find<Button>()!.Clicked.Add(() => Choose(song));
        }
    }

    void Choose(DropboxMusic song)
    {
        if (song.Downloaded)
        {
            Play(song, "Already downloaded song.");
            return;
        }
        // Parse has let through only names without separators, so this is a file right below the
        // root: "a.ogg" gives "/a.ogg".
        var path = Root + song.FileName;
        fileStatusText.text = $"Downloading file {path}...";
        client.GetFile(path, percent => fileStatusText.text = $"Downloading {path}... {percent}%", copy => Keep(song, path, copy),
            reason => Fail($"Failed to download file: {reason}"));
    }

    void Keep(DropboxMusic song, string path, string copy)
    {
        try
        {
            Directory.CreateDirectory(DropboxMusic.Folder);
            // The song counts as fetched only once the copy lies at its local path; a former file
            // there is replaced.
            File.Move(copy, song.FileLocalPath, overwrite: true);
        }
        catch (Exception problem) when (problem is IOException or UnauthorizedAccessException)
        {
            Fail($"Failed to download file: {problem.Message}");
            return;
        }
        Play(song, $"Downloaded {path} to cache.");
    }

    void Play(DropboxMusic song, string what)
    {
        fileStatusText.text = File.Exists(song.FileLocalPath) ? $"{what}\nTotal: {new FileInfo(song.FileLocalPath).Length} bytes" : what;
        library.PlaySong(song);
    }

    void ListFailed(string reason) => Fail($"Failed to download Music list: {reason}");

    void Fail(string text)
    {
        fileStatusText.text = text;
        Log.Error(text);
    }
}
