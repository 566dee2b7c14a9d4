namespace App.Core;

/// <summary>Brings a scene's own catalogues.</summary>
public sealed class SettingsContainer : Component
{
    public Asset?[] settings = [];

    public T? GetSettings<T>() where T : Asset => settings.OfType<T>().FirstOrDefault();
}
