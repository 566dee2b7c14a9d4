namespace App.Util;

/// <summary>Only there from a certain quality on.</summary>
public sealed class GraphicsQualityDrivenObject : Component
{
    public GraphicsQuality minAllowedQuality;

    protected override void OnCreated()
    {
        if (ServiceLocator.Get<SaveEntities>().OrNull()?.SettingsSave.graphicQuality < (int)minAllowedQuality)
            Object.Destroy();
    }
}
