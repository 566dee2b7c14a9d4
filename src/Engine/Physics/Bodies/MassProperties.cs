using Jitter2.LinearMath;

namespace Engine.Physics;

/// <summary>Where the weight of a group of colliders lies and how it resists turning, as if all were of one material.</summary>
internal readonly record struct MassProperties(Vector3 Center, JSymmetricMatrix Inertia, float Volume, float SmallestExtent)
{
    /// <summary>The shapes are placed around the old centre; the answer is in the body's own space.</summary>
    public static MassProperties Of(List<Collider> colliders, Vector3 oldCenter)
    {
        var volume = 0f;
        var moment = JVector.Zero;
        var aroundOld = JSymmetricMatrix.Zero;
        var box = JBoundingBox.SmallBox;
        foreach (var collider in colliders)
        {
            if (collider.isTrigger || collider.SolidShape is not { } shape)
                continue;
            shape.CalculateMassInertia(out var inertia, out var center, out var part);
            volume += part;
            moment += center * part;
            aroundOld += inertia;
            shape.CalculateBoundingBox(JQuaternion.Identity, JVector.Zero, out var around);
            box = JBoundingBox.CreateMerged(box, around);
        }
        if (volume <= 0)
            return new(Vector3.Zero, JSymmetricMatrix.Identity * 0.1f, 1, 1);

        var shift = moment * (1 / volume);
        var atCenter = aroundOld - (JSymmetricMatrix.Identity * shift.LengthSquared() - JSymmetricMatrix.Outer(shift)) * volume;
        var size = box.Max - box.Min;
        return new(oldCenter + (Vector3)shift, atCenter, volume, MathF.Min(size.X, MathF.Min(size.Y, size.Z)));
    }

    public JSymmetricMatrix InertiaFor(float mass) =>
        // The small share keeps bodies that were scaled to nothing from spinning up without end.
        Inertia * (mass / Volume) + JSymmetricMatrix.Identity * (mass * 1e-6f);

    public static JSymmetricMatrix Diagonal(Vector3 inertia)
    {
        inertia = Vector3.Max(inertia, new Vector3(1e-6f));
        return JSymmetricMatrix.CreateScale(inertia.X, inertia.Y, inertia.Z);
    }
}
