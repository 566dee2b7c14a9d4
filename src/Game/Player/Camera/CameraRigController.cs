namespace App.Player;

/// <summary>Moves the main camera about its anchor, over the shoulder. The look pad swings it around; walls push it closer.</summary>
[CreationOrder(WakeOrder.Cameras)]
public sealed class CameraRigController : Component
{
    public float distance = 4.2f;

    /// <summary>From the anchor.</summary>
    public Vector3 shoulder = new(0.45f, 0.6f, 0);
    public float degreesPerPixel = 0.16f;

    /// <summary>The nearest it comes when something is in the way.</summary>
    public float minimumCollisionDistance = 0.5f;

    /// <summary>People and things in flight pass through the picture; they do not push the camera.</summary>
    const int Walls = Layers.Seen & ~(1 << Layers.Player | 1 << Layers.Enemy | 1 << Layers.Impact);

    /// <summary>Keeps the near plane out of walls, in metres.</summary>
    const float Radius = 0.12f;

    /// <summary>Whoever moves on by more metres in one frame was set down somewhere else.</summary>
    const float Leap = 3;

    /// <summary>Metres that the picture may stay behind somebody who falls or shoots up.</summary>
    const float Lag = 0.4f;

    Vector3 anchor, drift;
    float yaw, pitch = 8, free;

    /// <summary>The point it looks at.</summary>
    public Transform? Anchor { get; set; }

    /// <summary>In the anchor's own space.</summary>
    public Vector3 AnchorOffset { get; set; }

    /// <summary>Behind whatever it follows.</summary>
    public void LookAhead(Transform target) => (anchor, yaw, free) = (target.Position, target.EulerAngles.Y, distance);

    /// <summary>Brings a point into the middle of the picture.</summary>
    public void TurnTo(Vector3 point)
    {
        var angles = Maths.EulerOf(Maths.LookRotation(point - Transform.Position));
        (pitch, yaw) = (Maths.DeltaAngle(0, angles.X), angles.Y);
    }

    protected override void OnLateFrame()
    {
        if (!Anchor.Exists())
            return;
        var drag = InputUtils.ScreenPad.GetAxes() * degreesPerPixel;
        yaw += drag.X;
        pitch = Math.Clamp(pitch - drag.Y, -50, 75);

        // Only steps up and down are smoothed; on the level the camera keeps up exactly.
        var point = Anchor.TransformPoint(AnchorOffset);
        if ((point - anchor).Length() > Leap)
            anchor = point;
        var height = Maths.SmoothDamp(anchor, point, ref drift, 0.1f, Time.Delta).Y;
        anchor = point with { Y = Math.Clamp(height, point.Y - Lag, point.Y + Lag) };
        var rotation = Maths.Euler(pitch, yaw);
        var neck = anchor + Vector3.UnitY * shoulder.Y;
        var aside = Vector3.Transform(Vector3.UnitX, rotation);
        // A little thicker, so that the way back does not begin inside the wall that stops this one.
        var eye = neck + aside * FreeWay(neck, aside, shoulder.X, Radius + 0.04f);
        var room = FreeWay(eye, Vector3.Transform(-Vector3.UnitZ, rotation), distance, Radius);
        // In at once, out again gently.
        free = Math.Min(room, Maths.Lerp(free, room, 4 * Time.Delta));
        Transform.SetPose(eye - Vector3.Transform(Vector3.UnitZ, rotation) * free, rotation);
    }

    static float FreeWay(Vector3 from, Vector3 direction, float distance, float radius)
    {
        if (PhysicsQuery.SphereCast(from, radius, direction, out var hit, distance, Walls, Triggers.Ignore))
            distance = hit.Distance;
        // A sweep leaves out walls that it touches from the start; a ray does not.
        return PhysicsQuery.Ray(from, direction, out var wall, distance + radius, Walls, Triggers.Ignore)
            ? MathF.Max(0, wall.Distance - radius) : distance;
    }
}
