namespace App.Spawn;

/// <summary>Puts people of the streets on bicycles and boards, and takes them off whatever they drive.</summary>
static class Mounts
{
    /// <param name="clearDistance">Metres from the player at which both have left.</param>
    public static void GetOn(Resetor human, SceneObject vehicle, float clearDistance)
    {
        if (vehicle.TryFind(out DestroyGameObject? removal))
            (removal.clearDistance, removal.Enabled) = (clearDistance, true);
        if (human.TryFind(out NavigationAgent? agent))
            agent.Enabled = false;
        if (vehicle.GetComponentSafe<VehicleComponents>().OrNull() is not { } hub
            || human.FindBelow<StreetVehicleAIModule>(includeInactive: true).OrNull() is not { } rider)
            return;
        rider.MyVehicle = hub;
        hub.streetVehicleModesHelper.OrNull()?.SetAIState();
        rider.Enabled = true;
        VehicleDrivers.Of(human, hub.type).OrNull()?.RunDirectlySitting(hub);
    }

    /// <summary>The vehicle goes with its driver, and a passenger back to the pool.</summary>
    public static void Strip(Resetor human, EnemyPooler? pools)
    {
        foreach (var driver in human.FindAll<AbstractVehicleDriver>())
        {
            if (!driver.Running())
                continue;
            var vehicle = driver.Vehicle;
            driver.Stop();
            if (!vehicle.Exists())
                continue;
            if (human.Object.IsBelow(vehicle.Object))
                human.Object.SetParent(null);
            pools.OrNull()?.Push(vehicle.Passenger);
            vehicle.Object.Destroy();
        }
    }
}
