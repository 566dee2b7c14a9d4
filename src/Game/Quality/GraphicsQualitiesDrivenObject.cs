namespace App.Util;

/// <summary>Only there at certain qualities; shown then, even where a designer has hidden it.</summary>
public sealed class GraphicsQualitiesDrivenObject : Component
{
    public GraphicsQuality[] AllowedInQualities = [];

    protected override void OnCreated()
    {
        if (ServiceLocator.Get<SaveEntities>().OrNull() is not { } saves)
            return;
        if (!AllowedInQualities.Contains((GraphicsQuality)saves.SettingsSave.graphicQuality))
            Object.Destroy();
        else
            foreach (var renderer in FindAllBelow<Renderer>())
                renderer.Enabled = true;
    }
}
