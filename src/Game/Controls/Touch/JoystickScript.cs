/*
 * Turns the place of the finger in a touch zone into two axes whose joint length is at most 1. The
 * zone's events move the axes and the knob, while Activate and Deactivate, called from outside,
 * decide whether the stick counts as touched. While enabled, it is listed in a handler, which asks
 * Touched before it takes the axes.
 */
namespace App.GUI.InputHandling;

/// <summary>A stick: its knob goes with the finger up to a rim and tells how far.</summary>
[CreationOrder(WakeOrder.Controls + 1)]
public sealed class JoystickScript : Component, IAxes2
{
    public string axesName = "Joystick";

    /// <summary>The way to the rim, in widths of the knob.</summary>
    public float maxPadDistance = 1;

    public UiRect padRectTransform = null!;

    /// <summary>Shows the knob only while a finger holds it.</summary>
    public bool hidePad;

    UiRect? rectTransform;
    TouchZoneScript? touchZone;
    Axes2Handler axes2Handler = new();
    bool touched;
    Vector2 axes;

    public Vector2 GetAxes() => axes;

    public bool Touched() => touched;

    public void Activate()
    {
        touched = true;
        if (hidePad)
            padRectTransform.Object.Active = true;
        // The finger may rest after its touch, so the axes are taken now and not only at its next
        // move.
        OnTouchMove();
    }

    public void Deactivate()
    {
        touched = false;
        if (hidePad)
            padRectTransform.Object.Active = false;
        axes = Vector2.Zero;
        padRectTransform.Transform.LocalPosition = Vector3.Zero;
    }

    public void OnTouchMove()
    {
        if (!touchZone.Exists() || !touchZone.Touched)
            return;
        var finger = Transform.InverseTransformPoint(new(touchZone.GetTouchPosition, 0));
        var way = new Vector2(finger.X, finger.Y) / Radius;
        // With a radius of 100, a finger at (30, 40) gives (0.3, 0.4). One at (300, 400) gives (3,
        // 4), which is cut to (0.6, 0.8), so the knob stops at (60, 80).
        axes = way.Length() > 1 ? Vector2.Normalize(way) : way;
        padRectTransform.Transform.LocalPosition = new(axes * Radius, 0);
    }

    float Radius => padRectTransform.Size.X * maxPadDistance;

    protected override void OnCreated()
    {
        rectTransform = this.GetComponentSafe<UiRect>();
        touchZone = this.GetComponentInParentsSafe<TouchZoneScript>();
        // Without a container the stick keeps its own handler, so that adding and removing still
        // work.
        axes2Handler = ServiceLocator.Get<InputContainer>(showError: true).OrNull()?.GetAxes2Handler(axesName) ?? axes2Handler;
    }

    protected override void OnEnabled()
    {
        axes2Handler.AddAxes(this);
        if (!touchZone.Exists())
            return;
        touchZone.OnTouchMove += OnTouchMove;
        touchZone.OnTouchDown += OnTouchMove;
    }

    protected override void OnDisabled()
    {
        axes2Handler.RemoveAxes(this);
        if (!touchZone.Exists())
            return;
        touchZone.OnTouchMove -= OnTouchMove;
        touchZone.OnTouchDown -= OnTouchMove;
    }
}
