namespace App.Player;

/// <summary>What the rope does to vehicles and to those who sit on them.</summary>
static class RopeVehicles
{
    /// <summary>Metres within which a vehicle can be yanked.</summary>
    public const float Reach = 30;

    const float YankSpeed = 13;

    /// <summary>More than any body can turn: it spins as fast as it can, and luck only chooses the axis.</summary>
    const int LeastSpin = 300, MostSpin = 900;

    /// <summary>Knocks over a bicycle or a board. Answers its rider, who hangs on the rope then.</summary>
    public static RagdollHelper? KnockOver(Transform vehicle)
    {
        var modes = vehicle.GetComponentSafe<StreetVehicleModesHelper>();
        var rider = ThrowOut(vehicle.GetComponentSafe<VehicleComponents>(), relocate: false);
        modes.OrNull()?.SetFreeState();
        if (rider.Exists())
            return rider.Find<RagdollHelper>();
        if (vehicle.TryFind(out Body? body))
            body.AngularVelocity = new(Chance.Range(0, MostSpin), Chance.Range(0, MostSpin), Chance.Range(0, MostSpin));
        return null;
    }

    /// <summary>Throws a car up and towards the hand, without its driver. Answers the rider of a motorbike, who comes instead.</summary>
    public static RagdollHelper? Yank(Transform vehicle, Vector3 hero, Vector3 hand)
    {
        var hub = vehicle.Find<VehicleComponents>();
        var isBike = hub.Exists() && hub.type == VehicleType.Bike;
        if (hub.Exists() && hub.Driver.Exists())
        {
            var rider = ThrowOut(hub, relocate: hub.type == VehicleType.Car);
            if (isBike && rider.Exists())
                return rider.Find<RagdollHelper>();
        }
        vehicle.FindBelow<CarStopper>(includeInactive: true).OrNull()?.Paralyze();
        if (!vehicle.TryFind(out Body? body))
            return null;
        var share = Math.Clamp(Vector3.Distance(vehicle.Position, hand) / Reach, 0.2f, 0.8f);
        body.Velocity = Vector3.Lerp(Vector3.UnitY, Maths.SafeNormalize(hero - vehicle.Position), share) * YankSpeed;
        body.AngularVelocity = isBike
            ? new(0, Chance.Range(LeastSpin, MostSpin) * (Chance.OneIn(2) ? -1 : 1), 0)
            : new(Chance.Range(LeastSpin, MostSpin), Chance.Range(LeastSpin, MostSpin), Chance.Range(LeastSpin, MostSpin));
        return null;
    }

    /// <summary>Whoever sat there knows whose rope it was.</summary>
    static AbstractVehicleDriver? ThrowOut(VehicleComponents? vehicle, bool relocate)
    {
        var rider = vehicle.OrNull()?.KickOffCurrentDriver(relocate, relocateForward: false);
        if (rider.Exists())
            rider.FindBelow<IRobbedDriver>().OrNull()?.BlamePlayer(rider);
        return rider;
    }
}
