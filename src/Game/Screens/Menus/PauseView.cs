namespace App.GUI;

/// <summary>The game stands still: how it steers, sounds and looks, and the ways on.</summary>
public sealed class PauseView : BaseView
{
    /// <summary>Places of the sliders, 0 to 1.</summary>
    public readonly FloatVar touchpadSensitivityX = new(), touchpadSensitivityY = new();
    public readonly FloatVar soundVolume = new(), musicVolume = new(), viewDistance = new();
    public readonly BoolVar isMusicSettingsVisible = new();
    public readonly StringVar title = new();

    public Slider touchpadSensitivityXSlider = null!, touchpadSensitivityYSlider = null!;
    public Slider soundVolumeSlider = null!, musicVolumeSlider = null!, viewDistanceSlider = null!;
    public Button? buttonPlayersGuide, buttonMusicSettings;
    public Label textTitle = null!;

    public event Action<float>? OnSensitivityXChange;
    public event Action<float>? OnSensitivityYChange;
    public event Action<float>? OnSoundVolumeChange;
    public event Action<float>? OnMusicVolumeChange;
    public event Action<float>? OnViewDistanceChange;

    public Action? OnPlayersGuideClicked { get; set; }

    public Action? OnMusicSettingsClicked { get; set; }

    public override PanelType GetViewType() => PanelType.Pause;

    public override bool IsGameplayView() => false;

    protected override void OnShow(bool resume)
    {
        Hear(touchpadSensitivityXSlider, value => OnSensitivityXChange?.Invoke(value));
        Hear(touchpadSensitivityYSlider, value => OnSensitivityYChange?.Invoke(value));
        Hear(soundVolumeSlider, value => OnSoundVolumeChange?.Invoke(value));
        Hear(musicVolumeSlider, value => OnMusicVolumeChange?.Invoke(value));
        Hear(viewDistanceSlider, value => OnViewDistanceChange?.Invoke(value));
        buttonPlayersGuide.AddClickListener(() => OnPlayersGuideClicked?.Invoke());
        buttonMusicSettings.AddClickListener(() => OnMusicSettingsClicked?.Invoke());
    }

    protected override void OnHide(bool suspend)
    {
        foreach (var slider in new[]
            { touchpadSensitivityXSlider, touchpadSensitivityYSlider, soundVolumeSlider, musicVolumeSlider, viewDistanceSlider })
            slider.ValueChanged.Clear();
        buttonPlayersGuide.RemoveAllListeners();
        buttonMusicSettings.RemoveAllListeners();
    }

    protected override void OnRefresh(bool force)
    {
        Draw(touchpadSensitivityXSlider, touchpadSensitivityX);
        Draw(touchpadSensitivityYSlider, touchpadSensitivityY);
        Draw(soundVolumeSlider, soundVolume);
        Draw(musicVolumeSlider, musicVolume);
        Draw(viewDistanceSlider, viewDistance);
        if (VarIsDirty(isMusicSettingsVisible))
            buttonMusicSettings.SetActiveSafe(isMusicSettingsVisible.Value);
        if (VarIsDirty(title))
            textTitle.text = title.Value!;
    }

    /// <summary>Only to the player's own moves.</summary>
    void Hear(Slider slider, Action<float> changed) => slider.ValueChanged.Add(value =>
    {
        if (!IsRefreshing)
            changed(value);
    });

    void Draw(Slider slider, FloatVar variable)
    {
        if (VarIsDirty(variable))
            slider.value = variable.Value;
    }
}
