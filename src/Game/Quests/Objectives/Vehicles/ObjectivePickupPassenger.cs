/*
 * Brings a passenger into the scene and gets him into the hero's vehicle. Call prepares him and is
 * repeated on later updates until there is one. From then on each update looks for a suitable
 * vehicle: without one he stops, with one GetIn sends him to its door and seats him. The step
 * finishes when he is that vehicle's passenger and his driver component is running; a lost
 * passenger or missed vehicle fails it.
 */
namespace App.Quests;

/// <summary>Stop for somebody who wants to come along. It doesn't matter in what he is fetched.</summary>
public sealed class ObjectivePickupPassenger : GameplayObjective
{
    public EnemyType passengerType;

    /// <summary>Where he waits; else the objective's own place.</summary>
    public Transform? passengerPosition;
    public bool runToVehicle;

    /// <summary>Metres from which he comes to the car.</summary>
    public float stopDistance = 5;

    /// <summary>Somebody in particular. One below this object is the pattern for whoever waits here each time.</summary>
    public SceneObject? passengerOnScene;

    CarDriver? passengerDriver;
    NavmeshWalker? passengerWalker;
    DestroyGameObject? passengerDestroyer;
    /// <summary>
    /// Whether his DestroyGameObject was enabled before Call switched it off; OnDeactivated puts it
    /// back.
    /// </summary>
    bool destroyGameObjectState;

    /// <summary>
    /// True for a pattern below this object, which is kept inactive and copied on each call.
    /// </summary>
    bool ComesAlong => passengerOnScene.OrNull()?.IsBelow(Object) == true;

    protected override float Reach => stopDistance;

    protected override void OnInitialized()
    {
        if (ComesAlong)
            passengerOnScene!.Active = false;
    }

    protected override void OnActivated() => Call();

    protected override void OnUpdate(float deltaTime)
    {
        if (data!.IsNPCLost || IsVehicleMissed)
            Fail();
        else if (!passengerDriver.Exists())
            Call();
        else if (FindTaxi().OrNull() is not { } taxi)
            passengerWalker.OrNull()?.Stop();
        else if (taxi.Passenger == passengerDriver.Transform && passengerDriver.Running())
            Finish();
        else
            GetIn(taxi);
    }

    /// <summary>Who sits in the car goes on with the next objective; given up, he walks off.</summary>
    protected override void OnDeactivated()
    {
        // This must come before the fields are cleared, and applies to whoever is seated as well.
        passengerDestroyer.OrNull()?.Enabled = destroyGameObjectState;
        if (passengerDriver.Exists() && !passengerDriver.Running())
            QuestPerson.LetGo(passengerDriver.Object, walks: true);
        (passengerDriver, passengerWalker, passengerDestroyer) = (null, null, null);
    }

    void Call()
    {
        var place = passengerPosition.OrNull() ?? Transform;
        var passenger = passengerOnScene.OrNull() ?? (ServiceLocator.Get<HumanSpawner>()
            .OrNull()?.Spawn(passengerType, place.Position, isWalking: false, force: true)).OrNull()?.Object;
        if (!passenger.Exists())
            return;
        // The copy stands where the pattern does. Somebody spawned takes the rotation of the
        // waiting place, while a person from elsewhere in the scene keeps his own.
        if (ComesAlong)
            passenger = passenger.Instantiate(passenger.Transform.Position, passenger.Transform.Rotation);
        else if (passenger != passengerOnScene)
            passenger.Transform.Rotation = place.Rotation;
        passenger.Active = true;
        passengerDriver = passenger.Find<CarDriver>()!;
        passengerWalker = passenger.FindBelow<NavmeshWalker>(includeInactive: true);
        passengerDestroyer = passenger.Find<DestroyGameObject>();
        // The right side is read first, so the old state is saved before the component is switched
        // off.
        if (passengerDestroyer.Exists())
            (destroyGameObjectState, passengerDestroyer.Enabled) = (passengerDestroyer.Enabled, false);
        data!.NPC = passenger.Find<Health>();
        QuestPerson.Hold(passenger, this);
        passengerDriver.Enabled = true;
        passenger.FindBelow<FreeWalkAIModule>(includeInactive: true).OrNull()?.Enabled = false;
    }

    /// <summary>The hero's, when it stands close by.</summary>
    VehicleComponents? FindTaxi() => DistanceToPlayer < stopDistance
        && (Player.PlayerMonitor.OrNull()?.GetVehicle()).OrNull() is { OpenableVelocity: true } vehicle
        && vehicle.Driver.Exists() && vehicle.Driver == Player.Transform && vehicle.passengerHandleTrigger.Exists() ? vehicle : null;

    /// <summary>
    /// Runs on every update while a vehicle waits, so each order is given only if it isn't in force
    /// yet.
    /// </summary>
    void GetIn(VehicleComponents taxi)
    {
        if (passengerDriver!.Running())
            return;
        var door = taxi.passengerHandleTrigger!;
        var sensor = passengerDriver.Find<VehicleHandleSensor>();
        // The door has to be set before Runnable is asked, which is told to go by the target
        // trigger.
        if (sensor.OrNull()?.GetTargetHandle() != door)
            sensor.OrNull()?.SetTargetHandle(door);
        if (passengerDriver.Runnable(useTargetTrigger: true, checkOpenableVelocity: false))
            passengerDriver.RunPassenger(stayInCar: true);
        else if (passengerWalker.OrNull()?.TargetTransform != door)
            passengerWalker.OrNull()?.FollowTransform(this, door, runToVehicle ? NavmeshWalkerSpeed.RunFast : NavmeshWalkerSpeed.Walk);
    }
}
