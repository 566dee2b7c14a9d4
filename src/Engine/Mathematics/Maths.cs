namespace Engine.Mathematics;

/// <summary>The small calculations that everybody needs. Angles are degrees unless the name says otherwise.</summary>
public static class Maths
{
    public const float DegreesToRadians = MathF.PI / 180;
    public const float RadiansToDegrees = 180 / MathF.PI;

    /// <summary>In one metre a second.</summary>
    public const float KilometresPerHour = 3.6f;

    public static float Lerp(float from, float to, float part) => from + (to - from) * Math.Clamp(part, 0, 1);

    public static float LerpUnclamped(float from, float to, float part) => from + (to - from) * part;

    public static Vector3 Lerp(Vector3 from, Vector3 to, float part) => Vector3.Lerp(from, to, Math.Clamp(part, 0, 1));

    /// <summary>Where a value lies between two others, 0 to 1.</summary>
    public static float InverseLerp(float from, float to, float value) =>
        from == to ? 0 : Math.Clamp((value - from) / (to - from), 0, 1);

    public static float SmoothStep(float part)
    {
        part = Math.Clamp(part, 0, 1);
        return part * part * (3 - 2 * part);
    }

    /// <summary>Lands exactly on the goal.</summary>
    public static float MoveTowards(float from, float to, float most) =>
        MathF.Abs(to - from) <= most ? to : from + MathF.Sign(to - from) * most;

    /// <summary>Lands exactly on the goal.</summary>
    public static Vector3 MoveTowards(Vector3 from, Vector3 to, float most)
    {
        var way = to - from;
        var distance = way.Length();
        return distance <= most || distance == 0 ? to : from + way / distance * most;
    }

    public static float MoveTowardsAngle(float from, float to, float most)
    {
        var turn = DeltaAngle(from, to);
        return MathF.Abs(turn) <= most ? to : from + MathF.Sign(turn) * most;
    }

    /// <summary>The shortest turn from one heading to another, -180 to 180.</summary>
    public static float DeltaAngle(float from, float to)
    {
        var turn = Repeat(to - from, 360);
        return turn > 180 ? turn - 360 : turn;
    }

    public static float LerpAngle(float from, float to, float part) => from + DeltaAngle(from, to) * Math.Clamp(part, 0, 1);

    /// <summary>Folds a value into 0 up to, but not including, the length.</summary>
    public static float Repeat(float value, float length)
    {
        var folded = value - MathF.Floor(value / length) * length;
        return folded >= length || folded < 0 ? 0 : folded;
    }

    /// <summary>False if any part is endless or no number at all.</summary>
    public static bool IsFinite(Vector3 value) => (value.X + value.Y + value.Z) * 0 == 0;

    public static bool Approximately(float a, float b) =>
        MathF.Abs(a - b) < MathF.Max(1e-6f * MathF.Max(MathF.Abs(a), MathF.Abs(b)), 1e-7f);

    /// <summary>Follows a goal like a damped spring that never overshoots; the caller keeps the velocity.</summary>
    public static float SmoothDamp(float current, float goal, ref float velocity, float smoothSeconds, float delta,
        float topSpeed = float.MaxValue)
    {
        var stiffness = 2 / MathF.Max(0.0001f, smoothSeconds);
        var x = stiffness * delta;
        var decay = 1 / (1 + x + 0.48f * x * x + 0.235f * x * x * x);
        var furthest = topSpeed * MathF.Max(0.0001f, smoothSeconds);
        var change = Math.Clamp(current - goal, -furthest, furthest);
        var aim = current - change;
        var push = (velocity + stiffness * change) * delta;
        velocity = (velocity - stiffness * push) * decay;
        var next = aim + (change + push) * decay;
        if (goal - current > 0 != next > goal)
            return next;
        velocity = 0;
        return goal;
    }

    public static Vector3 SmoothDamp(Vector3 current, Vector3 goal, ref Vector3 velocity, float smoothSeconds, float delta)
    {
        var (x, y, z) = (velocity.X, velocity.Y, velocity.Z);
        var next = new Vector3(
            SmoothDamp(current.X, goal.X, ref x, smoothSeconds, delta),
            SmoothDamp(current.Y, goal.Y, ref y, smoothSeconds, delta),
            SmoothDamp(current.Z, goal.Z, ref z, smoothSeconds, delta));
        velocity = new Vector3(x, y, z);
        return next;
    }

    /// <summary>A vector of length 1, or zero where there is no direction.</summary>
    public static Vector3 SafeNormalize(Vector3 value)
    {
        var length = value.Length();
        return length > 1e-5f ? value / length : Vector3.Zero;
    }

    /// <summary>Divides part by part; where the divisor is zero, the value stays.</summary>
    public static Vector3 SafeDivide(Vector3 value, Vector3 by) => new(
        by.X == 0 ? value.X : value.X / by.X,
        by.Y == 0 ? value.Y : value.Y / by.Y,
        by.Z == 0 ? value.Z : value.Z / by.Z);

