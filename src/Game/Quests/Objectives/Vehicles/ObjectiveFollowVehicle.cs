namespace App.Quests;

/// <summary>
/// Keep up with a car of the traffic until the time is up, and leave it alone. The line on the screen may tell how far away it is. When
/// the car has parked, there is only time for a last look at it.
/// </summary>
public sealed class ObjectiveFollowVehicle : GameplayObjective
{
    [VehicleID] public string vehicleToSpawnID = "";
    public Transform? spawnPoint;

    /// <summary>It takes the turns that lead there, and parks. Its front is where the street is. Without one, any turn.</summary>
    public Transform? destination;

    /// <summary>Metres: as near as he has to be at the end, and as far as he may ever be.</summary>
    public float successDistance = 50, autoFailDistance = 100;

    /// <summary>Metres by which the distance has to change before it is told anew.</summary>
    const int Step = 5;

    /// <summary>Seconds.</summary>
    const float LastLook = 4;

    ParkingDriver? parking;

    protected override void OnActivated()
    {
        Send();
        Tell();
    }

    protected override void OnUpdate(float deltaTime)
    {
        if (data!.IsVehicleLost)
            Fail();
        else if (!data.Vehicle.Exists())
            Send();
        else if (!data.Vehicle.Driver.Exists() || DistanceToVehicle() > autoFailDistance)
            Fail();
        else
        {
            Tell();
            if (parking?.HasArrived == false)
                Park(parking);
        }
    }

    protected override void OnTimeIsUp() =>
        SetState(data!.Vehicle.Exists() && DistanceToVehicle() <= successDistance ? State.Finished : State.Failed);

    protected override void OnDeactivated() => data?.Vehicle.OrNull()?.Object.BelongsToTraffic = true;

    protected override Vector3 GetNavigationPosition() => data?.Vehicle.OrNull()?.Transform.Position ?? Position;

    float DistanceToVehicle() => Vector3.Distance(Player.Transform!.Position, data!.Vehicle!.Transform.Position);

    void Park(ParkingDriver driver)
    {
        driver.Update();
        if (driver.HasArrived && RemainingTime > LastLook)
            SetTimeLeft(LastLook);
    }

    void Tell() => ShowCount(data!.Vehicle.Exists() ? (int)(DistanceToVehicle() / Step) * Step : 0);

    /// <summary>Tries again as long as nobody is there to drive it.</summary>
    void Send()
    {
        var place = spawnPoint.OrNull() ?? Transform;
        if ((ServiceLocator.Get<PrefabsManager>().OrNull()?.GetVehicle(vehicleToSpawnID)).OrNull() is { } template
            && (ServiceLocator.Get<VehicleSpawner>()
                .OrNull()?.SpawnAIVehicle(template, FreeSpot.Near(place), place.Rotation)).OrNull() is { } vehicle)
        {
            data!.Vehicle = vehicle.Find<VehicleComponents>();
            vehicle.FindBelow<RoadSeeker>(includeInactive: true).OrNull()?.Destination = destination.OrNull()?.Position;
            parking = destination.Exists() ? new(data.Vehicle!, destination) : null;
        }
    }
}
