namespace App.Util;

/// <summary>The fire of a vehicle or a wreck, for those who come to put it out.</summary>
public sealed class FireManager : Component
{
    /// <summary>Seconds of water that it takes.</summary>
    public const float MinimalEstinguishTime = 3;

    /// <summary>Burns while it is active; for wrecks, which have no explosion of their own any more.</summary>
    public SceneObject? wreckFire;

    VehicleExplosion? vehicleExplosion;
    float extinguishDuration;

    public bool IsWreck => vehicleExplosion.Exists() ? vehicleExplosion.IsExploded : wreckFire.Exists();

    public bool IsInFire => vehicleExplosion.Exists() ? vehicleExplosion.IsInFire : wreckFire.Exists() && wreckFire.Active;

    /// <summary>Water hits it for so long; answers whether that put the fire out.</summary>
    public bool CoolDown(float deltaTime)
    {
        extinguishDuration += deltaTime;
        if (extinguishDuration < MinimalEstinguishTime)
            return false;
        extinguishDuration = 0;
        if (vehicleExplosion.Exists())
            vehicleExplosion.CoolDownFire();
        else
            wreckFire.SetActiveSafe(false);
        return true;
    }

    protected override void OnCreated() => vehicleExplosion = Find<VehicleExplosion>();

    protected override void OnFrame()
    {
        if (!IsInFire)
            extinguishDuration = 0;
    }
}
