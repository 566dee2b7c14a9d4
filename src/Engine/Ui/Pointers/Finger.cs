/*
 * Turns the positions of one finger into events for scene objects. Press looks up who takes the
 * press, the click and the drag, and Move and Lift serve those remembered objects rather than
 * whatever lies under the finger later. Hover runs beside this and keeps the chain of objects that
 * were told of an enter. One PointerEvent is updated before the handlers run and is shared by them
 * all, so a handler that needs a value later has to copy it.
 */
namespace Engine.Ui;

/// <summary>Follows one finger, or the mouse, and tells the objects under it.</summary>
internal sealed class Finger(int id)
{
    /// <summary>In pixels: what can be clicked, or a list with buttons, is only dragged after this way.</summary>
    const float ClickSlack = 12;

    readonly PointerEvent pointer = new() { Id = id };
    /// <summary>
    /// Innermost object first, then its parents. The two lists swap roles in Enter, so that a
    /// change of hover needs no new list.
    /// </summary>
    List<SceneObject> inside = [], before = [];
    /// <summary>
    /// May be three different objects, such as a button that is pressed and clicked inside a list
    /// that is dragged.
    /// </summary>
    SceneObject? pressed, clicked, dragged;

    public int Id => id;

    public void Press(Vector2 position)
    {
        pointer.Position = pointer.PressPosition = position;
        pointer.Movement = Vector2.Zero;
        var hit = Hover();
        pressed = Handlers.Above<IPointerDown>(hit);
        clicked = Handlers.Above<IPointerClick>(hit);
        dragged = Handlers.Above<IDrag>(hit);
        // Passes null where nothing selectable was pressed, which deselects. Its handlers run
        // before the press is told, hence the check that follows.
        Selection.Select(Handlers.Above<ISelected>(hit));
        if (pressed.Exists())
            Handlers.Call<IPointerDown, PointerEvent>(pressed, pointer, static (handler, it) => handler.OnPointerDown(it));
    }

    public void Move(Vector2 position)
    {
        pointer.Movement = position - pointer.Position;
        pointer.Position = position;
        Hover();
        // After Hover, because enter and exit handlers may hide a target.
        ForgetHidden();
        if (pointer.Movement == Vector2.Zero || !dragged.Exists())
            return;
        if (!pointer.IsDragging && !BeginDrag())
            return;
        // Checked again, since the handlers that BeginDrag calls may have destroyed it.
        if (dragged.Exists())
            Handlers.Call<IDrag, PointerEvent>(dragged, pointer, static (handler, it) => handler.OnDrag(it));
    }

    public void Lift(Vector2 position)
    {
        // First, because this last step can still begin a drag, which takes away the click read
        // below.
        Move(position);
        var hit = Under(position);
        // A click needs the same click target under the finger as at the press. The fields are
        // emptied before any handler runs.
        var (up, click, drag) = (pressed, Handlers.Above<IPointerClick>(hit) == clicked ? clicked : null, dragged);
        (pressed, clicked, dragged) = (null, null, null);
        if (up.Exists())
            Handlers.Call<IPointerUp, PointerEvent>(up, pointer, static (handler, it) => handler.OnPointerUp(it));
        if (pointer.IsDragging && drag.Exists())
            Handlers.Call<IDragEnd, PointerEvent>(drag, pointer, static (handler, it) => handler.OnDragEnd(it));
        else if (click.Exists())
            Handlers.Call<IPointerClick, PointerEvent>(click, pointer, static (handler, it) => handler.OnPointerClick(it));
        // Last, so that the handlers for up and drag end still see whether it was a drag.
        pointer.IsDragging = false;
    }

    /// <summary>Moves without touching, as only the mouse can, and turns its wheel.</summary>
    public void Point(Vector2 position, float scroll)
    {
        pointer.Movement = position - pointer.Position;
        pointer.Position = position;
        var hit = Hover();
        pointer.Scroll = scroll;
        if (scroll != 0 && Handlers.Above<IPointerScroll>(hit) is var target && target.Exists())
            Handlers.Call<IPointerScroll, PointerEvent>(target, pointer, static (handler, it) => handler.OnPointerScroll(it));
    }

    /// <summary>Tells everything that the finger has left or come upon, the innermost object first.</summary>
    public void Leave() => Enter(null);

    static SceneObject? Under(Vector2 pixel) =>
        CanvasWorld.Hit(pixel).OrNull() is { } graphic ? graphic.Object : WorldPointer.Hit(pixel);

    SceneObject? Hover()
    {
        var hit = Under(pointer.Position);
        Enter(hit);
        return hit;
    }

    void Enter(SceneObject? hit)
    {
        // The innermost object stands for the whole chain; while it stays the same, nobody is
        // told.
        if (inside.Count > 0 ? inside[0] == hit : !hit.Exists())
            return;
        (inside, before) = (before, inside);
        inside.Clear();
        for (var at = hit; at.Exists(); at = at.Parent)
            inside.Add(at);
        // Parents common to both chains hear nothing: from button A to button B in panel P, [A, P]
        // becomes [B, P], so A gets the exit and B the enter.
        foreach (var left in before)
            if (left.Exists() && !inside.Contains(left))
                Handlers.Call<IPointerExit, PointerEvent>(left, pointer, static (handler, it) => handler.OnPointerExit(it));
        for (var i = 0; i < inside.Count; i++)
            if (!before.Contains(inside[i]))
                Handlers.Call<IPointerEnter, PointerEvent>(inside[i], pointer,
                    static (handler, it) => handler.OnPointerEnter(it));
    }

    bool BeginDrag()
    {
        // Measured from the press, so slow steps add up: pressed at x 100, a button in a list
        // still waits at 108 and lets the drag begin at 112. Without a click target any movement
        // begins it.
        if (clicked.Exists() && Vector2.Distance(pointer.Position, pointer.PressPosition) < ClickSlack)
            return false;
        pointer.IsDragging = true;
        clicked = null;
        // The press ends here when another object takes over the drag; setting it to null keeps
        // Lift from sending a second up.
        if (pressed.Exists() && pressed != dragged)
        {
            Handlers.Call<IPointerUp, PointerEvent>(pressed, pointer, static (handler, it) => handler.OnPointerUp(it));
            pressed = null;
        }
        if (dragged.Exists())
            Handlers.Call<IDragBegin, PointerEvent>(dragged, pointer, static (handler, it) => handler.OnDragBegin(it));
        return true;
    }

    /// <summary>
    /// Who was hidden under the finger is not told of it any more, even when it comes back before the finger lifts.
    /// </summary>
    void ForgetHidden()
    {
        // Each is judged alone: a hidden button loses its press while the list around it goes on
        // being dragged.
        Forget(ref pressed);
        Forget(ref clicked);
        Forget(ref dragged);
    }

    static void Forget(ref SceneObject? target)
    {
        if (!target.Exists() || !target.ActiveInHierarchy)
            target = null;
    }
}
