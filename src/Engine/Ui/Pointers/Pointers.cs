/*
 * Hands the frame's touches to one Finger per id, which lives from its first touch until that
 * touch ends. The mouse has a lasting Finger, because it hovers and scrolls without a press.
 * Dispatch follows the touches first and points the mouse only if it was not among them, so it
 * moves once per frame.
 */
using Touch = Engine.Inputs.Touch;

namespace Engine.Ui;

/// <summary>Brings the touches of a frame to the canvases.</summary>
public static class Pointers
{
    static readonly List<Finger> fingers = [];
    static Finger mouse = new(Touch.Mouse);

    internal static void Dispatch()
    {
        var isMouseDown = false;
        foreach (var touch in Input.Touches)
        {
            isMouseDown |= touch.Id == Touch.Mouse;
            Follow(touch);
        }
        if (Input.CursorCaptured)
            mouse.Leave();
        else if (!isMouseDown)
            mouse.Point(Input.MousePosition, Input.Scroll);
    }

    /// <summary>
    /// Forgets all fingers without sending them any up or exit events.
    /// </summary>
    internal static void Reset()
    {
        fingers.Clear();
        mouse = new(Touch.Mouse);
    }

    static void Follow(Touch touch)
    {
        var finger = FingerFor(touch.Id);
        switch (touch.Phase)
        {
            case TouchPhase.Began:
                finger.Press(touch.Position);
                break;
            case TouchPhase.Moved:
                finger.Move(touch.Position);
                break;
            case TouchPhase.Ended:
                finger.Lift(touch.Position);
                // The mouse still hovers after its button is let go; a lifted finger is nowhere,
                // so its objects get their exits.
                if (finger != mouse)
                {
                    finger.Leave();
                    fingers.Remove(finger);
                }
                break;
        }
    }

    static Finger FingerFor(int id)
    {
        if (id == Touch.Mouse)
            return mouse;
        foreach (var finger in fingers)
            if (finger.Id == id)
                return finger;
        fingers.Add(new Finger(id));
        return fingers[^1];
    }
}
