namespace Engine.Ui;

/// <summary>
/// A handle in a groove: its length tells how much is visible, its place which part. Usually a scroll view moves it.
/// </summary>
public class Scrollbar : Control, IDrag
{
    public UiRect? handle;
    public bool isVertical = true;

    /// <summary>0 is the bottom or the left end.</summary>
    [Authored]
    public float value
    {
        get;
        set
        {
            if (!Set(ref field, float.IsNaN(value) ? 0 : Math.Clamp(value, 0, 1)))
                return;
            Show();
            ValueChanged.Raise(field);
        }
    } = 1;

    /// <summary>The handle's length as a part of the groove.</summary>
    [Authored] public float size { get; set { if (Set(ref field, Math.Clamp(value, 0.05f, 1))) Show(); } } = 0.3f;

    public Signal<float> ValueChanged { get; } = new();

    public void OnDrag(PointerEvent pointer)
    {
        if (!IsInteractable || size >= 1)
            return;
        var length = (isVertical ? Rect.Size.Y : Rect.Size.X) * Rect.Transform.WorldScale.X * (1 - size);
        if (length > 0)
            value += (isVertical ? pointer.Movement.Y : pointer.Movement.X) / length;
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        Show();
    }

    void Show()
    {
        if (!handle.Exists())
            return;
        var (from, to) = (value * (1 - size), value * (1 - size) + size);
        handle.anchorMin = isVertical ? handle.anchorMin with { Y = from } : handle.anchorMin with { X = from };
        handle.anchorMax = isVertical ? handle.anchorMax with { Y = to } : handle.anchorMax with { X = to };
    }
}
