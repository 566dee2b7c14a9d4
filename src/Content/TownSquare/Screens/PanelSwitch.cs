namespace Content.TownSquare.Screens;

/// <summary>Shows a panel in place of the walking controls. The world stands still behind it.</summary>
sealed class PanelSwitch : Component
{
    public SceneObject panel = null!, controls = null!;
    public Key key = Key.Tab;

    /// <summary>Not quite still: many rules divide by the time that has passed.</summary>
    const float Frozen = 0.0001f;

    public bool IsOpen
    {
        get => panel.Active;
        set
        {
            panel.Active = value;
            controls.Active = !value;
            Time.Scale = value ? Frozen : 1;
        }
    }

    protected override void OnFirstFrame() => panel.FindBelow<Button>(includeInactive: true)!.Clicked.Add(() => IsOpen = false);

    protected override void OnFrame()
    {
        if (Input.Pressed(key) || IsOpen && Input.Pressed(Key.Escape))
            IsOpen = !IsOpen;
    }

    protected override void OnDestroyed() => Time.Scale = 1;
}
