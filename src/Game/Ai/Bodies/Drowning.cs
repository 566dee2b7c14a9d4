namespace App.AI;

/// <summary>Most people of the city can't swim: whoever has his head under water dies when his breath is gone.</summary>
public sealed class Drowning : BaseUnderwaterTrigger
{
    /// <summary>Seconds.</summary>
    public float breath = 7;

    /// <summary>Seconds: whoever has left a vehicle so lately fell into the water with it.</summary>
    const float Fall = 5;

    Health health = null!;
    RagdollHelper? ragdoll;
    VehicleComponents? vehicle;
    float submerged, leftVehicleAt;

    protected override void OnInitialize()
    {
        base.OnInitialize();
        health = this.GetComponentSafe<Health>()!;
        ragdoll = Find<RagdollHelper>();
    }

    protected override void OnUpdate()
    {
        base.OnUpdate();
        if (health.Dead())
            return;
        if (Object.Parent.Exists())
            (vehicle, leftVehicleAt) = (FindAbove<VehicleComponents>(), Time.Now);
        // A limp body drifts away from where he fell.
        var hasNoAir = ragdoll.OrNull() is { VeryRagdolled: true } limp ? limp.IsAdrift
            : IsUnderWater && Collider!.Bounds.Max.Y < ActiveWater!.WaterSurfaceYpos;
        submerged = hasNoAir ? submerged + Time.Delta : 0;
        if (submerged > breath)
            health.Kill(DamageTypes.Internal, Time.Now - leftVehicleAt < Fall + breath ? vehicle.OrNull()?.Object : null);
    }
}
