namespace App.Vehicles;

/// <summary>The room before and under a tank's tracks: whatever vehicle gets in there is flattened.</summary>
public sealed class TankCrushArea : Component
{
    protected override void OnTriggerEnter(Contact contact)
    {
        if (WhoIs.Resolve(contact.Other, WhoIs.Masks.AllVehicles).GameObject.OrNull() is { } vehicle
            && vehicle.TryFind(out Deformation? body))
            body.Crash();
    }
}
