namespace Bots;

/// <summary>The inside of a car or an aeroplane: what is there has got into it. Bonnets and roofs may have others on top.</summary>
static class Hull
{
    /// <summary>Metres above a car's origin: higher than a fire engine's floor, and lower than a sports car's bonnet.</summary>
    const float Height = 0.62f;

    static readonly Vector3 halfSize = new(0.5f, 0.08f, 1.4f);

    public static bool Has(SceneObject thing) => thing.Tag == Tags.Vehicle
        && thing.Find<VehicleComponents>().OrNull()?.type is VehicleType.Car or VehicleType.Airplane;

    public static int Overlap(SceneObject vehicle, Span<Collider> into, int mask)
    {
        var isPlane = vehicle.Find<VehicleComponents>().OrNull()?.type == VehicleType.Airplane;
        return PhysicsQuery.OverlapBox(vehicle.Transform.TransformPoint(new(0, isPlane ? 0 : Height, 0)), halfSize,
            vehicle.Transform.Rotation, into, mask, Triggers.Ignore);
    }
}
