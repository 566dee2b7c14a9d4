namespace App.GUI.InputHandling;

/// <summary>Drags the pad beside it with the mouse, while the cursor is captured or the look button held.</summary>
[CreationOrder(WakeOrder.Controls)]
public sealed class MouseLook : Component
{
    const Key LookButton = Key.MouseRight;

    /// <summary>No finger has this number.</summary>
    const int Pointer = -2;

    ScreenPad pad = null!;
    Vector2 position;

    protected override void OnCreated() => pad = Find<ScreenPad>()!;

    protected override void OnFrame()
    {
        if (Input.MouseMovement == Vector2.Zero || !(Input.CursorCaptured || Input.Held(LookButton)))
        {
            pad.TryReleasePointer(Pointer);
            return;
        }
        pad.Press(Pointer, position);
        position += Input.MouseMovement;
        pad.Drag(Pointer, position);
    }

    protected override void OnDisabled() => pad.TryReleasePointer(Pointer);
}
