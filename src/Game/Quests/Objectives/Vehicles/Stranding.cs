namespace App.Quests;

/// <summary>Tells when an errand's vehicle has come to rest for good: with nobody at its wheel, on its doors or under water.</summary>
sealed class Stranding
{
    /// <summary>Seconds for which it lies there before nobody waits for it any more.</summary>
    const float Patience = 6;

    VehicleComponents? vehicle;
    float drivableAt;

    public bool IsForGood => vehicle.Exists() && Time.Now - drivableAt > Patience;

    public static bool IsStranded(VehicleComponents vehicle) =>
        vehicle.OpenableVelocity && !vehicle.Driver.Exists() && (vehicle.LiesOnDoors() || vehicle.IsUnderWater);

    /// <summary>Each frame.</summary>
    public void Watch(VehicleComponents? now)
    {
        // A hero who has fallen finds it on its wheels when he is up again.
        if (now != vehicle || !now.Exists() || !IsStranded(now) || ServiceLocator.Get<PlayerRespawner>().OrNull()?.IsPlayerDown == true)
            drivableAt = Time.Now;
        vehicle = now;
    }
}
