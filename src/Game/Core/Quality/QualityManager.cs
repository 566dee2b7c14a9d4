/*
 * Sets a quality level from a number, then adjusts samples and shadow distance on top of it.
 */
namespace App.Util;

/// <summary>Turns the player's choice of quality into what the picture may cost.</summary>
public sealed class QualityManager : Component
{
    public static bool CanEnableShadows() => ServiceLocator.Get<SaveEntities>().OrNull()?.SettingsSave.enableShadows ?? false;

    public void SetQualityLevel(float level)
    {
        QualitySettings.Level = level switch
        {
            > 2 => QualityLevel.Ultra,
            2 => QualityLevel.High,
            1 => QualityLevel.Medium,
            _ => QualityLevel.Low,
        };
        QualitySettings.Samples = 1;
        // Above level 2 with shadows enabled the distance is left as it stands; without a save
        // service shadows count as disabled.
        if (level <= 2 || !CanEnableShadows())
            QualitySettings.ShadowDistance = 0;
    }
}
