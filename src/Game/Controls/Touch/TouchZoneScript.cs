/*
 * Takes the first finger that comes down and ignores others until that one lifts or the zone is
 * disabled, and tells its listeners of each step by events.
 */
namespace App.GUI.InputHandling;

/// <summary>An area that follows one finger from its touch to its release.</summary>
public sealed class TouchZoneScript : Component, IPointerDown, IPointerUp, IDrag
{
    int pointerId;
    Vector2 lastPointerPosition;

    public event Action? OnTouchDown, OnTouchUp, OnTouchMove;

    public bool Touched { get; private set; }

    public Vector2 GetTouchPosition => lastPointerPosition;

    public void OnPointerDown(PointerEvent pointer)
    {
        if (Touched)
            return;
        Touched = true;
        pointerId = pointer.Id;
        lastPointerPosition = pointer.Position;
        // Comes last, since a listener reads Touched and the position during the call.
        OnTouchDown?.Invoke();
    }

    public void OnDrag(PointerEvent pointer)
    {
        if (!Touched || pointer.Id != pointerId)
            return;
        lastPointerPosition = pointer.Position;
        OnTouchMove?.Invoke();
    }

    public void OnPointerUp(PointerEvent pointer)
    {
        if (pointer.Id == pointerId)
            LetGo();
    }

    protected override void OnDisabled() => LetGo();

    void LetGo()
    {
        // The finger's number outlasts its release, so this check keeps a second release from
        // being told.
        if (!Touched)
            return;
        Touched = false;
        OnTouchUp?.Invoke();
    }
}
