namespace App.Quests;

/// <summary>A step of an errand: wreck a vehicle, which comes when the step begins.</summary>
public sealed class ObjectiveDestroyVehicle : VehicleGameplayObjective
{
    /// <summary>Nobody drives it off: what the errand looks for next lies where it comes.</summary>
    public bool isLocked;

    /// <summary>Metres from which the hero finds another one, when the first has left the world unharmed.</summary>
    const float CallDistance = 100;

    bool isSent;

    protected override void OnActivated() => Send();

    /// <summary>Whoever fell in the fight hasn't won it.</summary>
    protected override void OnUpdate(float deltaTime)
    {
        if (vehicle.OrNull()?.Object.ActiveInHierarchy != true && (!isSent || DistanceToPlayer < CallDistance))
            Send();
    }

    protected override void OnDeactivated()
    {
        if (vehicle.Exists())
            (vehicle.Object.BelongsToTraffic, vehicle.IsLocked) = (true, false);
        (vehicle, isSent) = (null, false);
    }

    protected override Vector3 GetNavigationPosition() => vehicle.OrNull()?.Transform.Position ?? Position;

    protected override void OnVehicleDestroyed(SceneObject? killer, int damageType)
    {
        base.OnVehicleDestroyed(killer, damageType);
        vehicle.OrNull()?.Object.BelongsToTraffic = true;
        vehicle.OrNull()?.Find<VehicleExplosion>().OrNull()?.IsOrdered = true;
        Finish();
    }

    void Send()
    {
        SpawnVehicle();
        isSent = vehicle.Exists();
        if (vehicle.Exists())
            (vehicle.Object.BelongsToTraffic, vehicle.IsLocked) = (false, isLocked);
    }
}