    public static Vector3 Flat(Vector3 value) => value with { Y = 0 };

    /// <summary>The angle between two directions, 0 to 180.</summary>
    public static float Angle(Vector3 a, Vector3 b)
    {
        var lengths = MathF.Sqrt(a.LengthSquared() * b.LengthSquared());
        return lengths < 1e-15f ? 0 : MathF.Acos(Math.Clamp(Vector3.Dot(a, b) / lengths, -1, 1)) * RadiansToDegrees;
    }

    /// <summary>The turn about an axis that leads from one direction to the other, -180 to 180.</summary>
    public static float SignedAngle(Vector3 from, Vector3 to, Vector3 axis) =>
        Angle(from, to) * (Vector3.Dot(axis, Vector3.Cross(from, to)) < 0 ? -1 : 1);

    public static float Angle(Quaternion a, Quaternion b)
    {
        var dot = MathF.Min(MathF.Abs(Quaternion.Dot(a, b)), 1);
        return dot > 1 - 1e-6f ? 0 : MathF.Acos(dot) * 2 * RadiansToDegrees;
    }

    /// <summary>Pitch looks down, yaw turns right, roll leans left; roll is applied first, yaw last.</summary>
    public static Quaternion Euler(float pitch, float yaw, float roll = 0) => Quaternion.CreateFromYawPitchRoll(
        yaw * DegreesToRadians, pitch * DegreesToRadians, roll * DegreesToRadians);

    public static Quaternion Euler(Vector3 degrees) => Euler(degrees.X, degrees.Y, degrees.Z);

    /// <summary>Pitch, yaw and roll of a rotation, each in 0..360.</summary>
    public static Vector3 EulerOf(Quaternion q)
    {
        var sinPitch = 2 * (q.W * q.X - q.Y * q.Z);
        if (MathF.Abs(sinPitch) > 0.99999f)
            return Folded(MathF.CopySign(MathF.PI / 2, sinPitch), 2 * MathF.Atan2(q.Y, q.W), 0);
        return Folded(
            MathF.Asin(sinPitch),
            MathF.Atan2(2 * (q.W * q.Y + q.Z * q.X), 1 - 2 * (q.X * q.X + q.Y * q.Y)),
            MathF.Atan2(2 * (q.W * q.Z + q.X * q.Y), 1 - 2 * (q.X * q.X + q.Z * q.Z)));
    }

    public static Quaternion LookRotation(Vector3 forward) => LookRotation(forward, Vector3.UnitY);

    /// <summary>Forward to where it looks, up as near to the given one as possible; no direction means no turn.</summary>
    public static Quaternion LookRotation(Vector3 forward, Vector3 up)
    {
        forward = SafeNormalize(forward);
        if (forward == Vector3.Zero)
            return Quaternion.Identity;
        var right = SafeNormalize(Vector3.Cross(up, forward));
        if (right == Vector3.Zero)
            right = SafeNormalize(Vector3.Cross(MathF.Abs(forward.Y) > 0.9f ? Vector3.UnitZ * -forward.Y : Vector3.UnitY,
                forward));
        up = Vector3.Cross(forward, right);
        return Quaternion.Normalize(Quaternion.CreateFromRotationMatrix(new Matrix4x4(
            right.X, right.Y, right.Z, 0, up.X, up.Y, up.Z, 0, forward.X, forward.Y, forward.Z, 0, 0, 0, 0, 1)));
    }

    /// <summary>The shortest turn that leads one direction into another.</summary>
    public static Quaternion FromTo(Vector3 from, Vector3 to)
    {
        (from, to) = (SafeNormalize(from), SafeNormalize(to));
        var dot = Vector3.Dot(from, to);
        if (dot > 0.999999f || from == Vector3.Zero || to == Vector3.Zero)
            return Quaternion.Identity;
        if (dot < -0.999999f)
            return Quaternion.CreateFromAxisAngle(
                Vector3.Normalize(Vector3.Cross(MathF.Abs(from.X) < 0.9f ? Vector3.UnitX : Vector3.UnitY, from)), MathF.PI);
        return Quaternion.Normalize(new Quaternion(Vector3.Cross(from, to), 1 + dot));
    }

    public static Quaternion RotateTowards(Quaternion from, Quaternion to, float mostDegrees)
    {
        var angle = Angle(from, to);
        return angle <= mostDegrees || angle == 0 ? to : Quaternion.Slerp(from, to, mostDegrees / angle);
    }

    static Vector3 Folded(float pitch, float yaw, float roll) => new(
        Repeat(pitch * RadiansToDegrees, 360), Repeat(yaw * RadiansToDegrees, 360), Repeat(roll * RadiansToDegrees, 360));
}
