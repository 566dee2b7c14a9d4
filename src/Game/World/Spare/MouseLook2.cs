/*
 * Adds mouse movement to the object's local angles each frame: yaw is read back from the
 * transform, pitch is summed in a field.
 */
namespace App.Showpieces;

/// <summary>Turns its object with the mouse.</summary>
public sealed class MouseLook2 : Component
{
    public RotationAxes axes = RotationAxes.MouseXAndY;
    public float sensitivityX = 15, sensitivityY = 15;

    /// <summary>Degrees of looking down and up.</summary>
    public float minimumY = -60, maximumY = 60;

    float rotationY;

    protected override void OnFirstFrame()
    {
        // Otherwise collisions could turn the object as well.
        if (TryFind(out Body? body))
            body.frozen |= FrozenAxes.Rotation;
    }

    protected override void OnFrame()
    {
        var turn = Input.Axis("Mouse X") * sensitivityX;
        if (axes == RotationAxes.MouseX)
        {
            Transform.Rotate(new(0, turn, 0));
            return;
        }
        var yaw = Transform.LocalEulerAngles.Y + (axes == RotationAxes.MouseXAndY ? turn : 0);
        // Clamping the sum itself lets a push back count at once: 55 plus 10 stays at 60, then
        // minus 5 gives 55.
        rotationY = Math.Clamp(rotationY + Input.Axis("Mouse Y") * sensitivityY, minimumY, maximumY);
        Transform.LocalEulerAngles = new(-rotationY, yaw, 0);
    }
}

public enum RotationAxes
{
    MouseXAndY = 0,
    MouseX = 1,
    MouseY = 2,
}
