namespace Engine.Ui;

/// <summary>A switch that is on or off. A change is reported whoever makes it, the player or code.</summary>
public class Toggle : Control, IPointerClick
{
    const float SlideSeconds = 0.12f;

    /// <summary>Fades in while on.</summary>
    public Graphic? mark;

    /// <summary>Slides from the left end of the object to the right one.</summary>
    public UiRect? knob;

    float shown;

    [Authored]
    public bool isOn
    {
        get;
        set
        {
            if (Set(ref field, value))
                ValueChanged.Raise(value);
        }
    }

    public Signal<bool> ValueChanged { get; } = new();

    public virtual void OnPointerClick(PointerEvent pointer)
    {
        if (IsInteractable)
            isOn = !isOn;
    }

    protected override void OnEnabled()
    {
        base.OnEnabled();
        Show(isOn ? 1 : 0);
    }

    protected override void OnFrame()
    {
        base.OnFrame();
        var goal = isOn ? 1 : 0;
        if (shown != goal)
            Show(Maths.MoveTowards(shown, goal, Time.RealDelta / SlideSeconds));
    }

    void Show(float part)
    {
        shown = part;
        if (mark.Exists())
            mark.Tint = mark.Tint with { A = part };
        if (knob.Exists())
        {
            knob.anchorMin = knob.anchorMin with { X = part };
            knob.anchorMax = knob.anchorMax with { X = part };
            knob.pivot = knob.pivot with { X = part };
        }
    }
}
