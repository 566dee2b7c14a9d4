namespace App.Dancing;

/// <summary>
/// The dancing game. Symbols rise with the beat of a song; whoever presses their buttons in time gets points, stars and money. This
/// part prepares the scene and answers its buttons.
/// </summary>
public sealed partial class DancingManager : Component
{
    const float SecondsToRelease = 1;

    /// <summary>The same song twice: once unheard and ahead, so that symbols can set out in time, and once for the ears.</summary>
    public AudioSource hiddenAudioSource = null!, mainAudioSource = null!;
    public AudioSource acceptSoundEffect = null!, failSoundEffect = null!, purchaseSoundEffect = null!;
    public AudioSource winSound = null!, comboUpSound = null!, starsSound = null!, gameOverSound = null!, areYouReadySound = null!;

    /// <summary>Played between songs.</summary>
    public AudioClip genericDanceMusic = null!;
    public AnimatorController playerDancingAnimationController = null!;

    /// <summary>Hidden when the player comes back to the list.</summary>
    public SceneObject[] starsParticles = [];
    public starFxController starsController = null!;
    public DancingView dancingView = null!;
    public DancingPopupManager dancingPopupManager = null!;
    public DropboxMusicManager dropboxMusicManager = null!;

    SaveEntities saves = null!;
    RhythmDetector rhythm = null!;
    DancingCameraManager cameras = null!;
    DancingUITransitionsManager screens = null!;
    PlayerDancer dancer = null!;
    Body hero = null!;
    Transform eye = null!;
    Vector3 initialPosition;
    Quaternion initialRotation;

    public void ReleasePlayer()
    {
        hero.frozen = FrozenAxes.Rotation | FrozenAxes.PositionY;
        hero.isKinematic = false;
    }

    protected override void OnCreated()
    {
        saves = ServiceLocator.Get<SaveEntities>(showError: true)!;
        ServiceLocator.Get<MusicPlayer>().OrNull()?.Stop();
    }

    protected override void OnFirstFrame()
    {
        rhythm = ServiceLocator.Get<RhythmDetector>(showError: true)!;
        cameras = ServiceLocator.Get<DancingCameraManager>(showError: true)!;
        screens = ServiceLocator.Get<DancingUITransitionsManager>(showError: true)!;
        eye = ServiceLocator.GetCamera()!.Transform;
        (initialPosition, initialRotation) = (eye.Position, eye.Rotation);
        TakePlayer(ServiceLocator.GetGameObject(Tags.Player, showError: true)!);
        // Too many feet for a dog.
        ServiceLocator.Get<DogManager>().OrNull()?.SendHome();
        Hear(MessageID.DancingMiniGame.ExitDancingPressed, OnExitDancingPressed);
        Hear(MessageID.DancingMiniGame.BackToMusicMenuPressed, OnBackToMusicMenuPressed);
        Hear(MessageID.DancingMiniGame.LeaveDancingPressed, OnLeaveDancingPressed);
        Hear(MessageID.DancingMiniGame.DeleteCachedMusic, OnDeleteCachedMusicPressed);
        Hear(MessageID.DancingMiniGame.DeleteCachedMusicConfirmed, OnDeleteCacheConfirmedPressed);
        AddScore(0);
    }

    /// <summary>The song is over when nothing of it can be heard any more.</summary>
    protected override void OnFrame()
    {
        if (songStarted && !mainAudioSource.IsPlaying)
            SongEnded(manualEnd: false, failure: false);
    }

    void Hear(string message, Action answer) => ServiceLocator.SubscribeMessage(message, this, answer);

    /// <summary>He dances by himself; the player has his hands full with the buttons.</summary>
    void TakePlayer(SceneObject player)
    {
        player.Find<Animator>()!.controller = playerDancingAnimationController;
        dancer = player.Add<PlayerDancer>();
        dancer.dancingManager = this;
        player.Find<PlayerController>()!.controlled = false;
        hero = player.Find<Body>()!;
        (hero.useGravity, hero.frozen, hero.isKinematic) = (false, FrozenAxes.All, true);
        Invoke(ReleasePlayer, SecondsToRelease);
    }

    void OnLeaveDancingPressed() => SongEnded(manualEnd: true, failure: false);

    void OnExitDancingPressed()
    {
        screens.PanelManager!.OpenPanel(PanelType.DancingMiniGameMenu, playOutro: true);
        dancingPopupManager.CloseCurrentDialog();
        cameras.Enabled = false;
        eye.SetPose(initialPosition, initialRotation);
        rhythm.MovesCamera = true;
        // Whoever doesn't wait for his stars isn't followed by them.
        starsController.ea = 0;
        foreach (var stars in starsParticles)
            stars.Active = false;
    }

    void OnBackToMusicMenuPressed() => dancingPopupManager.CloseCurrentDialog();

    void OnDeleteCachedMusicPressed() => dancingPopupManager.ShowDeleteCacheDialog();

    void OnDeleteCacheConfirmedPressed()
    {
        foreach (var song in dropboxMusicManager.songs)
            if (song.Downloaded && !string.IsNullOrWhiteSpace(song.FileName))
                dropboxMusicManager.DeleteSongFromCache(song);
        dropboxMusicManager.RefreshSongs();
        // It may still say that one of them is here.
        ServiceLocator.Get<DropboxFileExplorer>().OrNull()?.DisplayFileStatus("");
        dancingPopupManager.CloseCurrentDialog();
    }
}
