namespace App.GUI.HUD;

/// <summary>Keeps its upper and lower edge free for others while the screen is higher than wide.</summary>
public sealed class UprightRoom : Component
{
    /// <summary>In canvas units.</summary>
    public float bottom, top;

    UiRect rect = null!;

    protected override void OnCreated() => rect = Find<UiRect>()!;

    protected override void OnEnabled() => Fit();

    protected override void OnFrame() => Fit();

    void Fit()
    {
        var isUpright = Screen.Height > Screen.Width;
        rect.Stretch(bottom: isUpright ? bottom : 0, top: isUpright ? top : 0);
    }
}
