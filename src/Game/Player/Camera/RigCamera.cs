namespace App.Player;

/// <summary>
/// Follows the hero, or the vehicle he drives: it chooses what the rig looks at and how. Only while it is enabled does the rig
/// carry the camera.
/// </summary>
[CreationOrder(WakeOrder.Cameras)]
public sealed class RigCamera : Component
{
    /// <summary>From the feet, or the middle of the body, to what the camera looks at.</summary>
    static readonly Vector3 standing = Vector3.UnitY, gliding = new(0, 0.3f, 0), low = new(0, -0.2f, 0),
        floating = new(0, 0.9f, 0);
    public CameraRigController? cameraController;

    /// <summary>Seconds from the player's last look around in a vehicle until the camera swings behind it again.</summary>
    public float followMotorDelay = 1.5f;

    /// <summary>Degrees, while he drives.</summary>
    public float vehicleMinPitch = -7, vehicleMaxPitch = 30;

    /// <summary>Nobody who hides the hero turns to glass, as wherever he fights: the picture moves a step aside.</summary>
    public bool keepsPeopleWhole;

    /// <summary>
    /// Degrees up that one may look while he floats or lies: the camera cannot go below the surface or the ground, and would lose him at
    /// the lower edge of the picture. So fast the view comes down, in degrees a second.
    /// </summary>
    const float LowMinPitch = -20, LoweringSpeed = 90;

    /// <summary>Seconds in which it swings behind a vehicle that he has just entered.</summary>
    const float EnteringTime = 1.5f;

    const float EnteringPitch = 5, EnteringSpeed = 300;

    /// <summary>Seconds since the last blow at him.</summary>
    const float Anger = 3;

    readonly DurationTimer followMotorTimer = new(), clearYawPitchTimer = new();
    RigMotor aimingMotor = null!, mainMotor = null!, kinematicMotor = null!, targetInMotor = null!, targetOutMotor = null!;
    RigFollowMotor followMotor = null!;
    CameraAnchor anchor = null!;
    PlayerModel player = null!;
    AnimationSimulator? animationSimulator;
    Transform? aimingAnchorTransform;
    VehicleComponents? vehicle;
    Body? vehicleBody;
    RideHeading heading = new();
    RideOutlook? outlook;
    BesideRoof? besideRoof;
    WreckHelper? wreck;
    SpeedView? speedView;
    readonly NearFade nearFade = new();
    readonly ClearSight clearSight = new();
    readonly RightAhead rightAhead = new();
    readonly LookPast lookPast = new();
    TalkShot? talk;
    float minCameraDistance, maxCameraDistance, minPitch, maxPitch;
    bool isReady, wasAiming, lastTouched;

    public RigCameraMode Mode { get; private set; }

    /// <summary>A shot narrows the picture, and speed leaves its width alone.</summary>
    public bool IsZoomedByShot { get; set; }

    /// <summary>Whomever he fights, and whoever hits him, must not be of glass: the picture looks past them.</summary>
    bool IsInFight => keepsPeopleWhole || !wasAiming && Mode == RigCameraMode.Player
        && (player.FightController.OrNull()?.Running() == true || player.Health.OrNull()?.AttackedRecently(Anger) == true);

    public bool TargetingWreck() => Mode == RigCameraMode.Wreck;

    public void SetVehicle(VehicleComponents vehicle)
    {
        (this.vehicle, vehicleBody, heading, Mode) = (vehicle, vehicle.Find<Body>(), new(), RigCameraMode.Vehicle);
        if (!isReady || vehicle.cameraViewSetting is not { } view)
            return;
        cameraController!.minimumCollisionDistance = minCameraDistance;
        mainMotor.Distance = mainMotor.MaxDistance = followMotor.Distance = followMotor.MaxDistance = view.distance;
        (mainMotor.MinPitch, mainMotor.MaxPitch) = (vehicleMinPitch, vehicleMaxPitch);
        anchor.Set(vehicle.Transform, new(0, view.height, 0));
        followMotor.SetTarget(0, EnteringPitch, EnteringSpeed);
        clearYawPitchTimer.Run(EnteringTime);
    }

    public void SetWreck(WreckHelper wreck)
    {
        (this.wreck, Mode) = (wreck, RigCameraMode.Wreck);
        anchor.OrNull()?.Set(wreck.cameraTarget.Exists() ? wreck.cameraTarget : wreck.Transform, anchor.Offset);
    }

    public void ClearVehicle()
    {
        if (Mode == RigCameraMode.Player)
            return;
        var left = vehicle;
        (Mode, vehicle, wreck) = (RigCameraMode.Player, null, null);
        if (!isReady)
            return;
        cameraController!.minimumCollisionDistance = minCameraDistance;
        mainMotor.MaxDistance = maxCameraDistance;
        besideRoof!.Begin(left);
        outlook!.End();
        (mainMotor.MinPitch, mainMotor.MaxPitch) = (minPitch, maxPitch);
    }

