namespace App.GUI;

/// <summary>Can be seen and clicked only while a certain screen is open, and goes on living under the others.</summary>
public sealed class SeenWithView : Component
{
    public PanelType view;

    ViewsManager? views;
    Canvas canvas = null!;

    protected override void OnCreated() => canvas = Find<Canvas>()!;

    protected override void OnFirstFrame() => views = ServiceLocator.Get<ViewsManager>();

    protected override void OnFrame() => canvas.Enabled = views.OrNull()?.CompareActiveViewType(view) == true;
}
