/*
 * Answers the buttons beside the song list. OnInitialize looks up the services and ties each
 * message to its handler. Playing, buying and downloading check the state of the chosen song
 * again, so a press that doesn't fit it does nothing. A purchase changes the song and redraws the
 * screen, while a download runs the action that was put on the song when its row was made.
 */
namespace App.Dancing;

/// <summary>Before a dance: the player chooses a song, his own ones too, and begins.</summary>
public sealed class DancingSongSelectionViewController : BaseAnimatedController<DancingSongSelectionView>
{
    /// <summary>The list goes before the song comes.</summary>
    const float SecondsToDance = 1.5f;

    DancingManager dancingManager = null!;
    DropboxMusicManager dbMusicMgr = null!;
    DancingUITransitionsManager viewsTransitionManager = null!;
    DropboxFileExplorer dbFileExplorer = null!;
    ExitMiniGameTriggerZone exitTrigger = null!;
    PlayerSaveEntity playerSave = null!;

    protected override void OnInitialize()
    {
        dancingManager = ServiceLocator.Get<DancingManager>(showError: true)!;
        dbMusicMgr = ServiceLocator.Get<DropboxMusicManager>(showError: true)!;
        viewsTransitionManager = ServiceLocator.Get<DancingUITransitionsManager>(showError: true)!;
        dbFileExplorer = ServiceLocator.Get<DropboxFileExplorer>(showError: true)!;
        exitTrigger = ServiceLocator.Get<ExitMiniGameTriggerZone>(showError: true)!;
        playerSave = ServiceLocator.Get<SaveEntities>(showError: true)!.PlayerSave;
        Hear(MessageID.DancingMiniGame.PlayMusicPressed, OnPlaySongButtonPressed);
        Hear(MessageID.DancingMiniGame.BuyMusicPressed, OnBuySongButtonPressed);
        Hear(MessageID.DancingMiniGame.DownloadMusicPressed, OnDownloadSongPressed);
        Hear(MessageID.DancingMiniGame.RefreshSongListPressed, OndRefreshSongListPressed);
        Hear(MessageID.DancingMiniGame.ExitDancingScenePressed, OnExitDancingScenePressed);
    }

    void OnPlaySongButtonPressed()
    {
        // No chosen song fails the pattern too. IsInvoking stops a second press during the 1.5
        // seconds of waiting from starting the dance twice.
        if (dbMusicMgr.selectedSong is not { Locked: false, Downloaded: true } || dbMusicMgr.IsInvoking(dbMusicMgr.StartDancing))
            return;
        viewsTransitionManager.PanelManager!.OpenPanel(PanelType.DancingMiniGame, playOutro: true);
        dbMusicMgr.Invoke(dbMusicMgr.StartDancing, SecondsToDance);
        shared.scoreSnippet.Active = false;
    }

    void OnBuySongButtonPressed()
    {
        if (dbMusicMgr.selectedSong is not { Locked: true, Downloaded: true, isDownloading: false } song)
            return;
        // The check and the payment cut the price to a whole number in the same way, so they
        // agree: 99.9 counts as 99 in both.
        if (!playerSave.CanPay((int)song.Price))
        {
            dancingManager.failSoundEffect.Play();
            ServiceLocator.SendMessage(MessageID.InputSignal.PurchaseScreenOpenClicked, this);
            return;
        }
        playerSave.Pay((int)song.Price, autoSave: true);
        // Must change before the refreshes below, because the rows and the buttons read it.
        song.Locked = false;
        dancingManager.SaveSongInformations();
        dancingManager.purchaseSoundEffect.Play();
        dbMusicMgr.RefreshSongs();
        // Turns the buy button off and the play button on. The next call picks from the active
        // buttons and would otherwise choose buying again.
        view.ManualRefresh();
        view.OfferWhatComesNext();
    }

    void OnDownloadSongPressed()
    {
        // isDownloading keeps a second press from fetching the same song twice. The action is null
        // until a row has been made for the song, and then nothing happens.
        if (dbMusicMgr.selectedSong is { isDownloading: false, Downloaded: false } song)
            song.downloadSongAction?.Invoke();
    }

    void OndRefreshSongListPressed() => dbFileExplorer.RefreshSongList();

    void OnExitDancingScenePressed() => exitTrigger.Enter(ServiceLocator.Get<SceneLoadManager>(showError: true)!);
}
