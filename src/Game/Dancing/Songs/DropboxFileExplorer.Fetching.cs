/*
 * Plays a chosen song or fetches it. Download opens the dialog and asks the cloud folder for the
 * file, which comes back through Keep or DownloadFailed. Both pass through EndDownload, without
 * which the dialog could not be left. Tell writes each message to the list and the dialog alike.
 */
namespace App.Dancing;

/// <summary>What can be done with a song of the list: listening into it, or fetching it first.</summary>
public sealed partial class DropboxFileExplorer
{
    const int SizeText = 11706;

    [LocalizeID]
    public int downloadingSongTextID, downloadingSongTextPercentageID, successfullDownloadTextID, failedDownloadTextID,
        alreadyDownloadSongTextID, unplayableSongTextID;
    public Label songSizeInfo = null!;

    void Choose(DropboxMusic song)
    {
        // A song without a file has no size to show, yet it counts as downloaded and is played
        // below.
        songSizeInfo.text = string.IsNullOrWhiteSpace(song.FileName) ? ""
            : LocalizationManager.GetLocalizedText(SizeText).FormatWith(song.SizeFile);
        if (song.Downloaded)
        {
            DisplayFileStatus(LocalizationManager.GetLocalizedText(alreadyDownloadSongTextID));
            library.PlaySong(song);
        }
        else
            library.StopPlayingSong();
    }

    void Download(DropboxMusic song)
    {
        game.dancingPopupManager.ShowSongDownloadingDialog();
        // Set before the request, since the download button's handler goes by it to refuse a
        // second press.
        song.isDownloading = true;
        Tell(downloadingSongTextID, song.MusicName);
        client.GetFile(Root + song.FileName, percent => Tell(downloadingSongTextPercentageID, song.MusicName, percent),
            path => Keep(song, path), reason => DownloadFailed(song, reason));
    }

    void Keep(DropboxMusic song, string path)
    {
        try
        {
            Directory.CreateDirectory(DropboxMusic.Folder);
            // This move is what makes the song count as downloaded, for Downloaded only looks for
            // a file at this path. An older copy is replaced.
            File.Move(path, song.FileLocalPath, overwrite: true);
        }
        catch (Exception problem) when (problem is IOException or UnauthorizedAccessException)
        {
            // A full or locked disk ends like a failed transfer, so the dialog can be closed and
            // the success text is skipped.
            DownloadFailed(song, problem.Message);
            return;
        }
        EndDownload(song);
        Tell(successfullDownloadTextID, song.MusicName);
        library.PlaySong(song);
        dancingView.ManualRefresh();
        library.RefreshSongs();
    }

    /// <summary>Nobody can dance to it: its copy goes, and the player reads why.</summary>
    public void Refuse(DropboxMusic song, string reason)
    {
        // With the file gone Downloaded turns false, so the refreshes below offer the song for
        // download again.
        File.Delete(song.FileLocalPath);
        Tell(unplayableSongTextID, song.MusicName, reason);
        dancingView.ManualRefresh();
        library.RefreshSongs();
    }

    void DownloadFailed(DropboxMusic song, string reason)
    {
        EndDownload(song);
        Tell(failedDownloadTextID, reason);
        Log.Error($"Failed to download file: {reason}");
    }

    /// <summary>The player can go on.</summary>
    void EndDownload(DropboxMusic song)
    {
        song.isDownloading = false;
        game.dancingPopupManager.cancelSongDownloadButton.Active = true;
    }

    void Tell(int textID, params object[] values)
    {
        // Must come first, as the dialog copies its text from fileStatusText.
        DisplayFileStatus(LocalizationManager.GetLocalizedText(textID).FormatWith(values));
        game.dancingPopupManager.songDownloadingText.text = fileStatusText.text;
    }
}