    /// <param name="speaker">Who talks to the hero from now on; null for nobody.</param>
    /// <param name="landmark">Of which he talks, far away: then the picture shows that.</param>
    public void ListenTo(SceneObject? speaker, Vector3? landmark = null)
    {
        if (landmark is { } place && IsActiveAndEnabled && player.HeroObject.Exists())
            talk?.Show(place, player.HeroObject);
        else if (speaker.Exists() && IsActiveAndEnabled && player.HeroObject.Exists())
        {
            // He may have hidden the hero, and be of glass.
            clearSight.End();
            talk?.Begin(speaker, player.HeroObject);
        }
        else
            talk?.End();
    }

    protected override void OnCreated()
    {
        player = ServiceLocator.GetPlayerModel();
        anchor = World.Place(new SceneObject("CameraAnchor") { Components = { new CameraAnchor() } }).Find<CameraAnchor>()!;
        if (cameraController.Exists())
            TakeRig(cameraController);
        ServiceLocator.SubscribeMessage(MessageID.Player.Respawned, this, HandleRespawn);
    }

    protected override void OnFirstFrame() => animationSimulator = ServiceLocator.Get<AnimationSimulator>(showError: false);

    protected override void OnEnabled()
    {
        if (!isReady)
            return;
        // The rig, below which the camera hangs, begins where something else has left that.
        cameraController!.Transform.SetPose(Transform.Position, Transform.Rotation);
        Transform.SetLocalPose(Vector3.Zero, Quaternion.Identity);
        CameraShake.Forget(Object);
        cameraController.Anchor = anchor;
        UpdateAnchor();
        cameraController.Enabled = true;
    }

    protected override void OnDisabled()
    {
        nearFade.End();
        clearSight.End();
        if (cameraController.Exists())
            cameraController.Enabled = false;
    }

    protected override void OnFrame()
    {
        if (!isReady)
            return;
        var touched = RigInputSource.LooksAround;
        if (touched && !lastTouched && vehicle.Exists())
        {
            followMotorTimer.Stop();
            followMotor.KeepsLook = true;
            Switch(followMotor, mainMotor);
        }
        if (!touched && lastTouched)
            followMotorTimer.Run(followMotorDelay);
        lastTouched = touched;
        cameraController!.Ridden = Ridden();
        UpdateAnchor();
    }

    /// <summary>
    /// In this order: a talk takes over the width and the place that speed and a fight have given the picture, and what stands before the
    /// lens or hides somebody is known only once it has its place.
    /// </summary>
    protected override void OnLateFrame()
    {
        if (!isReady)
            return;
        var body = vehicle.Exists() ? vehicleBody : player.Rigidbody;
        speedView!.Update(wasAiming ? 0 : body.Exists() ? body.Velocity.Length() : 0, isFree: !wasAiming && !IsZoomedByShot);
        // A shot that takes the camera away may begin before the picture is back.
        if (cameraController!.Enabled)
            MoveEye();
        else
            talk!.Cancel();
        nearFade.Update(Mode == RigCameraMode.Player && !wasAiming ? player.HeroObject : null, Transform.Position, talk!.HeroCover);
        cameraController.Camera!.Hidden = rightAhead.Find(Transform.Position, vehicle);
        clearSight.Update(Transform.Position, anchor.Goal, vehicle.OrNull()?.Object,
            (player.PlayerMonitor.OrNull()?.GetVehicle()).OrNull()?.Object, player.HeroObject, player.PelvisTransform,
            keepsPeople: keepsPeopleWhole || IsInFight && !lookPast.FindsNoWay, isBackingOff: mainMotor.ThroughWalls > 0);
    }

    void MoveEye()
    {
        if (IsInFight || lookPast.IsAside)
            Transform.LocalPosition =
                Vector3.UnitX * lookPast.Update(cameraController!.Transform, anchor.Goal, isOver: !IsInFight);
        talk!.Update(cameraController!);
    }

    /// <summary>Before the hospital it looks into the street, as he does, even if he has died in an aeroplane.</summary>
    void HandleRespawn(object? sender, object? data)
    {
        Find<CameraManager>().OrNull()?.SetPlayerCamera();
        if (isReady && player.Transform.Exists())
            cameraController!.LookAhead(player.Transform);
    }

