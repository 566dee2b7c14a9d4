namespace App.GUI.InputHandling;

/// <summary>
/// An area on which a finger drags to look around. Frames get the way in pixels; physics steps get the same speed for the
/// time of a step.
/// </summary>
[CreationOrder(WakeOrder.Controls + 1)]
public sealed class ScreenPad : Component, IAxes2, IPointerDown, IPointerUp, IDrag
{
    public string axesName = "ScreenPad";

    Axes2Handler axes2Handler = new();
    bool touched;
    int pointerId;
    Vector2 axes, axesPerTime, lastPointerPosition;
    double lastDragTime;

    public Vector2 GetAxes()
    {
        if (Time.InPhysicsStep)
            return touched ? axesPerTime * Time.PhysicsStep : Vector2.Zero;
        return lastDragTime == Time.ExactNow ? axes : Vector2.Zero;
    }

    public bool Touched() => touched;

    public bool ComparePointerId(int pointer) => touched && pointerId == pointer;

    public void TryReleasePointer(int pointer)
    {
        if (ComparePointerId(pointer))
            Release();
    }

    public void OnPointerDown(PointerEvent pointer) => Press(pointer.Id, pointer.Position);

    public void OnDrag(PointerEvent pointer) => Drag(pointer.Id, pointer.Position);

    public void OnPointerUp(PointerEvent pointer) => TryReleasePointer(pointer.Id);

    internal void Press(int pointer, Vector2 at)
    {
        if (touched)
            return;
        touched = true;
        pointerId = pointer;
        lastPointerPosition = at;
        lastDragTime = Time.ExactNow;
    }

    internal void Drag(int pointer, Vector2 to)
    {
        if (!ComparePointerId(pointer))
            return;
        axes = to - lastPointerPosition;
        axesPerTime = axes / Time.Delta;
        lastPointerPosition = to;
        lastDragTime = Time.ExactNow;
    }

    protected override void OnCreated() =>
        axes2Handler = ServiceLocator.Get<InputContainer>(showError: true).OrNull()?.GetAxes2Handler(axesName) ?? axes2Handler;

    protected override void OnEnabled() => axes2Handler.AddAxes(this);

    /// <summary>A finger that rests turns nothing, in physics steps neither.</summary>
    protected override void OnFrame()
    {
        if (touched && lastDragTime != Time.ExactNow)
            axesPerTime = Vector2.Zero;
    }

    /// <summary>Nobody tells a hidden pad that the finger has gone.</summary>
    protected override void OnDisabled()
    {
        axes2Handler.RemoveAxes(this);
        Release();
    }

    void Release()
    {
        touched = false;
        axes = axesPerTime = Vector2.Zero;
    }
}
