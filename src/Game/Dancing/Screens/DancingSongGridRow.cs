/*
 * Shows one song as a row of the list. Init gives the row its song and the library whose colours
 * it uses, and must come before Refresh, which reads both. Refresh works out every look anew from
 * the song, so it has to be called after the song changes.
 */
namespace App.Dancing;

/// <summary>A song in the list.</summary>
public sealed class DancingSongGridRow : Component
{
    public Label songText = null!;
    public SceneObject[] stars = [];
    public SceneObject lockImage = null!, downloadImage = null!;

    /// <summary>There until the song is paid.</summary>
    public SceneObject coin = null!;
    public Label priceText = null!;

    public DropboxMusicManager dropboxManager { get; private set; } = null!;

    public DropboxMusic music { get; private set; } = null!;

    public void Init(DropboxMusic song, DropboxMusicManager library)
    {
        (music, dropboxManager) = (song, library);
        songText.text = song.MusicName;
        Refresh();
    }

    public void Refresh()
    {
        ShowStars();
        downloadImage.Active = !music.Downloaded;
        // A locked song with a price of 0 shows neither coin nor price.
        coin.Active = priceText.Object.Active = music is { Locked: true, Price: > 0 };
        priceText.text = $"{music.Price:N0}";
        // A locked song not yet fetched shows the download image instead, never both.
        lockImage.Active = music is { Locked: true, Downloaded: true };
        songText.color = music.Locked ? dropboxManager.lockedSongTextColor
            : music.Finished ? dropboxManager.finishedSongTextColor : dropboxManager.normalSongTextColor;
    }

    public void ShowStars()
    {
        for (var i = 0; i < stars.Length; i++)
            stars[i].Active = i < music.Stars;
    }
}
