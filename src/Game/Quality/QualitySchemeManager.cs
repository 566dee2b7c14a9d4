namespace App.Core;

/// <summary>Answers the scheme for the player's graphics quality. It is kept until he chooses another.</summary>
public sealed class QualitySchemeManager : Component
{
    public QualitySchemes schemes = null!;

    QualityScheme? scheme;

    protected override void OnCreated()
    {
        ServiceLocator.Begin();
        ServiceLocator.SubscribeMessage(MessageID.Game.QuealitySettingsChanged, this, (_, _) => scheme = null);
    }

    public QualityScheme GetScheme() => scheme ??= schemes.schemes[Math.Clamp(GraphicQuality, 0, schemes.schemes.Length - 1)];

    static int GraphicQuality => ServiceLocator.Get<SaveEntities>(showError: true).OrNull()?.SettingsSave.graphicQuality ?? 0;
}