    void TakeRig(CameraRigController rig)
    {
        rig.Camera = Find<Camera>();
        (speedView, talk) = (new(rig.Camera!), new(rig.Camera!));
        aimingMotor = rig.GetMotor<RigMotor>("1st Person View")!;
        mainMotor = rig.GetMotor<RigMotor>("3rd Person Fixed")!;
        followMotor = rig.GetMotor<RigFollowMotor>("3rd Person Follow")!;
        (outlook, besideRoof) = (new(mainMotor, followMotor), new(rig, mainMotor));
        kinematicMotor = rig.GetMotor<RigMotor>("3rd Person Fixed Kinematic")!;
        targetInMotor = rig.GetMotor<RigTransitionMotor>("Targeting In")!;
        targetOutMotor = rig.GetMotor<RigTransitionMotor>("Targeting Out")!;
        (minCameraDistance, maxCameraDistance) = (rig.minimumCollisionDistance, mainMotor.MaxDistance);
        (minPitch, maxPitch) = (mainMotor.MinPitch, mainMotor.MaxPitch);
        (followMotor.MinPitch, followMotor.MaxPitch) = (vehicleMinPitch, vehicleMaxPitch);
        isReady = true;
        // Menus and some mini games have no hero.
        if (player.Transform.Exists())
            rig.LookAhead(player.Transform);
    }

    /// <summary>From the first step to its door on, a vehicle carries whoever uses it. A monster may carry both.</summary>
    Body? Ridden()
    {
        if (Mode == RigCameraMode.Wreck)
            return wreck.OrNull()?.Find<Body>();
        return (player.HeroObject.OrNull()?.FindAbove<VehicleComponents>()).OrNull()?.Find<Body>();
    }

    void UpdateAnchor()
    {
        if (clearYawPitchTimer.TryFinish())
            followMotor.ClearTarget();
        var hasCustomMovement = false;
        if (Mode == RigCameraMode.Player)
            hasCustomMovement = FollowHero();
        else
            FollowVehicle();
        var aiming = player.AimingController.OrNull()?.IsAiming == true;
        if (aiming)
            Aim();
        else if (wasAiming)
            anchor.TeleportToTarget();
        wasAiming = aiming;
        if (Mode == RigCameraMode.Player)
            ChooseMotor(hasCustomMovement);
    }

    void FollowVehicle()
    {
        if (vehicle.Exists())
        {
            anchor.Transform.Rotation =
                Maths.Euler(0, heading.Of(vehicle, vehicleBody, cameraController!.Yaw) + outlook!.Aside(vehicle, anchor));
            outlook.Update(vehicle, vehicleBody, anchor);
            followMotor.MaxPitch = mainMotor.MaxPitch = MathF.Max(vehicleMaxPitch, followMotor.RestingPitch);
        }
        if (followMotorTimer.Done())
            followMotorTimer.Stop();
        if (!lastTouched && !followMotorTimer.Running() && vehicle.OrNull()?.IsAiming != true)
            Switch(mainMotor, followMotor);
    }

    /// <summary>Answers whether a fight moves two bodies as one, which looks best from a little farther away.</summary>
    bool FollowHero()
    {
        if (!player.Transform.Exists())
            return false;
        besideRoof!.Update(player.Transform.Position, lastTouched);
        var isFloating = player.SwimController.OrNull() is { } swim && swim.Running() && !swim.IsUnderwater();
        var isLying = player.RagdollHelper.OrNull()?.Ragdolled == true;
        mainMotor.MinPitch =
            Maths.MoveTowards(mainMotor.MinPitch, isFloating || isLying ? LowMinPitch : minPitch, LoweringSpeed * Time.Delta);
        var middle = player.ClimbController.OrNull()?.bodyCenter;
        if (isLying)
            anchor.Set(player.PelvisTransform, default);
        else if (!middle.Exists())
            anchor.Set(player.Transform, standing);
        else if (player.ClimbController!.Running())
            anchor.Set(middle, low);
        else if (player.GlideController.OrNull()?.Running() == true)
            anchor.Set(player.Transform, gliding);
        else if (isFloating)
            // Seen from above the water.
            anchor.Set(middle, floating);
        else if (player.FightController.OrNull()?.RunningCustomMovement == true && animationSimulator.Exists())
        {
            anchor.Set(animationSimulator.cameraAnchor, standing);
            return true;
        }
        else
            anchor.Set(middle, default);
        return false;
    }

    void Aim()
    {
        if (!aimingAnchorTransform.Exists())
        {
            var point = new SceneObject("Aiming anchor");
            point.SetParent(player.HeroObject, keepWorldPose: false);
            aimingAnchorTransform = point.Transform;
        }
        // From his feet, which the motor's own height brings to his eyes.
        anchor.Set(aimingAnchorTransform, low);
        anchor.TeleportToTarget();
        cameraController!.ActivateMotor(aimingMotor);
    }

    void ChooseMotor(bool hasCustomMovement)
    {
        if (hasCustomMovement)
            Switch(mainMotor, targetOutMotor);
        else if (cameraController!.ActiveMotor == kinematicMotor)
            cameraController.ActivateMotor(targetInMotor);
        else if (cameraController.ActiveMotor == followMotor || !wasAiming && cameraController.ActiveMotor == aimingMotor)
            cameraController.ActivateMotor(mainMotor);
    }

    void Switch(RigMotor from, RigMotor to)
    {
        if (cameraController!.ActiveMotor == from)
            cameraController.ActivateMotor(to);
    }
}
