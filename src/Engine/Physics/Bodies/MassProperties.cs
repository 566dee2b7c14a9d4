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

    /// <summary>How readily a body of this mass turns.</summary>
    public JSymmetricMatrix InverseInertiaFor(float mass)
    {
        // Brought near 1 first: the inertia of a marble is too small to be inverted as it is. The little extra keeps
        // needles from spinning up without end.
        var size = MathF.Max(Inertia.Trace(), 1e-30f);
        JSymmetricMatrix.Inverse(Inertia * (1 / size) + JSymmetricMatrix.Identity * 1e-3f, out var inverse);
        return inverse * (Volume / (size * mass));
    }

    public static JSymmetricMatrix InverseOf(Vector3 inertia)
    {
        inertia = Vector3.One / Vector3.Max(inertia, new Vector3(1e-9f));
        return JSymmetricMatrix.CreateScale(inertia.X, inertia.Y, inertia.Z);
    }
}
