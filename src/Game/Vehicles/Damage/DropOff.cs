namespace App.Vehicles;

/// <summary>A bumper, bonnet or door that first hangs loose and then falls off when it is bent.</summary>
public sealed class DropOff : Component, IRepairable
{
    /// <summary>The share of the limit from which on it hangs.</summary>
    const float HangsAt = 0.4f;

    /// <summary>Kilograms. Much less, and a car that rolls over it would shoot it away.</summary>
    const float FallenMass = 8;

    /// <summary>Metres a second away from the vehicle, and how long it touches nothing: it is often wedged between two cars.</summary>
    const float ComesOffSpeed = 1.5f, ComesOffSeconds = 0.2f;

    /// <summary>Structural damage.</summary>
    public float impactLimit = 0.1f;

    /// <summary>Degrees about its own axes while it hangs.</summary>
    public Vector3 hanging;

    /// <summary>Lamps that it carries in front of the body: they burst when it falls, or they would hang above it in the air.</summary>
    public SceneObject? lamps;

    ImpactDeformable? deformable;
    BoxCollider? box;
    SceneObject? parentOrg;
    Body? fallen;
    string tagOrg = "";
    Vector3 originalLocalPosition, originalCenter;
    Quaternion originalLocalRotation;
    float impactLimitOrg;
    bool isInitialized;

    public bool IsDroppedOff { get; private set; }

    /// <summary>Its vehicle is still there, and may be mended.</summary>
    public bool IsOwned => parentOrg.Exists();

    protected override void OnCreated()
    {
        deformable = Find<ImpactDeformable>();
        box = Find<BoxCollider>();
        originalCenter = box.OrNull()?.center ?? default;
        (tagOrg, parentOrg, impactLimitOrg) = (Object.Tag, Object.Parent, impactLimit);
        (originalLocalPosition, originalLocalRotation) = (Transform.LocalPosition, Transform.LocalRotation);
        isInitialized = true;
        if (deformable.Exists())
            deformable.OnDeform += OnDeform;
    }

    public void OnDeform(ImpactDeformable part)
    {
        if (IsDroppedOff || !IsActiveAndEnabled)
            return;
        if (part.StructuralDamage > impactLimit)
            Process();
        else if (part.StructuralDamage > impactLimit * HangsAt)
            Hang();
    }

    public void Now()
    {
        if (!IsDroppedOff)
            Process();
    }

    /// <summary>Falls off, with the speed that the vehicle has.</summary>
    public void Process()
    {
        var vehicle = parentOrg.OrNull()?.FindAbove<Body>();
        box.OrNull()?.center = originalCenter;
        Object.Tag = Tags.FallenVehiclePart;
        lamps.SetActiveSafe(false);
        Object.SetParent(null);
        fallen = Object.AddUniqueComponent<Body>();
        fallen.mass = FallenMass;
        if (vehicle.Exists())
        {
            var outwards = Maths.SafeNormalize(Transform.Position - vehicle.WorldCenterOfMass);
            fallen.Velocity = vehicle.VelocityAt(Transform.Position) + outwards * ComesOffSpeed;
            PassThrough(vehicle);
        }
        fallen.detectCollisions = false;
        Invoke(Collide, ComesOffSeconds);
        Object.AddUniqueComponent<Destroy>();
        IsDroppedOff = true;
    }

    public void Repair()
    {
        if (!isInitialized)
            return;
        impactLimit = impactLimitOrg;
        Object.Tag = tagOrg;
        fallen.DestroyNow();
        fallen = null;
        IsDroppedOff = false;
        if (Object.Parent != parentOrg)
            Object.SetParent(parentOrg);
        // Left behind in the street, it was hidden.
        Object.Active = true;
        lamps.SetActiveSafe(true);
        Transform.SetLocalPose(originalLocalPosition, originalLocalRotation);
        box.OrNull()?.center = originalCenter;
        deformable.OrNull()?.Repair();
    }

    /// <summary>What is seen hangs down; what touches stays as high as it was, or it would hold the vehicle at every kerb.</summary>
    void Hang()
    {
        var loose = originalLocalRotation * Maths.Euler(hanging);
        if (Transform.LocalRotation == loose)
            return;
        Transform.LocalRotation = loose;
        if (box.Exists())
            box.center = originalCenter + Vector3.UnitY * MathF.Max(0, Lowest(box, originalLocalRotation) - Lowest(box, loose));
    }

    float Lowest(BoxCollider of, Quaternion turned) =>
        Bounds.Around(originalCenter, of.size).Transformed(Matrix4x4.CreateFromQuaternion(turned)).Min.Y;

    void Collide()
    {
        if (fallen.Exists())
            fallen.detectCollisions = true;
    }

    /// <summary>It lies half inside the vehicle that lost it.</summary>
    void PassThrough(Body vehicle)
    {
        if (!TryFind(out Collider? own))
            return;
        foreach (var other in vehicle.FindAllBelow<Collider>())
            if (other != own)
                own.IgnoreCollision(other);
    }
}
