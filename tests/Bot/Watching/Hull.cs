namespace Bots;

/// <summary>The inside of a car or an aeroplane: what is there has got into it. Bonnets and roofs may have others on top.</summary>
static class Hull
{
    /// <summary>Metres above a vehicle's origin: higher than a fire engine's floor, and lower than a sports car's bonnet.</summary>
    const float Low = 0.54f, High = 0.7f;

    /// <summary>Metres by which something sinks into a bonnet or a load bed on which it lies.</summary>
    const float Give = 0.05f;

    public static bool Has(SceneObject thing) => thing.Tag == Tags.Vehicle
        && thing.Find<VehicleComponents>().OrNull()?.type is VehicleType.Car or VehicleType.Airplane;

    public static int Overlap(SceneObject vehicle, Span<Collider> into, int mask)
    {
        var (low, high) = vehicle.Find<VehicleComponents>().OrNull()?.type switch
        {
            VehicleType.Airplane => (-0.08f, 0.08f),
            VehicleType.Car => (Low, BonnetOf(vehicle) - Give),
            _ => (Low, High),
        };
        return PhysicsQuery.OverlapBox(vehicle.Transform.TransformPoint(new(0, (low + high) / 2, 0)), new(0.5f, (high - low) / 2, 1.4f),
            vehicle.Transform.Rotation, into, mask, Triggers.Ignore);
    }

    /// <summary>A car's first box is as long as the car, and ends below its windows.</summary>
    static float BonnetOf(SceneObject car) =>
        car.TryFind(out BoxCollider? chassis) ? chassis.center.Y + chassis.size.Y / 2 : High;
}
