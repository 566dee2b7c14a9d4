/*
 * Keeps the camera behind the cart by means of a smoothed copy of the cart's position, the anchor,
 * and two angles that the mouse changes. OnFirstFrame has to find the driver before it reads Cart
 * or Heading. Each late frame then turns the view, moves the anchor and sets the eye back from a
 * point above it, as far as FreeDistance allows.
 */
namespace Content.Yard;

/// <summary>
/// Follows the player's cart. The mouse swings it around; while driving, it comes back behind the cart by itself.
/// </summary>
[CreationOrder(1)]
sealed class ChaseCamera : Component
{
    public float distance = 6.5f;
    public float height = 1.3f;
    public float degreesPerPixel = 0.2f;
    public float pitch = 14;
    public float secondsUntilReturn = 1.5f;

    CartDriver? driver;
    /// <summary>
    /// SmoothDamp keeps its own state in speed, so it has to last from frame to frame.
    /// </summary>
    Vector3 anchor, speed;
    float yaw, restingSince;

    protected override void OnFirstFrame()
    {
        driver = World.Find<CartDriver>();
        anchor = Cart.Position;
        yaw = Heading;
        Input.CursorCaptured = true;
    }

    protected override void OnLateFrame()
    {
        if (Input.Pressed(Key.Escape))
            Input.CursorCaptured = false;
        else if (Input.Pressed(Key.MouseLeft))
            Input.CursorCaptured = true;

        Swing();
        anchor = Maths.SmoothDamp(anchor, Cart.Position, ref speed, 0.12f, Time.Delta);
        var looksAt = anchor + new Vector3(0, height, 0);
        var rotation = Maths.Euler(pitch, yaw);
        Transform.SetPose(looksAt - Vector3.Transform(Vector3.UnitZ, rotation) * FreeDistance(looksAt, rotation), rotation);
    }

    Transform Cart => driver!.Transform;

    /// <summary>
    /// 0 along z and 90 along x, the same sense as yaw.
    /// </summary>
    float Heading => MathF.Atan2(Cart.Forward.X, Cart.Forward.Z) * Maths.RadiansToDegrees;

    void Swing()
    {
        var drag = Input.CursorCaptured || Input.Held(Key.MouseRight) ? Input.MouseMovement * degreesPerPixel : Vector2.Zero;
        yaw += drag.X;
        pitch = Math.Clamp(pitch - drag.Y, -10, 70);
        if (drag != Vector2.Zero)
            restingSince = Time.Now;
        // Speed is negative in reverse, so backing up does not turn the view. At 60 frames a
        // second this closes about 4 percent of the angle each frame.
        if (driver!.Speed > 2 && Time.Now - restingSince > secondsUntilReturn)
            yaw = Maths.LerpAngle(yaw, Heading, 2.5f * Time.Delta);
    }

    /// <summary>Shorter where a wall stands in the way.</summary>
    float FreeDistance(Vector3 from, Quaternion rotation)
    {
        var backwards = Vector3.Transform(-Vector3.UnitZ, rotation);
        var walls = Layers.Mask(Layers.Default, Layers.Ground);
        return PhysicsQuery.SphereCast(from, 0.25f, backwards, out var hit, distance, walls, Triggers.Ignore)
            ? hit.Distance : distance;
    }
}
