namespace Engine.Ui;

/// <summary>A number chosen by dragging. A change is reported whoever makes it, the player or code.</summary>
public class Slider : Control, IDrag
{
    /// <summary>Stretches from the low end up to the value.</summary>
    public UiRect? bar;

    /// <summary>Stands at the value.</summary>
    public UiRect? handle;

    public bool isVertical;

    [Authored] public float min { get; set { if (Set(ref field, value)) this.value = this.value; } }

    [Authored] public float max { get; set { if (Set(ref field, value)) this.value = this.value; } } = 1;

    [Authored] public bool wholeNumbers { get; set { if (Set(ref field, value)) this.value = this.value; } }

    [Authored]
    public float value
    {
        get;
        set
        {
            if (!Set(ref field, Allowed(value)))
                return;
            Show();
            ValueChanged.Raise(field);
        }
    }

    public Signal<float> ValueChanged { get; } = new();

    /// <summary>The value's place between the two ends, 0 to 1.</summary>
    public float Part
    {
        get => Maths.InverseLerp(min, max, value);
        set => this.value = Maths.Lerp(min, max, value);
    }

    public override void OnPointerDown(PointerEvent pointer)
    {
        base.OnPointerDown(pointer);
        OnDrag(pointer);
    }

    public void OnDrag(PointerEvent pointer)
    {
        if (!IsInteractable || Track().PointAt(pointer.Position) is not { } point)
            return;
        var area = Track().Area;
        Part = isVertical
            ? Maths.InverseLerp(area.Min.Y, area.Max.Y, point.Y)
            : Maths.InverseLerp(area.Min.X, area.Max.X, point.X);
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        Show();
    }

    /// <summary>The handle may be kept inside the ends by a narrower parent of its own.</summary>
    UiRect Track() =>
        handle.Exists() && handle.Object.Parent.Exists() && handle.Object.Parent.TryFind(out UiRect? track) ? track : Rect;

    float Allowed(float wanted)
    {
        wanted = float.IsNaN(wanted) ? min : Math.Clamp(wanted, min, Math.Max(min, max));
        return wholeNumbers ? MathF.Round(wanted) : wanted;
    }

    void Show()
    {
        if (bar.Exists())
            bar.anchorMax = isVertical ? bar.anchorMax with { Y = Part } : bar.anchorMax with { X = Part };
        if (!handle.Exists())
            return;
        handle.anchorMin = isVertical ? handle.anchorMin with { Y = Part } : handle.anchorMin with { X = Part };
        handle.anchorMax = isVertical ? handle.anchorMax with { Y = Part } : handle.anchorMax with { X = Part };
    }
}
