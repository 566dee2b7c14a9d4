namespace App.Vehicles;

/// <summary>The room before and under a tank's tracks: whatever vehicle gets in there while it rolls ahead is flattened.</summary>
public sealed class TankCrushArea : Component
{
    /// <summary>Metres a second. Whoever drives up to a slower tank only bumps into it.</summary>
    const float SlowestToCrush = 0.3f;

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
        if (WhoIs.Resolve(contact.Other, WhoIs.Masks.AllVehicles).GameObject.OrNull() is { } vehicle
            && vehicle.TryFind(out Deformation? body))
            body.Crash();
    }
}
