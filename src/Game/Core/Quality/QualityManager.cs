namespace App.Util;

/// <summary>Turns the player's choice of quality into what the picture may cost.</summary>
public sealed class QualityManager : Component
{
    /// <summary>Metres around the camera.</summary>
    const float ShadowDistance = 90;

    public static bool CanEnableShadows() => ServiceLocator.Get<SaveEntities>().OrNull()?.SettingsSave.enableShadows ?? false;

    public void SetQualityLevel(float level)
    {
        QualitySettings.DetailBias = level switch { > 2 => 2.5f, 2 => 2, 1 => 1.5f, _ => 1 };
        QualitySettings.ShadowDistance = level > 2 && CanEnableShadows() ? ShadowDistance : 0;
        QualitySettings.Samples = 1;
    }
}
