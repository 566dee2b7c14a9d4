/*
 * Fetches the list of songs and turns it into rows. RenderFolder shows a loading row and asks for
 * the folder, FetchList finds the list file in it, and ReadList parses that file, replaces the
 * library's songs and draws them. A failed listing, a missing list file and a failed or unreadable
 * download end in ShowKnownSongs, which draws what the library already holds. isRefreshing is set
 * at the start and cleared at either end.
 */
using System.Text.Json;
using Engine.Sound.Files;

namespace App.Dancing;

/// <summary>Fetches the list of songs from their folder and shows it. The other part fetches the songs.</summary>
public sealed partial class DropboxFileExplorer : Component
{
    const string Root = "/", ListName = "music_list.txt";

    /// <summary>Holds the rows.</summary>
    public SceneObject list = null!;
    public SceneObject rowTemplate = null!, loadingRowTemplate = null!;
    public Label fileStatusText = null!;
    public DancingSongSelectionView dancingView = null!;

    DropboxMusicManager library = null!;
    DancingManager game = null!;
    ICloudFolder client = null!;

    /// <summary>The list is being fetched.</summary>
    public bool isRefreshing { get; private set; }

    /// <summary>
    /// A press during a fetch is dropped, or two fetches would clear and fill the same rows.
    /// RenderFolder itself doesn't check this.
    /// </summary>
    public void RefreshSongList()
    {
        if (!isRefreshing)
            RenderFolder(Root);
    }

    public void RenderFolder(string path)
    {
        isRefreshing = true;
        RenderLoading();
        client.ListFolder(path, FetchList, reason =>
        {
            DisplayFileStatus(reason);
            ShowKnownSongs();
        });
    }

    public void RenderLoading()
    {
        ClearRows();
        loadingRowTemplate.Instantiate(list);
    }

    public void RenderSongs(IReadOnlyList<DropboxMusic> songs)
    {
        ClearRows();
        var keys = dancingView.Find<ScreenKeys>()!;
        foreach (var song in songs)
        {
            var row = rowTemplate.Instantiate(list).Find<DancingSongGridRow>()!;
            row.Init(song, library);
            // The row and the action are set anew at each drawing, because the earlier rows have
            // been destroyed.
            song.rowScript = row;
            song.downloadSongAction = () => Download(song);
            var button = row.Find<Button>()!;
            button.Clicked.Add(() => Choose(song));
            // The first row takes the place when the old button is gone, and the row of the chosen
            // song takes it over. With the third of three songs chosen, it goes to row one and
            // then to row three.
            if (!keys.first.Exists() || song == library.selectedSong)
                keys.first = button;
        }
    }

    /// <summary>Songs that the list no longer names need no room on the disk.</summary>
    public static void ClearMissingCachedMusic(IReadOnlyList<DropboxMusic> songs)
    {
        if (!Directory.Exists(DropboxMusic.Folder))
            return;
        // Files without an audio ending stay. Names are compared without regard to case, so a
        // different spelling in the list doesn't cost the player his copy.
        foreach (var file in Directory.GetFiles(DropboxMusic.Folder))
            if (AudioFile.Endings.Contains(Path.GetExtension(file).ToLowerInvariant())
                && !songs.Any(song => string.Equals(song.FileName, Path.GetFileName(file), StringComparison.OrdinalIgnoreCase)))
                File.Delete(file);
    }

    public void DisplayFileStatus(string text) => fileStatusText.text = text;

    protected override void OnFirstFrame()
    {
        library = ServiceLocator.Get<DropboxMusicManager>(showError: true)!;
        game = ServiceLocator.Get<DancingManager>(showError: true)!;
        client = ServiceLocator.Get<ICloudFolder>(showError: true)!;
        RenderFolder(Root);
    }

    void FetchList(IReadOnlyList<CloudEntry> entries)
    {
        var found = entries.FirstOrDefault(static entry => string.Equals(entry.Name, ListName, StringComparison.OrdinalIgnoreCase));
        // Without a match, found is the default entry, whose Name is null.
        if (found.Name is null)
        {
            DisplayFileStatus("MUSIC LIST MISSING IN SONG FOLDER!");
            Log.Error(fileStatusText.text);
            ShowKnownSongs();
            return;
        }
        client.GetFile(found.DisplayPath, percent => DisplayFileStatus($"Downloading Music list... {percent}%"), ReadList, ListFailed);
    }

    void ReadList(string path)
    {
        List<DropboxMusic> songs;
        try
        {
            var text = File.ReadAllText(path);
            // Deleted before parsing, so that a malformed list leaves no file behind.
            File.Delete(path);
            songs = DropboxMusicList.Parse(text);
        }
        catch (Exception problem) when (problem is JsonException or IOException or UnauthorizedAccessException)
        {
            // What the player has fetched stays: nobody knows which songs it should have named.
            ListFailed(problem.Message);
            return;
        }
        // Only after the list has been parsed, because this deletes every audio file that the list
        // doesn't name.
        ClearMissingCachedMusic(songs);
        library.songs.Clear();
        library.songs.AddRange(songs);
        // The parsed songs are new objects, so the chosen one is found again by its name. It
        // becomes null when the new list lacks it.
        library.selectedSong = songs.Find(song => song.MusicName == library.selectedSong?.MusicName);
        // Comes before the rows, which read the state of their songs as they are made.
        game.LoadSongInformations();
        DisplayFileStatus("");
        RenderSongs(library.songs);
        dancingView.HideNoInternetSection();
        isRefreshing = false;
    }

    void ListFailed(string reason)
    {
        DisplayFileStatus($"Failed to download Music list: {reason}");
        ShowKnownSongs();
    }

    /// <summary>
    /// The library's songs are untouched by a failure. If there are none yet, the list stays empty
    /// under the notice.
    /// </summary>
    void ShowKnownSongs()
    {
        game.LoadSongInformations();
        RenderSongs(library.songs);
        dancingView.ShowNoInternetSection();
        isRefreshing = false;
    }

    void ClearRows()
    {
        // Walks over a copy, since destroying a row changes the children.
        foreach (var row in list.Children.ToArray())
        {
            // Unsubscribed first, or a later choice would still call the destroyed button. A row
            // without such a button, like the loading row, is passed over.
            row.FindBelow<ListViewButton>(includeInactive: true).OrNull()?.UnsubscribeEvent();
            row.DestroyNow();
        }
    }
}
