namespace App.AI;

/// <summary>
/// Goes with a part of the body of whoever has it. The object's own pose is its place on that bone. Let go, it falls and lies there
/// on its flat side until nobody looks.
/// </summary>
public sealed class Held : Component
{
    public HumanBone on = HumanBone.RightHand;

    /// <summary>Its place in the hand of somebody who has snatched it.</summary>
    public Vector3 inHand;

    /// <summary>Lies limp beside it on the ground, and has no part in its shape.</summary>
    public Transform? strap;

    /// <summary>Seconds for which it lies there in any case.</summary>
    const float ShortestStay = 20;

    /// <summary>Degrees a second, and shares of the speed that are left after it has hit the ground.</summary>
    const float Tumble = 540, Bounce = 0.3f, Slide = 0.45f;

    /// <summary>Metres a second with which it no longer bounces, and how deep it falls where there is no ground below a hand.</summary>
    const float Rests = 0.7f, Deepest = 100;

    /// <summary>Share of a strap's height that is left where it lies.</summary>
    const float Limp = 0.05f;

    static readonly int grounds = Layers.Mask(Layers.Default, Layers.Climbable, Layers.Ground);

    Bounds shape;
    Vector3 velocity, flatSide;
    float floor, letGoAt;
    bool isFalling, isLost;

    protected override void OnCreated()
    {
        shape = Find<MeshRenderer>().OrNull()?.mesh?.Bounds ?? default;
        var size = shape.Size;
        flatSide = size.X < size.Y && size.X < size.Z ? Vector3.UnitX : size.Y < size.Z ? Vector3.UnitY : Vector3.UnitZ;
    }

    public void LetGo(Vector3 velocity)
    {
        Object.SetParent(null);
        strap.OrNull()?.LocalScale = Vector3.One - flatSide * (1 - Limp);
        Find<AudioSource>().OrNull()?.Stop();
        (this.velocity, isFalling, isLost, letGoAt) = (velocity, true, true, Time.Now);
        floor = PhysicsQuery.Ray(Transform.Position, -Vector3.UnitY, out var ground, Deepest, grounds, Triggers.Ignore)
            ? ground.Point.Y : Transform.Position.Y - Deepest;
    }

    protected override void OnFrame()
    {
        if (isFalling)
            Fall();
        else if (isLost && Time.Now > letGoAt + ShortestStay && !PlayerView.Sees(Transform.Position))
            Find<Poolable>().OrNull()?.Push();
    }

    protected override void OnDisabled()
    {
        isFalling = isLost = false;
        strap.OrNull()?.LocalScale = Vector3.One;
    }

    void Fall()
    {
        velocity += PhysicsWorld.Gravity * Time.Delta;
        var rotation = Maths.RotateTowards(Transform.Rotation, Lying(), Tumble * Time.Delta);
        var middle = Transform.TransformPoint(shape.Center) + velocity * Time.Delta;
        var lowest = floor + Vector3.Dot(shape.Extents, flatSide);
        if (middle.Y <= lowest)
        {
            middle.Y = lowest;
            velocity *= new Vector3(Slide, -Bounce, Slide);
            if (velocity.Length() < Rests)
                (isFalling, rotation) = (false, Lying());
        }
        Transform.SetPose(middle - Vector3.Transform(shape.Center, rotation), rotation);
    }

    /// <summary>The shortest way onto the flat side.</summary>
    Quaternion Lying()
    {
        var side = Vector3.Transform(flatSide, Transform.Rotation);
        var goal = side.Y < 0 ? -Vector3.UnitY : Vector3.UnitY;
        var axis = Vector3.Cross(side, goal);
        return axis.LengthSquared() < 1e-6f ? Transform.Rotation
            : Quaternion.Normalize(Quaternion.CreateFromAxisAngle(Vector3.Normalize(axis),
                Maths.Angle(side, goal) * Maths.DegreesToRadians) * Transform.Rotation);
    }
}
