namespace App.Quests;

/// <summary>Keep up with a car of the traffic until the time is up, and leave it alone.</summary>
public sealed class ObjectiveFollowVehicle : GameplayObjective
{
    [VehicleID] public string vehicleToSpawnID = "";
    public Transform? spawnPoint;

    /// <summary>It takes the turns that lead there; without one, any turn.</summary>
    public Transform? destination;

    /// <summary>Metres: as near as he has to be at the end, and as far as he may ever be.</summary>
    public float successDistance = 50, autoFailDistance = 100;

    protected override void OnActivated() => Send();

    protected override void OnUpdate(float deltaTime)
    {
        if (data!.IsVehicleLost)
            Fail();
        else if (!data.Vehicle.Exists())
            Send();
        else if (!data.Vehicle.Driver.Exists() || DistanceToVehicle() > autoFailDistance)
            Fail();
    }

    protected override void OnTimeIsUp() =>
        SetState(data!.Vehicle.Exists() && DistanceToVehicle() <= successDistance ? State.Finished : State.Failed);

    protected override void OnDeactivated() => data?.Vehicle.OrNull()?.Object.BelongsToTraffic = true;

    protected override Vector3 GetNavigationPosition() => data?.Vehicle.OrNull()?.Transform.Position ?? Position;

    void Steer(SceneObject vehicle) =>
        vehicle.FindBelow<RoadSeeker>(includeInactive: true).OrNull()?.Destination = destination.OrNull()?.Position;

    float DistanceToVehicle() => Vector3.Distance(Player.Transform!.Position, data!.Vehicle!.Transform.Position);

    /// <summary>Tries again as long as nobody is there to drive it.</summary>
    void Send()
    {
        var place = spawnPoint.OrNull() ?? Transform;
        if ((ServiceLocator.Get<PrefabsManager>().OrNull()?.GetVehicle(vehicleToSpawnID)).OrNull() is { } template
            && (ServiceLocator.Get<VehicleSpawner>()
                .OrNull()?.SpawnAIVehicle(template, FreeSpot.Near(place), place.Rotation)).OrNull() is { } vehicle)
        {
            data!.Vehicle = vehicle.Find<VehicleComponents>();
            Steer(vehicle);
        }
    }
}
