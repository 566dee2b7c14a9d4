namespace App.Quests;

/// <summary>Stop here, so that the passenger can get out.</summary>
public sealed class ObjectiveDropOffPassenger : GameplayObjective
{
    /// <summary>Metres.</summary>
    public float minDistance = 2;

    /// <summary>Where he goes then; the objective is done when he is there.</summary>
    public Transform? passengerGoTo;
    public bool runToPosition, despawnPassenger;

    /// <summary>Metres from there.</summary>
    const float ArrivedDistance = 3;

    readonly Stranding ride = new();
    CarDriver? passenger;
    NavmeshWalker? walker;
    FreeWalkAIModule? freeWalk;
    DropOffState state;

    enum DropOffState
    {
        Waiting = 0,
        Moving = 1,
        Finished = 2,
    }

    VehicleComponents? HerosVehicle => (Player.PlayerMonitor.OrNull()?.GetVehicle()).OrNull() is { } vehicle && vehicle.Driver.Exists()
        ? vehicle : null;

    /// <summary>She has got out on the way, or waits in a car that nobody can drive any more.</summary>
    bool IsPassengerLost => passenger.Exists() && (!passenger.Running() || ride.IsForGood);

    protected override float Reach => minDistance;

    protected override void OnUpdate(float deltaTime)
    {
        ride.Watch(passenger.OrNull()?.Vehicle);
        // Once his passenger is out, the hero may drive on.
        if (state == DropOffState.Waiting ? data!.IsNPCLost || IsVehicleMissed || IsPassengerLost
            : data!.IsNPCKilled || data.IsVehicleKilled)
            Fail();
        else if (state == DropOffState.Waiting)
            LetOut();
        else if (state == DropOffState.Moving)
            LeadOn();
        else
            Finish();
    }

    /// <summary>Whoever has stopped here was in time.</summary>
    protected override void OnTimeIsUp()
    {
        if (state == DropOffState.Waiting)
            Fail();
    }

    protected override void OnDeactivated()
    {
        if (!passenger.Exists())
            return;
        // Whoever is too late goes on without him.
        if (passenger.Running())
            passenger.GetOutAtStop();
        QuestPerson.LetGo(passenger.Object, walks: true);
        if (despawnPassenger)
            ServiceLocator.Get<HumanSpawner>().OrNull()?.Despawn(passenger.Object, despawnRelatedVehicle: false);
        (passenger, walker) = (null, null);
    }

    protected override void OnReset() => (state, walker, freeWalk) = (DropOffState.Waiting, null, null);

    /// <summary>The hero may be on foot at first, and the passenger in the car.</summary>
    void LetOut()
    {
        if (HerosVehicle.OrNull() is not { } vehicle)
            return;
        if (!passenger.Exists() && vehicle.Passenger.Exists())
        {
            passenger = vehicle.Passenger.Object.Find<CarDriver>()!;
            walker = passenger.FindBelow<NavmeshWalker>(includeInactive: true);
            freeWalk = passenger.FindBelow<FreeWalkAIModule>(includeInactive: true);
        }
        if (!passenger.Exists() || vehicle.Passenger != passenger.Transform || DistanceToPlayer > minDistance || !vehicle.OpenableVelocity)
            return;
        passenger.Stop();
        state = passengerGoTo.Exists() ? DropOffState.Moving : DropOffState.Finished;
    }

    void LeadOn()
    {
        if (!passenger.Exists() || !passenger.Object.ActiveInHierarchy
            || Vector3.Distance(passenger.Transform.Position, passengerGoTo!.Position) <= ArrivedDistance)
            state = DropOffState.Finished;
        else if (passenger.Running())
            passenger.Stop();
        else if (walker.OrNull()?.TargetTransform != passengerGoTo)
        {
            freeWalk.OrNull()?.Enabled = false;
            walker.OrNull()?.FollowTransform(this, passengerGoTo, runToPosition ? NavmeshWalkerSpeed.RunFast : NavmeshWalkerSpeed.Walk);
        }
    }
}
