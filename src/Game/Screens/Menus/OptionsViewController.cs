/*
 * Keeps the options screen and the saved settings in step. OnRefresh copies the settings into the
 * view's variables, while the view's callbacks and the QualityLevelClicked message write the
 * player's choices back; for quality, shadows and image effects, Apply then saves them and sets
 * the quality level. The cloud switch goes its own way and may lock its toggle until a cloud
 * message answers.
 */
namespace App.GUI;

/// <summary>How much the computer shall draw. What this one can't isn't offered.</summary>
public sealed class OptionsViewController : BaseController<OptionsView>
{
    const int LittleMemoryID = 1001, EnoughMemoryID = 1009;

    /// <summary>What a level draws; three more follow.</summary>
    const int LevelsID = 31226;

    /// <summary>In megabytes.</summary>
    const int LittleMemory = 2000;

    SettingsSaveEntity settingsSave = null!;
    SaveEntities saveEntities = null!;
    QualityManager? qualityManager;
    int lastQuality;

    protected override void OnInitialize()
    {
        saveEntities = ServiceLocator.Get<SaveEntities>(showError: true)!;
        settingsSave = saveEntities.SettingsSave;
        qualityManager = ServiceLocator.Get<QualityManager>(showError: true);
        FirstOptions.Choose(saveEntities);
        view.isImageEffecsCheckBoxAvailable.Value = true;
        view.ToggleShadowsValueChanged = OnToggleShadowsChanged;
        view.ToggleImageEffecsValueChanged = OnToggleImageEfffecsChanged;
        view.ToggleCloudValueChanged = OnToggleCloudSaveChanged;
        view.MusicSettings = () => viewsManager.ShowNestedView(PanelType.MusicSelection);
        Hear(MessageID.InputSignal.QualityLevelClicked, OnQualityLevelClicked);
    }

    protected override void OnShow(bool resume)
    {
        view.isCloudInteractable.Value = true;
        // Exactly 2000 counts as enough. A click on a quality level replaces this text with that
        // level's description.
        view.message.Value =
            LocalizationManager.GetLocalizedText(settingsSave.memoryRam < LittleMemory ? LittleMemoryID : EnoughMemoryID);
        // On resume the earlier level is kept, so a change made before the interruption still
        // counts when the screen closes.
        if (!resume)
            lastQuality = settingsSave.graphicQuality;
    }

    protected override void OnHide(bool suspend)
    {
        // Only the level at opening and the one at closing are compared: going from 1 to 3 and
        // back to 1 sends nothing.
        if (!suspend && settingsSave.graphicQuality != lastQuality)
            ServiceLocator.SendMessage(MessageID.Game.QuealitySettingsChanged, this, settingsSave.graphicQuality);
    }

    protected override void OnRefresh(bool force)
    {
        view.qualityLevel.Value = settingsSave.graphicQuality;
        view.isCloudEnabled.Value = settingsSave.cloudSaveEnabled;
        // Offered only at the top level. OnQualityLevelClicked leaves enableShadows alone, so a
        // lower level hides the choice without clearing it.
        view.isShadowsCheckBoxAvailable.Value = settingsSave.graphicQuality == (int)GraphicsQuality.VeryHigh;
        view.isShadowsEnabled.Value = settingsSave.enableShadows;
        view.isImageEffecsEnabled.Value = settingsSave.enableImageEffecs;
    }

    void OnQualityLevelClicked(object? level)
    {
        // Data that isn't an int counts as 0. The clamp also keeps the text ID below in range:
        // level 2 gives 31226 + 2 = 31228.
        settingsSave.graphicQuality = Math.Clamp(level as int? ?? 0, 0, (int)GraphicsQuality.VeryHigh);
        view.message.Value = LocalizationManager.GetLocalizedText(LevelsID + settingsSave.graphicQuality);
        Apply();
    }

    void OnToggleShadowsChanged(bool isOn)
    {
        settingsSave.enableShadows = isOn;
        Apply();
    }

    void OnToggleImageEfffecsChanged(bool isOn)
    {
        settingsSave.enableImageEffecs = isOn;
        Apply();
        // Comes after the setting is written, since the cameras are told to follow it but not what
        // it is.
        foreach (var eye in World.FindAll<ImageEffectCam>())
            eye.FollowOption();
    }

    void Apply()
    {
        settingsSave.Save();
        qualityManager.OrNull()?.SetQualityLevel(settingsSave.graphicQuality);
    }

    /// <summary>Locked only while something really switches.</summary>
    void OnToggleCloudSaveChanged(bool isOn)
    {
        // A value that is already saved ends here, before anything is stored or subscribed.
        if (isOn == settingsSave.cloudSaveEnabled)
            return;
        settingsSave.cloudSaveEnabled = isOn;
        settingsSave.Save();
        var answer = isOn ? MessageID.Cloud.DataLoaded : MessageID.Cloud.Deactivated;
        // Subscribed before the switch starts, so that an answer sent during ActivateCloudSave is
        // heard too.
        ServiceLocator.SubscribeMessage(answer, this, OnCloudSwitched);
        // True from ActivateCloudSave locks the toggle until OnCloudSwitched or the next OnShow
        // frees it; false leaves it usable.
        view.isCloudInteractable.Value = !saveEntities.ActivateCloudSave(isOn);
    }

    void OnCloudSwitched(object? sender, object? data)
    {
        ServiceLocator.UnsubscribeMessage(MessageID.Cloud.DataLoaded, this, OnCloudSwitched);
        ServiceLocator.UnsubscribeMessage(MessageID.Cloud.Deactivated, this, OnCloudSwitched);
        view.isCloudInteractable.Value = true;
    }
}
