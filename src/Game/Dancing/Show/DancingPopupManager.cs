namespace App.Dancing;

/// <summary>The dialogs of the dancing game.</summary>
public sealed class DancingPopupManager : PopupManager
{
    public UiPanelAnimation songSuccessDialog = null!, songFailedDialog = null!, newHighScoreDialog = null!;
    public UiPanelAnimation songDownloadingDialog = null!, deleteCacheDialog = null!;
    public Label highScoreText = null!;

    /// <summary>What the song has brought.</summary>
    public Label pointsText = null!, moneyText = null!;

    /// <summary>How far a song has come, and how that ended.</summary>
    public Label songDownloadingText = null!;
    public SceneObject cancelSongDownloadButton = null!;

    public void ShowSongSuccessDialog(int points, int money)
    {
        (pointsText.text, moneyText.text) = ($"{points:N0}", $"+{money:N0}");
        ShowPopup(songSuccessDialog);
    }

    public void ShowHighScoreDialog(int points)
    {
        highScoreText.text = $"{points:N0}";
        ShowPopup(newHighScoreDialog);
    }

    public void ShowSongFailedDialog() => ShowPopup(songFailedDialog);

    public void ShowDeleteCacheDialog() => ShowPopup(deleteCacheDialog);

    /// <summary>It cannot be left before the download has ended, well or badly.</summary>
    public void ShowSongDownloadingDialog()
    {
        cancelSongDownloadButton.Active = false;
        ShowPopup(songDownloadingDialog);
    }
}
