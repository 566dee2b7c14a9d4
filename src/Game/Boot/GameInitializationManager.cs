/*
 * Picks the boot screen whose GameTitle matches the configured edition, has it ask for consent
 * where that is missing, and loads the menu scene behind it. OnCreated gathers the screens and
 * chooses one; OnFrame then waits until that screen reports consent and starts the Load routine.
 * Load shows the guide, passes the progress on to the screen and holds the finished scene back for
 * a pause before letting it take over.
 */
using System.Collections;

namespace App.Core;

/// <summary>Starts the game: shows the boot screen of the running edition and brings up the menu behind it.</summary>
public sealed class GameInitializationManager : Component
{
    /// <summary>The menu's place among the scenes.</summary>
    const int SCENE_INDEX = 1;

    /// <summary>Seconds in which the guide can be read, before the menu is built and when it is ready.</summary>
    const float WAIT_BEFORE_LOADING_START = 3;
    const float WAIT_BEFORE_SCENE_ACTIVATION = 3;

    /// <summary>The new scene is built from here on and only waits for leave.</summary>
    const float BuiltProgress = 0.89f;

    public AudioClip? soundLoadingProgress, soundLoadingDone, soundPrivacyPolicyAccepted;

    readonly List<InitialGameControl> gameControls = [];
    readonly List<VideoAdsConsentContents> privaciesVideoAds = [];
    InitialGameControl? activeGameControl;
    AudioSource? audio;
    Routine? loading;

    public void InitializeGameControls()
    {
        var edition = GameConfigProvider.Instance.GameConfig.GameTitle;
        // The first match is shown; a further one with the same title is only logged.
        foreach (var control in gameControls)
            if (control.GameTitle != edition)
                control.Deactivate();
            else if (activeGameControl.Exists())
                Log.Error($"There is multiple InitialGameControls using same GameTitle [{edition}]");
            else
                Show(control);

        // Without a match the loop has deactivated all of them, so one is brought back rather than
        // leaving the player with no screen.
        if (activeGameControl.Exists() || gameControls.Count == 0)
            return;
        Log.Error($"There is no boot screen for the edition {edition}; the first one is shown.");
        Show(gameControls[0]);
    }

    public void TryShowPrivacyPolicy(InitialGameControl? control)
    {
        if (control.Exists() && !control.IsConsentReady)
            control.ShowPrivacyPolicy(OnPrivacyPolicyAccepted);
    }

    public void OnPrivacyPolicyAccepted() => PlaySound(soundPrivacyPolicyAccepted);

    public void PlaySound(AudioClip? clip) => audio.OrNull()?.PlayOneShot(clip);

    protected override void OnCreated()
    {
        Screen.StaysAwake = true;
        FindAllBelow(gameControls, includeInactive: true);
        FindAllBelow(privaciesVideoAds, includeInactive: true);
        audio = Find<AudioSource>();
        AudioListener.Volume = SaveEntities.ReadSettings().soundVolume;
        LocalizationManager.Instance.LoadSystemLanguage();
        // Has to come before a screen is chosen, because Activate switches the chosen screen's
        // consent contents on again.
        foreach (var consent in privaciesVideoAds)
            consent.Object.Active = false;
        InitializeGameControls();
        TryShowPrivacyPolicy(activeGameControl);
    }

    protected override void OnFrame()
    {
        // The routine is kept in loading and not cleared, so later frames don't start a second
        // load.
        if (loading is null && activeGameControl.Exists() && activeGameControl.IsConsentReady)
            loading = StartRoutine(Load(activeGameControl, SCENE_INDEX));
    }

    void Show(InitialGameControl control)
    {
        activeGameControl = control;
        // Find gives null when no consent contents carry this title; the screen then works without
        // them.
        control.Initialize(privaciesVideoAds.Find(consent => consent.GameTitle == control.GameTitle));
        control.Activate();
    }

    IEnumerator Load(InitialGameControl screen, int sceneIndex)
    {
        screen.ShowGuide();
        yield return new WaitSeconds(WAIT_BEFORE_LOADING_START);

        if (SceneLoader.LoadAsync(sceneIndex) is not { } scene)
            yield break;
        scene.AllowActivation = false;
        for (var progress = 0f; !scene.IsDone;)
        {
            if (scene.Progress != progress)
            {
                progress = scene.Progress;
                PlaySound(soundLoadingProgress);
            }
            screen.SetProgress(progress);
            // Once AllowActivation is true this branch is closed, so the pause and the final sound
            // come once although the loop goes on until the scene is done.
            if (progress >= BuiltProgress && !scene.AllowActivation)
            {
                yield return new WaitSeconds(WAIT_BEFORE_SCENE_ACTIVATION);
                scene.AllowActivation = true;
                PlaySound(soundLoadingDone);
            }
            yield return null;
        }
    }
}
