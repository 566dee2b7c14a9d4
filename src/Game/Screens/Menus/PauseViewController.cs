/*
 * Fills the pause screen from the saved settings, and writes each move of a slider straight back
 * to them. OnInitialize fetches the save and sets the view's callbacks, so it has to run before
 * the other methods. OnShow silences the game and picks the remark, OnRefresh turns settings into
 * slider places, and the On...Change methods go the other way, save, and pass volume and sight on
 * to what uses them. OnHide lets the sound return, but not all of it when another screen is only
 * laid on top.
 */
namespace App.GUI;

using App.GUI.HUD;
using App.Minigames.CasinoMiniGames;

/// <summary>The game stands still: sliders for steering, sound and sight, and the ways on.</summary>
public sealed class PauseViewController : BaseController<PauseView>
{
    /// <summary>Of the options, at the low end of their sliders; the high end is 1.</summary>
    const float LeastSensitivity = 0.15f, LeastSight = 0.1f;

    const int CityWaitsID = 31206, MenuEndsErrandID = 31209, MenuLosesBetID = 31219;

    SettingsSaveEntity settingsSave = null!;
    AudioVolumeManager? audioVolumeManager;
    MusicPlayer? musicPlayer;
    RadioPlayer? radioPlayer;

    /// <summary>
    /// Worked out anew at each reading. Without a casino manager the pattern doesn't match null, so
    /// the answer is false.
    /// </summary>
    static bool IsBetAtStake => ServiceLocator.Get<CasinoMiniGameManagerBase>().OrNull() is { IsPlaying: true };

    protected override void OnInitialize()
    {
        settingsSave = ServiceLocator.Get<SaveEntities>(showError: true)!.SettingsSave;
        audioVolumeManager = ServiceLocator.Get<AudioVolumeManager>(showError: true);
        radioPlayer = ServiceLocator.Get<RadioPlayer>();
        view.title.Value = GameConfigProvider.Instance.GameConfig.TitleName;
        view.OnSensitivityXChange = OnSensitivityXChange;
        view.OnSensitivityYChange = OnSensitivityYChange;
        view.OnSoundVolumeChange = OnSoundVolumeChange;
        view.OnMusicVolumeChange = OnMusicVolumeChange;
        view.OnViewDistanceChange = OnViewDistanceChange;
        view.OnPlayersGuideClicked = () => ServiceLocator.SendMessage(MessageID.Game.ShowPlayersGuide, this, true);
        view.OnMusicSettingsClicked = () => viewsManager.ShowNestedView(PanelType.MusicSelection);
    }

    /// <summary>
    /// The argument resume makes no difference: coming back from the choice of music pauses sounds
    /// and music again, which OnHide has let go in part.
    /// </summary>
    protected override void OnShow(bool resume)
    {
        // The player's music comes with him from scene to scene.
        musicPlayer = ServiceLocator.Get<MusicPlayer>();
        PauseSounds(true);
        PauseMusic(true);
        // What has just been found or earned would lie over the sliders.
        ServiceLocator.Get<HUDText>().SetActiveSafe(false);
        // The first that applies wins: an errand that would be lost, then the words of the story,
        // then the bet, then the plain remark. A missing guide and null or empty words all fall
        // through to the last two.
        view.remark.Value = LostErrand.IsAtStake ? LostErrand.Warning(MenuEndsErrandID)
            : ServiceLocator.Get<StoryGuide>().OrNull()?.Words is { Length: > 0 } story ? story
            : LocalizationManager.GetLocalizedText(IsBetAtStake ? MenuLosesBetID : CityWaitsID);
    }

    protected override void OnHide(bool suspend)
    {
        // Music goes on after either kind of hiding, so that songs can be heard in the nested
        // view, while the sounds wait for a real end of the pause.
        PauseMusic(false);
        ServiceLocator.Get<HUDText>().SetActiveSafe(true);
        // Under the choice of music the world stays silent.
        if (!suspend)
            PauseSounds(false);
    }

    protected override void OnRefresh(bool force)
    {
        // The inverse of the Lerp in OnSensitivityXChange, with the same limits: a saved 0.575
        // gives (0.575 - 0.15) / 0.85 = 0.5, the middle of the slider. Changing the limits in one
        // of the two alone would make the slider jump.
        view.touchpadSensitivityX.Value = Maths.InverseLerp(LeastSensitivity, 1, settingsSave.screenSensitivyX);
        view.touchpadSensitivityY.Value = Maths.InverseLerp(LeastSensitivity, 1, settingsSave.screenSensitivyY);
        view.soundVolume.Value = settingsSave.soundVolume;
        view.musicVolume.Value = settingsSave.musicVolume;
        view.viewDistance.Value = Maths.InverseLerp(LeastSight, 1, settingsSave.sightSetting);
        view.isMusicSettingsVisible.Value = musicPlayer.Exists();
    }

    void OnSensitivityXChange(float value)
    {
        // The low end of the slider still leaves some sensitivity: place 0 saves 0.15, place 0.5
        // saves 0.575, place 1 saves 1.
        settingsSave.screenSensitivyX = Maths.Lerp(LeastSensitivity, 1, value);
        settingsSave.Save();
    }

    void OnSensitivityYChange(float value)
    {
        settingsSave.screenSensitivyY = Maths.Lerp(LeastSensitivity, 1, value);
        settingsSave.Save();
    }

    void OnSoundVolumeChange(float value)
    {
        settingsSave.soundVolume = value;
        settingsSave.Save();
        audioVolumeManager.OrNull()?.SetSoundsVolume(value);
    }

    void OnMusicVolumeChange(float value)
    {
        settingsSave.musicVolume = value;
        settingsSave.Save();
        audioVolumeManager.OrNull()?.SetMusicVolume(value);
        // The radio is given the music volume separately, and may be missing.
        if (radioPlayer.Exists())
            radioPlayer.Volume = value;
    }

    void OnViewDistanceChange(float value)
    {
        settingsSave.sightSetting = Maths.Lerp(LeastSight, 1, value);
        settingsSave.Save();
        // Gets the converted setting and not the slider's place: at place 0.5 that is 0.1 + 0.9 *
        // 0.5 = 0.55.
        app.ApplySight(settingsSave.sightSetting);
    }

    void PauseSounds(bool isPaused)
    {
        if (audioVolumeManager.Exists())
            audioVolumeManager.IsPaused = isPaused;
    }

    void PauseMusic(bool isPaused)
    {
        if (musicPlayer.Exists())
            musicPlayer.IsPaused = isPaused;
    }
}
