namespace App.Vehicles;

/// <summary>The room before and under a tank's tracks: whatever vehicle or wreck gets in there while it rolls ahead is flattened.</summary>
public sealed class TankCrushArea : Component
{
    /// <summary>Metres a second. Whoever drives up to a slower tank only bumps into it.</summary>
    const float SlowestToCrush = 0.3f;

    static readonly WhoIsItemDefinition[] mask = WhoIsMasks.MergeMasks(WhoIs.Masks.AllVehicles, [WhoIs.Entities.FallenVehiclePart]);

    Collider area = null!;
    Vector3 lastPlace;

    protected override void OnCreated() => (area, lastPlace) = (this.GetComponentSafe<Collider>()!, Transform.Position);

    protected override void OnPhysicsStep()
    {
        area.Enabled = Vector3.Dot(Transform.Position - lastPlace, Transform.Forward) > SlowestToCrush * Time.PhysicsStep;
        lastPlace = Transform.Position;
    }

    protected override void OnTriggerEnter(Contact contact)
    {
        if (WhoIs.Resolve(contact.Other, mask).GameObject.OrNull() is not { } vehicle
            || !vehicle.TryFind(out VehicleDeformationBase? body))
            return;
        (body as Deformation).OrNull()?.Crash();
        RollOver(vehicle);
    }

    /// <summary>From now on it carries the tracks, and its roof holds up no hull.</summary>
    void RollOver(SceneObject vehicle)
    {
        foreach (var hull in Object.Root.FindAllBelow<Collider>())
            foreach (var part in vehicle.FindAllBelow<Collider>())
                hull.IgnoreCollision(part);
    }
}
