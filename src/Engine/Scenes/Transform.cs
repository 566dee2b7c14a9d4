using System.Runtime.CompilerServices;

namespace Engine.Scenes;

/// <summary>
/// Where an object is, relative to its parent. World values are worked out when they are asked for and kept until
/// something above changes.
/// </summary>
public sealed class Transform : EngineObject
{
    Vector3 localPosition;
    Quaternion localRotation = Quaternion.Identity;
    Vector3 localScale = Vector3.One;

    bool stale = true;
    Matrix4x4 localToWorld;
    Quaternion worldRotation;

    internal Transform(SceneObject owner) => Object = owner;

    public override SceneObject Object { get; }

    public override bool IsDestroyed => Object.IsDestroyed;

    public Transform? Parent => Object.Parent?.Transform;

    /// <summary>Rises when the world pose has changed since somebody last read it.</summary>
    public int Version { get; private set; }

    internal ITransformWatcher? Watcher { get; set; }

    public Vector3 LocalPosition
    {
        get => localPosition;
        set => SetLocalPose(value, localRotation);
    }

    public Quaternion LocalRotation
    {
        get => localRotation;
        set => SetLocalPose(localPosition, value);
    }

    public Vector3 LocalScale
    {
        get => localScale;
        set
        {
            if (!Maths.IsFinite(value))
            {
                Refuse("a scale", value);
                return;
            }
            localScale = value;
            Invalidate();
        }
    }

    /// <summary>Pitch, yaw and roll in degrees, read back in 0..360.</summary>
    public Vector3 LocalEulerAngles
    {
        get => Maths.EulerOf(localRotation);
        set => LocalRotation = Maths.Euler(value);
    }

    public Vector3 EulerAngles
    {
        get => Maths.EulerOf(Rotation);
        set => Rotation = Maths.Euler(value);
    }

    public Vector3 Position
    {
        get => LocalToWorld.Translation;
        set => LocalPosition = Parent is { } above ? above.InverseTransformPoint(value) : value;
    }

    public Quaternion Rotation
    {
        get { Refresh(); return worldRotation; }
        set => LocalRotation = ToLocal(value);
    }

    /// <summary>The scale along the own axes; exact as long as no turned parent is scaled unevenly.</summary>
    public Vector3 WorldScale
    {
        get => Parent is { } above ? above.WorldScale * localScale : localScale;
        set => LocalScale = Parent is { } above ? Maths.SafeDivide(value, above.WorldScale) : value;
    }

    public Matrix4x4 LocalToWorld
    {
        get { Refresh(); return localToWorld; }
    }

    /// <summary>All zero where a scale is zero: such an object has no inside to speak of.</summary>
    public Matrix4x4 WorldToLocal => Matrix4x4.Invert(LocalToWorld, out var inverse) ? inverse : default;

    public Vector3 Right => Vector3.Transform(Vector3.UnitX, Rotation);

    public Vector3 Up => Vector3.Transform(Vector3.UnitY, Rotation);

    public Vector3 Forward
    {
        get => Vector3.Transform(Vector3.UnitZ, Rotation);
        set => Rotation = Maths.LookRotation(value, Vector3.UnitY);
    }

    public void SetPose(Vector3 position, Quaternion rotation) =>
        SetLocalPose(Parent is { } above ? above.InverseTransformPoint(position) : position, ToLocal(rotation));

    public void SetLocalPose(Vector3 position, Quaternion rotation)
    {
        if (!Maths.IsFinite(position))
        {
            Refuse("a position", position);
            return;
        }
        // All zero turns nothing into nothing.
        if (!(rotation.LengthSquared() is > 1e-6f and < float.PositiveInfinity))
        {
            Refuse("a rotation", rotation);
            return;
        }
        localPosition = position;
        localRotation = rotation;
        Invalidate();
    }

    public Vector3 TransformPoint(Vector3 local) => Vector3.Transform(local, LocalToWorld);

    public Vector3 InverseTransformPoint(Vector3 world) => Vector3.Transform(world, WorldToLocal);

    /// <summary>Turned only: the length stays.</summary>
    public Vector3 TransformDirection(Vector3 local) => Vector3.Transform(local, Rotation);

    public Vector3 InverseTransformDirection(Vector3 world) => Vector3.Transform(world, Quaternion.Conjugate(Rotation));

    /// <summary>Turned and scaled.</summary>
    public Vector3 TransformVector(Vector3 local) => Vector3.TransformNormal(local, LocalToWorld);

    public void LookAt(Vector3 point) => LookAt(point, Vector3.UnitY);

    public void LookAt(Vector3 point, Vector3 up) => Rotation = Maths.LookRotation(point - Position, up);

    /// <summary>Turns about the own axes by pitch, yaw and roll in degrees.</summary>
    public void Rotate(Vector3 degrees) => LocalRotation = Quaternion.Normalize(localRotation * Maths.Euler(degrees));

    /// <summary>Swings around a world point that stays where it is.</summary>
    public void RotateAround(Vector3 pivot, Vector3 axis, float degrees)
    {
        var turn = Quaternion.CreateFromAxisAngle(Vector3.Normalize(axis), degrees * Maths.DegreesToRadians);
        SetPose(pivot + Vector3.Transform(Position - pivot, turn), Quaternion.Normalize(turn * Rotation));
    }

    /// <summary>Everything below has moved too. Stops where nobody has looked since the last change.</summary>
    internal void Invalidate()
    {
        if (stale && Version > 0)
            return;
        stale = true;
        Version++;
        Watcher?.OnMoved();
        foreach (var child in Object.Children.items)
            child.Transform.Invalidate();
    }

    void Refuse(string what, object value)
    {
        OddNumbers.Report(Object, what, value);
        Watcher?.OnPoseRefused();
    }

    Quaternion ToLocal(Quaternion world) =>
        Parent is { } above ? Quaternion.Normalize(Quaternion.Conjugate(above.Rotation) * world) : world;

    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    void Refresh()
    {
        if (stale)
            WorkOut();
    }

    void WorkOut()
    {
        var local = Matrix4x4.CreateFromQuaternion(localRotation);
        local.M11 *= localScale.X; local.M12 *= localScale.X; local.M13 *= localScale.X;
        local.M21 *= localScale.Y; local.M22 *= localScale.Y; local.M23 *= localScale.Y;
        local.M31 *= localScale.Z; local.M32 *= localScale.Z; local.M33 *= localScale.Z;
        local.Translation = localPosition;
        if (Parent is { } above)
        {
            localToWorld = local * above.LocalToWorld;
            worldRotation = above.worldRotation * localRotation;
        }
        else
        {
            localToWorld = local;
            worldRotation = localRotation;
        }
        stale = false;
    }
}
