namespace App.Util;

/// <summary>Turns the player's choice of quality into what the picture may cost.</summary>
public sealed class QualityManager : Component
{
    /// <summary>Metres around the camera. A computer without a graphics card has no time for more than the near ones.</summary>
    const float Shadows = 140, NearShadows = 60;

    public static bool CanEnableShadows() => ServiceLocator.Get<SaveEntities>().OrNull()?.SettingsSave.enableShadows ?? false;

    public void SetQualityLevel(float level)
    {
        var hasCard = QualitySettings.HasGraphicsCard;
        // The way of drawing; without a card only the quick one can be played with, whatever is seen of the world.
        QualitySettings.Level = hasCard
            ? level switch { > 2 => QualityLevel.Ultra, 2 => QualityLevel.High, 1 => QualityLevel.Medium, _ => QualityLevel.Low }
            : QualityLevel.Low;
        QualitySettings.Samples = 1;
        QualitySettings.DetailBias = level switch { > 2 => 2.5f, 2 => 2, 1 => 1.5f, _ => 1 };
        QualitySettings.ShadowDistance = level > 2 && CanEnableShadows() ? hasCard ? Shadows : NearShadows : 0;
    }
}
