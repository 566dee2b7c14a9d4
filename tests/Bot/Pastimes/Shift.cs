namespace Bots;

/// <summary>Stops a taxi, a bus or whatever else has work to offer, and does that work for a while.</summary>
public sealed class Shift : Joyride
{
    readonly Worker worker = new();

    public override float Longest => 100;

    public override void Play(Bot bot)
    {
        if (bot.IsRiding && (bot.Hero.PlayerMonitor!.GetVehicle()).OrNull() is { } vehicle && HasWork(vehicle.Object))
            worker.Play(bot);
        else
            base.Play(bot);
    }

    protected override bool Suits(SceneObject vehicle) => HasWork(vehicle) && base.Suits(vehicle);

    static bool HasWork(SceneObject vehicle) =>
        vehicle.Find<VehicleDispatching>().Exists() || vehicle.Find<GarbageTruckDispatching>().Exists();
}
