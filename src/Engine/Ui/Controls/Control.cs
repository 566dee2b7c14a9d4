namespace Engine.Ui;

/// <summary>Something to press or to choose, which shows the state it is in.</summary>
public abstract class Control : UiPart,
    IPointerDown, IPointerUp, IPointerEnter, IPointerExit, ISelected, IDeselected
{
    public bool interactable = true;

    /// <summary>Shows the state; the first graphic of the object unless told otherwise.</summary>
    public Graphic? target;

    [Authored]
    public ColorBlock colors
    {
        get;
        set
        {
            field = value;
            if (isShown)
                ShowNow();
        }
    } = new();

    public PictureSet? pictures;

    /// <summary>How far the whole control goes down while it is pressed, in canvas units.</summary>
    public float pressedSink;

    Picture? ownPicture;
    bool isShown, isPressed, isUnderPointer, isSelected;
    float fade;
    Color fadeFrom;

    public ControlState State { get; private set; } = ControlState.Normal;

    /// <summary>Its own flag and that of all groups above.</summary>
    public bool IsInteractable
    {
        get
        {
            if (!interactable)
                return false;
            for (var at = Object; at.Exists(); at = at.Parent)
                foreach (var component in at.Components)
                    if (component is CanvasGroup { Enabled: true, interactable: false })
                        return false;
            return true;
        }
    }

    /// <summary>Nobody can press twice what has done its work already.</summary>
    protected bool IsLeaving
    {
        get
        {
            for (var at = Object; at.Exists(); at = at.Parent)
                if (at.TryFind(out UiPanelAnimation? panel) && panel.IsLeaving)
                    return true;
            return false;
        }
    }

    public virtual void OnPointerDown(PointerEvent pointer) => isPressed = true;

    public virtual void OnPointerUp(PointerEvent pointer) => isPressed = false;

    public virtual void OnPointerEnter(PointerEvent pointer) => isUnderPointer = true;

    public virtual void OnPointerExit(PointerEvent pointer) => isUnderPointer = false;

    public virtual void OnSelected() => isSelected = true;

    public virtual void OnDeselected() => isSelected = false;

    protected override void OnCreated()
    {
        if (!target.Exists())
            target = Find<Graphic>();
        ownPicture = (target as Image).OrNull()?.picture;
    }

    protected override void OnEnabled()
    {
        isShown = true;
        // It may have been chosen before its screen came up.
        isSelected |= Selection.Current == Object;
        ShowNow();
    }

    /// <summary>Whoever is hidden under a finger gets no release, so it lets go here.</summary>
    protected override void OnDisabled()
    {
        if (isSelected)
            Selection.Select(null);
        isPressed = isUnderPointer = isSelected = false;
        ShowNow();
    }

    protected override void OnFrame()
    {
        var now = StateNow();
        if (now != State)
            Show(now, atOnce: false);
        if (fade < 1 && target.Exists())
        {
            fade = colors.FadeSeconds > 0 ? Math.Min(1, fade + Time.RealDelta / colors.FadeSeconds) : 1;
            target.Tint = Color.Lerp(fadeFrom, colors.For(State), fade);
        }
    }

    /// <summary>Called on every change of state; a control of a special kind shows it in its own way.</summary>
    protected virtual void ShowState(ControlState state, bool atOnce)
    {
        if (!target.Exists())
            return;
        (fade, fadeFrom) = (atOnce ? 1 : 0, target.Tint);
        if (atOnce)
            target.Tint = colors.For(state);
        if (pictures is not null && target is Image image)
            image.picture = pictures.For(state) ?? ownPicture;
        if (pressedSink != 0)
            Rect.Shift = new(0, state == ControlState.Pressed ? -pressedSink : 0);
    }

    ControlState StateNow() =>
        !IsInteractable ? ControlState.Disabled
        : isPressed ? ControlState.Pressed
        : isSelected ? ControlState.Selected
        : isUnderPointer ? ControlState.Highlighted
        : ControlState.Normal;

    void ShowNow() => Show(StateNow(), atOnce: true);

    void Show(ControlState state, bool atOnce)
    {
        State = state;
        ShowState(state, atOnce);
    }
}
