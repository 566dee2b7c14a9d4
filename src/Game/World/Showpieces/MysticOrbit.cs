namespace App.Showpieces;

/// <summary>A camera that circles what it looks at. The right mouse button turns it, the wheel brings it closer.</summary>
public sealed class MysticOrbit : Component
{
    public Transform? target;

    /// <summary>Metres.</summary>
    public float distance = 5, distanceMin = 0.5f, distanceMax = 15;

    /// <summary>Degrees a frame that a push of the mouse is worth.</summary>
    public float xSpeed = 120, ySpeed = 120;

    /// <summary>Degrees of the view from above.</summary>
    public float yMinLimit = -20, yMaxLimit = 80;

    /// <summary>The higher, the sooner it comes to rest.</summary>
    public float smoothTime = 2;

    const float MouseShare = 0.02f, WheelStep = 5;

    float rotationYAxis, rotationXAxis, velocityX, velocityY;

    protected override void OnFirstFrame()
    {
        (rotationXAxis, rotationYAxis) = (Transform.EulerAngles.X, Transform.EulerAngles.Y);
        if (TryFind(out Body? body))
            body.frozen |= FrozenAxes.Rotation;
    }

    protected override void OnLateFrame()
    {
        if (!target.Exists())
            return;
        if (Input.Held(Key.MouseRight))
        {
            velocityX += xSpeed * Input.Axis("Mouse X") * distance * MouseShare;
            velocityY += ySpeed * Input.Axis("Mouse Y") * MouseShare;
        }
        rotationYAxis += velocityX;
        rotationXAxis = ClampAngle(rotationXAxis - velocityY, yMinLimit, yMaxLimit);
        distance = Math.Clamp(distance - WheelStep * Input.Axis("Mouse ScrollWheel"), distanceMin, distanceMax);
        if (PhysicsQuery.Line(target.Position, Transform.Position, out var hit))
            distance -= hit.Distance;
        var rotation = Maths.Euler(rotationXAxis, rotationYAxis);
        Transform.SetPose(target.Position + Vector3.Transform(new(0, 0, -distance), rotation), rotation);
        velocityX = Maths.Lerp(velocityX, 0, Time.Delta * smoothTime);
        velocityY = Maths.Lerp(velocityY, 0, Time.Delta * smoothTime);
    }

    static float ClampAngle(float angle, float min, float max)
    {
        angle += angle < -360 ? 360 : angle > 360 ? -360 : 0;
        return Math.Clamp(angle, min, max);
    }
}
