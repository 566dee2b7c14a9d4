namespace App.Quests;

/// <summary>Stands ready while its objective runs, for whoever has lost his own. Once it is wrecked, another one comes.</summary>
public sealed class SpareVehicle : Component
{
    /// <summary>Of the catalogue.</summary>
    [VehicleID] public string vehicleID = "";

    /// <summary>Seconds between two looks at it.</summary>
    const float Interval = 2;

    VehicleComponents? vehicle;

    protected override void OnEnabled()
    {
        Bring();
        Invoke(Look, Interval, Interval);
    }

    protected override void OnDisabled()
    {
        CancelInvokes();
        vehicle.OrNull()?.Object.BelongsToTraffic = true;
        vehicle = null;
    }

    void Look()
    {
        if (vehicle.OrNull()?.health.OrNull()?.Dead() != false && !PlayerView.Sees(Transform.Position, girth: PlayerView.Car))
            Bring();
    }

    void Bring()
    {
        vehicle.OrNull()?.Object.BelongsToTraffic = true;
        vehicle = (ServiceLocator.Get<PrefabsManager>().OrNull()?.GetVehicle(vehicleID)).OrNull()
            ?.Instantiate(FreeSpot.Near(Transform), Transform.Rotation).Find<VehicleComponents>();
        vehicle.OrNull()?.Object.BelongsToTraffic = false;
    }
}
