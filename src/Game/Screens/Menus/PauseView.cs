/*
 * Ties the widgets of the pause screen to variables and callbacks, and holds no settings itself.
 * PauseViewController writes the variables in its OnRefresh, and what the player does comes back
 * to it through the On... properties. Slider values cross this border as places from 0 to 1, so
 * turning them into real settings is left to the controller.
 */
namespace App.GUI;

/// <summary>The game stands still: how it steers, sounds and looks, and the ways on.</summary>
public sealed class PauseView : BaseView
{
    /// <summary>Places of the sliders, 0 to 1.</summary>
    public readonly FloatVar touchpadSensitivityX = new(), touchpadSensitivityY = new();
    public readonly FloatVar soundVolume = new(), musicVolume = new(), viewDistance = new();
    public readonly BoolVar isMusicSettingsVisible = new();
    public readonly StringVar title = new(), remark = new();

    public Slider touchpadSensitivityXSlider = null!, touchpadSensitivityYSlider = null!;
    public Slider soundVolumeSlider = null!, musicVolumeSlider = null!, viewDistanceSlider = null!;
    public Button? buttonPlayersGuide, buttonMusicSettings;
    public Label textTitle = null!, textRemark = null!;

    public Action<float>? OnSensitivityXChange { get; set; }

    public Action<float>? OnSensitivityYChange { get; set; }

    public Action<float>? OnSoundVolumeChange { get; set; }

    public Action<float>? OnMusicVolumeChange { get; set; }

    public Action<float>? OnViewDistanceChange { get; set; }

    public Action? OnPlayersGuideClicked { get; set; }

    public Action? OnMusicSettingsClicked { get; set; }

    public override PanelType GetViewType() => PanelType.Pause;

    public override bool IsGameplayView() => false;

    protected override void OnInitialize()
    {
        // The lambda hands over the property to be read when it is called, so a listener assigned
        // after this line can still be found. Passing the property itself would fix the value it
        // has now, which may be null.
        Bind(touchpadSensitivityXSlider, touchpadSensitivityX, () => OnSensitivityXChange);
        Bind(touchpadSensitivityYSlider, touchpadSensitivityY, () => OnSensitivityYChange);
        Bind(soundVolumeSlider, soundVolume, () => OnSoundVolumeChange);
        Bind(musicVolumeSlider, musicVolume, () => OnMusicVolumeChange);
        Bind(viewDistanceSlider, viewDistance, () => OnViewDistanceChange);
        Bind(buttonPlayersGuide, () => OnPlayersGuideClicked);
        Bind(buttonMusicSettings, () => OnMusicSettingsClicked);
        // The same button is bound twice: above for its click, here for whether it is there.
        Bind(buttonMusicSettings, isMusicSettingsVisible);
        Bind(textTitle, title);
        Bind(textRemark, remark);
    }
}
