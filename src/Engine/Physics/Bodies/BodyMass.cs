namespace Engine.Physics;

/// <summary>How heavy it is, where its weight lies and how it resists turning.</summary>
public sealed partial class Body
{
    Vector3 massCenter;
    bool massIsStale;

    [Authored]
    public float mass
    {
        get;
        set { field = MathF.Max(OddNumbers.Refuse(this, value, field, "a mass"), 1e-4f); MassChanged(); }
    } = 1;

    /// <summary>In the body's own space; unset, it follows from the colliders.</summary>
    [Authored] public Vector3? centerOfMass
    {
        get;
        set
        {
            field = value is { } own ? OddNumbers.Refuse(this, own, field ?? default, "a centre of mass") : null;
            MassChanged();
        }
    }

    /// <summary>Resistance to turning about the body's own axes; unset, it follows from the colliders.</summary>
    [Authored] public Vector3? inertia
    {
        get;
        set { field = value is { } own ? OddNumbers.Refuse(this, own, field ?? Vector3.One, "an inertia") : null; MassChanged(); }
    }

    public Vector3 WorldCenterOfMass
    {
        get
        {
            PhysicsWorld.Sync();
            var (position, rotation) = ExactPose;
            return position + Vector3.Transform(massCenter, rotation);
        }
    }

    internal Vector3 MassCenter => massCenter;

    internal void MassChanged()
    {
        massIsStale = true;
        if (Rigid is not null)
            PhysicsNode.Of(Object).Queue();
    }

    /// <summary>After colliders came, went or changed: where the weight lies and how it resists turning.</summary>
    internal void SyncMass()
    {
        if (!massIsStale)
            return;
        massIsStale = false;
        var weight = MassProperties.Of(Colliders, massCenter);
        smallestExtent = weight.SmallestExtent;
        var center = centerOfMass is { } own ? own * Transform.WorldScale : weight.Center;
        if (center != massCenter)
        {
            massCenter = center;
            foreach (var collider in Colliders)
                collider.PlaceShapes();
            poseIsStale = true;
        }
        // Also for a kinematic body that had no colliders until now.
        SyncPose();
        var lightness = inertia is { } given ? MassProperties.InverseOf(given) : weight.InverseInertiaFor(mass);
        Rigid!.SetMassInertia(lightness, 1 / mass, setAsInverse: true);
    }
}
