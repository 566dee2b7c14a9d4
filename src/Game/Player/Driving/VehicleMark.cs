namespace App.Player;

/// <summary>Hangs a sign over the vehicle that the key for vehicles means, unless the key does something else.</summary>
public sealed class VehicleMark : Component
{
    public SceneObject? sign;

    /// <summary>Metres above the roof, and above the ground where there is none.</summary>
    const float AboveRoof = 0.45f, AboveGround = 1.7f;

    /// <summary>Metres above the ground: it would hang in a turret, and between a cabin and its rotor.</summary>
    const float AboveTank = 3.2f, AboveRotor = 3.6f;

    /// <summary>Metres. Above a mech nobody sees it who stands there, so it hangs before its hip, on the hero's side.</summary>
    const float AboveHero = 2.7f, BeforeMech = 1.5f;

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
        return vehicle.type switch
        {
            VehicleType.Tank => place + Vector3.UnitY * AboveTank,
            VehicleType.Helicopter => place + Vector3.UnitY * AboveRotor,
            VehicleType.Mech => place + Vector3.UnitY * AboveHero
                + Maths.SafeNormalize(Maths.Flat(hero!.Transform.Position - place)) * BeforeMech,
            _ when vehicle.driverCollider.Exists() => place with { Y = vehicle.driverCollider.Bounds.Max.Y + AboveRoof },
            _ => place + Vector3.UnitY * AboveGround,
        };
    }
}
