namespace App.Player;

/// <summary>How far the player swings the view, as sensitive as he likes it.</summary>
public sealed class RigInputSource : Component
{
    /// <summary>For one pixel of the look pad at full sensitivity.</summary>
    const float Degrees = 0.42f;

    SettingsSaveEntity? settingsSave;

    /// <summary>On a desktop the mouse touches the pad all the time; what counts is that it moves.</summary>
    public static bool LooksAround => InputUtils.ScreenPad.GetAxes() != default;

    public bool IsEnabled { get; set; }

    /// <summary>In degrees.</summary>
    public float ViewX => IsEnabled ? InputUtils.ScreenPad.GetAxes().X * settingsSave!.screenSensitivyX * Degrees : 0;

    public float ViewY => IsEnabled ? InputUtils.ScreenPad.GetAxes().Y * settingsSave!.screenSensitivyY * Degrees : 0;

    protected override void OnCreated()
    {
        settingsSave = ServiceLocator.Get<SaveEntities>().OrNull()?.SettingsSave;
        IsEnabled = settingsSave is not null;
    }
}
