namespace Engine.Ui;

// What a component implements to be told of fingers. Events go to the nearest object at or above the touched graphic that has a
// component for them; hidden objects and disabled components get none, so who is hidden under a finger lets go by itself.

public interface IPointerDown : IEngineObject
{
    void OnPointerDown(PointerEvent pointer);
}

/// <summary>Goes to the object that took the press, wherever the finger is now.</summary>
public interface IPointerUp : IEngineObject
{
    void OnPointerUp(PointerEvent pointer);
}

/// <summary>Pressed and let go on the same object without dragging in between.</summary>
public interface IPointerClick : IEngineObject
{
    void OnPointerClick(PointerEvent pointer);
}

/// <summary>Every object at or above the touched graphic is told.</summary>
public interface IPointerEnter : IEngineObject
{
    void OnPointerEnter(PointerEvent pointer);
}

public interface IPointerExit : IEngineObject
{
    void OnPointerExit(PointerEvent pointer);
}

/// <summary>All moves of a drag go to the object on which it began.</summary>
public interface IDrag : IEngineObject
{
    void OnDrag(PointerEvent pointer);
}

public interface IDragBegin : IEngineObject
{
    void OnDragBegin(PointerEvent pointer);
}

public interface IDragEnd : IEngineObject
{
    void OnDragEnd(PointerEvent pointer);
}

public interface IPointerScroll : IEngineObject
{
    void OnPointerScroll(PointerEvent pointer);
}
