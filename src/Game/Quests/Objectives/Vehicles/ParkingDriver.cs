namespace App.Quests;

/// <summary>Takes a car of the traffic off its lane beside its destination: in by the way before that, and there it stays.</summary>
sealed class ParkingDriver(VehicleComponents car, Transform destination)
{
    /// <summary>Metres from the place to where one turns in from the street.</summary>
    const float WayIn = 16;

    /// <summary>Metres: before the way in at which it leaves its lane, and at which it has passed it or stands in its place.</summary>
    const float Slowing = 20, There = 7;

    readonly AIVehicleModesHandler? wheel = car.FindBelow<AIVehicleModesHandler>(includeInactive: true);
    readonly TargettingVehicleController? driver = car.FindBelow<TargettingVehicleController>(includeInactive: true);
    Vector3? goal;

    public bool HasArrived { get; private set; }

    Vector3 Entrance => destination.Position + destination.Forward * WayIn;

    public void Update()
    {
        if (HasArrived || !driver.Exists())
            return;
        if (goal is not { } place)
        {
            if (IsNear(Entrance, Slowing))
                HeadFor(Entrance);
        }
        else if (!IsNear(place, There))
            return;
        else if (place != destination.Position)
            HeadFor(destination.Position);
        else
        {
            driver.ClearTarget();
            HasArrived = true;
        }
    }

    void HeadFor(Vector3 place)
    {
        goal = place;
        driver!.SetTarget(place, TargetMode.Default);
        wheel.OrNull()?.SetMode(AIVehicleMode.Target);
    }

    bool IsNear(Vector3 place, float distance) => Maths.Flat(place - car.Transform.Position).Length() < distance;
}
