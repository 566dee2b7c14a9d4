/*
 * Each physics step takes one of three paths: the cannon is held off while paralyzed, fires are
 * served while the vehicle is in AI mode, and in other modes a tower still aiming is sent home.
 * Serving has two rhythms. CheckFires chooses TargetFire and the route every two seconds, while
 * aiming, braking and spraying follow that choice on each step. targettingActivated remembers that
 * siren and steering were taken over for a fire, so GoOnDriving gives them back just once.
 */
namespace App.Traffic;

/// <summary>Drives to vehicles that burn near it, and puts them out.</summary>
public sealed class FiretruckAI : Component, IParalyzable, IResetable
{
    public SireneController? sirene;

    /// <summary>Metres in which fires matter, and from which it sprays.</summary>
    const float SearchDistance = 50, SprayDistance = 15;

    /// <summary>Seconds.</summary>
    const float CheckInterval = 2, BrakeDuration = 5;

    static readonly Vector3 eyes = new(0, 1.2f, 0);
    static readonly int walls = Layers.Mask(Layers.Default, Layers.Climbable);

    readonly DurationTimer checkFiresTimer = new(), paralyzeTimer = new();
    VehicleModesHandler? vehicleModesHandler;
    AIVehicleModesHandler? aiVehicleModesHandler;
    TargettingVehicleController? targettingVehicleController;
    RoadSeeker? seeker;
    SkidBrake? skidBrake;
    Vehicles.Car.Firetruck.TankTowerControl? towerControl;
    Cannon? cannon;
    FiresMonitor? firesMonitor;
    bool targettingActivated;

    /// <summary>The fire that it has come for.</summary>
    public FireManager? TargetFire { get; private set; }

    protected override void OnCreated()
    {
        vehicleModesHandler = Find<VehicleModesHandler>();
        aiVehicleModesHandler = FindBelow<AIVehicleModesHandler>(includeInactive: true);
        targettingVehicleController = FindBelow<TargettingVehicleController>(includeInactive: true);
        seeker = FindBelow<RoadSeeker>(includeInactive: true);
        skidBrake = FindBelow<SkidBrake>(includeInactive: true);
        towerControl = FindBelow<Vehicles.Car.Firetruck.TankTowerControl>();
        cannon = FindBelow<Cannon>();
        firesMonitor = ServiceLocator.Get<FiresMonitor>();
        // The first search waits one full interval.
        checkFiresTimer.Run(CheckInterval);
    }

    protected override void OnPhysicsStep()
    {
        if (!cannon.Exists() || !towerControl.Exists())
            return;
        if (paralyzeTimer.InProgress())
            cannon.Control(false);
        else if (vehicleModesHandler.OrNull()?.Mode == VehicleMode.AI)
            Serve(cannon, towerControl);
        else if (towerControl.CurrentTankTowerState == TankTowerState.Target)
            Rest(cannon, towerControl);
    }

    public void Paralyze(float duration) => paralyzeTimer.Run(duration);

    /// <summary>It drives on another street.</summary>
    public void ResetStates()
    {
        if (targettingActivated)
            GoOnDriving();
        // A target that still burns would be kept by CheckFires, however far off it now is, so it
        // has to be forgotten here.
        TargetFire = null;
        if (cannon.Exists() && towerControl.Exists())
            Rest(cannon, towerControl);
    }

    void Serve(Cannon cannon, Vehicles.Car.Firetruck.TankTowerControl turret)
    {
        if (checkFiresTimer.Done())
        {
            checkFiresTimer.Run(CheckInterval);
            CheckFires();
        }
        // The fire can go out or vanish between two checks. The water stops in the same step, but
        // the way back to traffic waits for the next check.
        if (TargetFire.OrNull() is not { IsInFire: true } fire)
        {
            cannon.Control(false);
            return;
        }
        // At 16 metres it only aims and drives on; at 14 it also brakes and sprays. The brake is
        // asked for again on each step in range.
        var isThere = Vector3.Distance(fire.Transform.Position, Transform.Position) < SprayDistance;
        if (isThere)
            skidBrake.OrNull()?.ForceBrake(BrakeDuration);
        cannon.Control(isThere);
        turret.targetTransform = fire.Transform;
        turret.SetState(TankTowerState.Target);
    }

    void CheckFires()
    {
        // A fire that still burns is kept, even if another starts nearer; only without one is
        // there a new search.
        if (TargetFire.OrNull() is not { IsInFire: true })
            TargetFire =
                (firesMonitor.OrNull()?.FindFireWithinDistance(Transform.Position, SearchDistance)).OrNull() is { IsInFire: true } fire
                ? fire : null;
        if (TargetFire.Exists())
            DriveTo(TargetFire.Transform);
        else if (targettingActivated)
            GoOnDriving();
    }

    /// <summary>Straight there, or along the lanes while a house is in the way.</summary>
    void DriveTo(Transform fire)
    {
        targettingActivated = true;
        sirene.OrNull()?.Run();
        // The line runs 1.2 metres above both positions and heeds only the two wall layers. Each
        // check draws it anew, so a truck on the lanes turns straight to the fire once the view is
        // free.
        var isHidden = PhysicsQuery.Line(Transform.Position + eyes, fire.Position + eyes, out _, walls, Triggers.Ignore);
        if (isHidden)
        {
            seeker.OrNull()?.Destination = fire.Position;
            return;
        }
        targettingVehicleController.OrNull()?.SetTarget(fire);
        Switch(AIVehicleMode.Target);
    }

    void GoOnDriving()
    {
        targettingActivated = false;
        sirene.OrNull()?.Stop();
        targettingVehicleController.OrNull()?.ClearTarget();
        seeker.OrNull()?.Destination = null;
        // This must be read before the switch below: afterwards the mode would be Common, and a
        // truck that had left the lanes would not be reconnected to them.
        if (aiVehicleModesHandler.OrNull()?.Mode == AIVehicleMode.Target)
            seeker.OrNull()?.Reconnect();
        Switch(AIVehicleMode.Common);
    }

    void Switch(AIVehicleMode mode)
    {
        // DriveTo comes here again with every check, so a mode that is already set is left alone.
        if (aiVehicleModesHandler.Exists() && aiVehicleModesHandler.Mode != mode)
            aiVehicleModesHandler.SetMode(mode);
    }

    void Rest(Cannon cannon, ITankTowerControl turret)
    {
        // Leaving the Target state also ends the calls from OnPhysicsStep, which rests only a
        // tower that is in it.
        turret.SetState(TankTowerState.Home);
        cannon.Clear();
        sirene.OrNull()?.Stop();
    }
}
