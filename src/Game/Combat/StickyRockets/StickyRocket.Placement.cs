namespace App.Weapons;

/// <summary>Where rockets hold: on cars, tanks, people and riders.</summary>
public sealed partial class StickyRocket
{
    /// <summary>How far a rocket leans from the surface towards the ground, 0 to 1.</summary>
    const float Lean = 0.3f;

    /// <summary>Metres behind the skin of a person's own collider in which his limbs are looked for.</summary>
    const float BodyDepth = 1;

    /// <summary>Metres of a rocket's radius: it doesn't slip through between chest and hips.</summary>
    const float Thickness = 0.06f;

    static readonly List<BodyPart> tempBodyParts = [];
    static readonly RayHit[] raycastHits = new RayHit[100];

    public static bool CanStickRocket(Ray ray, float maxDistance, out Vector3 point, out Vector3 direction)
    {
        var found = GetTargetCollider(ray, maxDistance, out var target) && Holds(target.hit.Collider);
        (point, direction) = found ? (target.hit.Point, AdjustDirection(target.hit.Normal)) : default;
        return found;
    }

    /// <summary>Null where none holds.</summary>
    public static StickyRocket? TryStickRocket(Ray ray, float maxDistance, StickyRocket template)
    {
        if (!GetTargetCollider(ray, maxDistance, out var target) || !Holds(target.hit.Collider))
            return null;
        var rocket = template.Object.Instantiate(target.hit.Point, Quaternion.Identity).Find<StickyRocket>()!;
        rocket.Init(target.hit.Collider.Transform, target.hit.Collider.Body!, target);
        return rocket;
    }

    public static bool GetTargetCollider(Ray ray, float maxDistance, out TargetColliderInfo info)
    {
        info = default;
        if (!PhysicsQuery.Ray(ray, out var hit, maxDistance, triggers: Triggers.Ignore))
            return false;
        info.hit = hit;
        var collider = info.hit.Collider;
        info.vehicleComponents = collider.FindAbove<VehicleComponents>();
        info.isCar = IsCar(info.vehicleComponents);
        if (info.isCar)
            return true;
        info.ragdollHelper = GetRagdollHelper(info.vehicleComponents, collider.Transform);
        if (!info.ragdollHelper.Exists() || info.ragdollHelper.Object.Tag == Tags.Player)
            return false;
        return collider.Object.Tag == Tags.RagdollPart || FindLimb(info.ragdollHelper, ray.Direction, ref info.hit);
    }

    public static Vector3 AdjustDirection(Vector3 normal)
    {
        var axis = Vector3.Cross(normal, -Vector3.UnitY);
        // On a roof every side is as near to the ground as the other.
        axis = axis.LengthSquared() < 0.0001f ? Vector3.UnitX : Vector3.Normalize(axis);
        return Vector3.Transform(normal, Quaternion.CreateFromAxisAngle(axis, Lean * MathF.Acos(Math.Clamp(-normal.Y, -1, 1))));
    }

    public static bool IsCar(VehicleComponents? vehicle) => vehicle.Exists() && vehicle.type is VehicleType.Car or VehicleType.Tank;

    public static RagdollHelper? GetRagdollHelper(VehicleComponents? vehicle, Transform transform) =>
        !vehicle.Exists() || IsCar(vehicle)
            ? transform.Object.FindAbove<RagdollHelper>()
            : vehicle.Driver.OrNull()?.Find<RagdollHelper>();

    /// <summary>It could never push what stands fast. Limbs only do until it burns.</summary>
    static bool Holds(Collider collider) =>
        collider.Body.OrNull() is { } body && (!body.isKinematic || collider.Object.Tag == Tags.RagdollPart);

    /// <summary>While somebody stands, only his own collider can be hit; the limb behind it is what a rocket holds on to.</summary>
    static bool FindLimb(RagdollHelper person, Vector3 direction, ref RayHit hit)
    {
        tempBodyParts.Clear();
        foreach (var part in person.BodyParts)
            if (part.collider.OrNull() is { Enabled: false } limb)
            {
                limb.Enabled = true;
                tempBodyParts.Add(part);
            }
        var count = PhysicsQuery.SphereCastAll(hit.Point, Thickness, direction, raycastHits, BodyDepth, 1 << person.Object.Layer,
            Triggers.Ignore);
        foreach (var part in tempBodyParts)
            part.collider!.Enabled = false;

        var nearest = float.MaxValue;
        for (var i = 0; i < count; i++)
            if (raycastHits[i].Collider.Object.Tag == Tags.RagdollPart && raycastHits[i].Distance < nearest)
                (hit, nearest) = (raycastHits[i], raycastHits[i].Distance);
        return nearest < float.MaxValue;
    }
}
