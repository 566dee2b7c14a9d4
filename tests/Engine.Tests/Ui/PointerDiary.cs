/*
 * Records each pointer callback its object gets as a short word, so that a test can compare a
 * whole gesture with one string. The handlers pass their word to Note, which puts the finger's id
 * behind it. Take joins the words in order of arrival and empties the list, so a test reads one
 * step at a time.
 */
namespace Engine.Tests.Ui;

/// <summary>Notes what its object is told of fingers.</summary>
public sealed class PointerDiary : Component,
    IPointerDown, IPointerUp, IPointerClick, IPointerEnter, IPointerExit, IDragBegin, IDrag, IDragEnd
{
    readonly List<string> notes = [];

    /// <summary>All notes since the last call.</summary>
    public string Take()
    {
        var taken = string.Join(" ", notes);
        notes.Clear();
        return taken;
    }

    public void OnPointerDown(PointerEvent pointer) => Note("down", pointer);

    public void OnPointerUp(PointerEvent pointer) => Note("up", pointer);

    public void OnPointerClick(PointerEvent pointer) => Note("click", pointer);

    public void OnPointerEnter(PointerEvent pointer) => Note("enter", pointer);

    public void OnPointerExit(PointerEvent pointer) => Note("exit", pointer);

    public void OnDragBegin(PointerEvent pointer) => Note("begin", pointer);

    /// <summary>
    /// The movement stands before the id: finger 1 moved 550 to the right gives "drag(550,0)1".
    /// </summary>
    public void OnDrag(PointerEvent pointer) => Note($"drag({pointer.Movement.X},{pointer.Movement.Y})", pointer);

    public void OnDragEnd(PointerEvent pointer) => Note("end", pointer);

    void Note(string what, PointerEvent pointer) => notes.Add(what + pointer.Id);
}
