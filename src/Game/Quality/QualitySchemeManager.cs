namespace App.Core;

/// <summary>Answers the scheme for the player's graphics quality. It is chosen once a scene.</summary>
public sealed class QualitySchemeManager : Component
{
    public QualitySchemes schemes = null!;

    QualityScheme? scheme;

    public QualityScheme GetScheme() => scheme ??= schemes.schemes[Math.Clamp(GraphicQuality, 0, schemes.schemes.Length - 1)];

    static int GraphicQuality => ServiceLocator.Get<SaveEntities>(showError: true).OrNull()?.SettingsSave.graphicQuality ?? 0;
}
