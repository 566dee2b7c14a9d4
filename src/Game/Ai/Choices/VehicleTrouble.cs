namespace App.AI;

/// <summary>Gets a person out of a vehicle that burns or has suffered too much.</summary>
sealed class VehicleTrouble(Transform person, VehicleDrivers drivers, Health health, AggressionTracker memory)
{
    /// <summary>Seconds for which an attack is remembered, and for which one knows who shot.</summary>
    const float Memory = 30, NoiseMemory = 4;

    /// <summary>Metres.</summary>
    const float BlameDistance = 12;

    readonly PlayerModel player = ServiceLocator.GetPlayerModel();

    public bool IsInVehicle(bool isBurning)
    {
        if (!drivers.IsAnyRunning)
            return false;
        if (isBurning)
            drivers.StopAll();
        else if (drivers.IsVehicleDamaged)
            GiveUp();
        return true;
    }

    void GiveUp()
    {
        var wasAttacked = memory.AttackedRecently(Memory);
        drivers.StopMotorVehicles();
        // Somebody is at the door: he tries again.
        if (drivers.IsVehicleDamaged)
            return;
        health.ApplyDamage(1, DamageTypes.Shot, null);
        if (!wasAttacked && !LooksGuilty())
            memory.ClearAggresion();
    }

    /// <summary>Whoever has just shot or drives next to a damaged car gets the blame, not somebody who only stands there.</summary>
    bool LooksGuilty() => Time.Now - AIScanner.LastNoiseTime < NoiseMemory
        || player.Transform.Exists() && Vector3.Distance(person.Position, player.Transform.Position) < BlameDistance
            && player.PlayerMonitor.OrNull()?.IsSittingInAnyVehicle() == true;
}
