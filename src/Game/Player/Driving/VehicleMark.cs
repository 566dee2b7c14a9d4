namespace App.Player;

/// <summary>Hangs a sign over the vehicle that the key for vehicles means, unless the key does something else.</summary>
public sealed class VehicleMark : Component
{
    public SceneObject? sign;

    /// <summary>Metres above the roof, and above the ground where there is none.</summary>
    const float AboveRoof = 0.45f, AboveGround = 1.7f;

    PlayerController? hero;
    PlayerNavigator? navigator;

    protected override void OnCreated()
    {
        hero = FindAbove<PlayerController>();
        navigator = FindAbove<PlayerNavigator>();
    }

    protected override void OnLateFrame()
    {
        var vehicle = hero.Exists() && hero.Controlled && !hero.UseVehicle && InputUtils.Vehicle.IsOffered
            ? navigator.OrNull()?.MeantVehicle : null;
        sign!.Active = vehicle.Exists();
        if (sign.Active)
            sign.Transform.Position = Over(vehicle!);
    }

    Vector3 Over(VehicleComponents vehicle)
    {
        var place = vehicle.Transform.Position;
        if (vehicle.signHeight > 0)
            return place + Vector3.UnitY * vehicle.signHeight
                + Maths.SafeNormalize(Maths.Flat(hero!.Transform.Position - place)) * vehicle.signAside;
        return vehicle.driverCollider.Exists()
            ? place with { Y = vehicle.driverCollider.Bounds.Max.Y + AboveRoof } : place + Vector3.UnitY * AboveGround;
    }
}
