/*
 * Switches a street vehicle between four modes, each with its own colliders, body values, frozen
 * axes and enabled components. The public setters choose the mode and its axes, and all pass
 * through Set, which applies the rest. An empty one is first held upright, and OnFrame sets it
 * free once the timer that SetEmptyStanding runs is done. OnCreated must come before any setter,
 * since Set needs the body and the defaults read there.
 */
namespace App.Vehicles;

/// <summary>Prepares a bicycle, gyroboard or skateboard for whoever rides it, or for nobody.</summary>
public sealed class StreetVehicleModesHelper : Component
{
    /// <summary>Seconds that an empty one is held upright.</summary>
    const float StandsFor = 1;

    /// <summary>Angular drag with which no push turns a rider of the city around.</summary>
    const float Steadiness = 50;

    /// <summary>They are there while the player rides.</summary>
    public Wheel[] wheelHubs = [];

    /// <summary>Hold the colliders without and with a rider.</summary>
    public SceneObject? defaultColliders, playerStateColliders;

    public float playerStateMass = 80, playerStateDrag, playerStateAngularDrag = 0.05f;
    public float freeStateDrag, freeStateAngularDrag = 0.05f;

    readonly DurationTimer emptyStandingTimer = new();
    VehicleType type;
    Body body = null!;
    Component? aiController, playerController;
    BicycleAnimator? bicycleAnimator;
    SkateboardAudio? skateboardAudio;
    SkateboardStuckManager? skateboardStuckManager;
    /// <summary>
    /// Read from the body in OnCreated, before Set overwrites them there. Standing empty brings all
    /// three back, an AI rider mass and drag, and a free one the mass alone.
    /// </summary>
    float defaultMass, defaultDrag, defaultAngularDrag;

    public StreetVehicleMode Mode { get; private set; }

    protected override void OnCreated()
    {
        type = this.GetComponentSafe<VehicleComponents>()!.type;
        body = this.GetComponentSafe<Body>()!;
        (defaultMass, defaultDrag, defaultAngularDrag) = (body.mass, body.drag, body.angularDrag);
        aiController = this.GetComponentSafe<IFollowingVehicle>() as Component;
        playerController = type switch
        {
            VehicleType.Bicycle => this.GetComponentSafe<PlayerBicycleController>(),
            VehicleType.Gyroboard => this.GetComponentSafe<PlayerGyroboardController>(),
            _ => this.GetComponentSafe<PlayerSkateboardController>(),
        };
        bicycleAnimator = Find<BicycleAnimator>();
        skateboardAudio = Find<SkateboardAudio>();
        skateboardStuckManager = Find<SkateboardStuckManager>();
    }

    protected override void OnFirstFrame()
    {
        // Mode starts as EmptyStanding, the zero value, without its settings being applied. A mode
        // chosen before the first frame is kept.
        if (Mode == StreetVehicleMode.EmptyStanding)
            SetEmptyStanding();
    }

    protected override void OnFrame()
    {
        if (emptyStandingTimer.Done())
            SetFreeState();
    }

    /// <summary>Call it again and again while somebody gets on or off.</summary>
    /// <param name="isMounted">He is in the way as if he rode it: drivers see him only there.</param>
    public void SetEmptyStanding(bool isMounted = false)
    {
        Set(StreetVehicleMode.EmptyStanding, FrozenAxes.RotationX | FrozenAxes.RotationZ, isMounted);
        // Must follow Set, which stops the timer. Each call starts the second anew, so repeated
        // calls put off the free state.
        emptyStandingTimer.Run(StandsFor);
    }

    public void SetFreeState() => Set(StreetVehicleMode.Free, FrozenAxes.None);

    public void SetPlayerState() => Set(StreetVehicleMode.Player, type switch
    {
        VehicleType.Bicycle => FrozenAxes.RotationZ,
        VehicleType.Skateboard => FrozenAxes.Rotation,
        _ => FrozenAxes.RotationX | FrozenAxes.RotationZ,
    });

    public void SetAIState() => Set(StreetVehicleMode.AI, FrozenAxes.Position | FrozenAxes.RotationX | FrozenAxes.RotationZ);

    void Set(StreetVehicleMode mode, FrozenAxes frozen, bool isMounted = false)
    {
        emptyStandingTimer.Stop();
        Mode = mode;
        var isPlayer = mode == StreetVehicleMode.Player;
        var isRidden = isPlayer || mode == StreetVehicleMode.AI;
        foreach (var wheel in wheelHubs)
            wheel.Object.Active = isPlayer;
        defaultColliders.SetActiveSafe(!isRidden);
        // With isMounted both sets of colliders are on at once, as the mode is still EmptyStanding
        // and does not count as ridden.
        playerStateColliders.SetActiveSafe(isRidden || isMounted);
        (body.mass, body.drag, body.angularDrag) = mode switch
        {
            StreetVehicleMode.Player => (playerStateMass, playerStateDrag, playerStateAngularDrag),
            StreetVehicleMode.Free => (defaultMass, freeStateDrag, freeStateAngularDrag),
            StreetVehicleMode.AI => (defaultMass, defaultDrag, Steadiness),
            _ => (defaultMass, defaultDrag, defaultAngularDrag),
        };
        // Upright before the axes are frozen below: a lean in X or Z would otherwise be held. A
        // free one and the player's keep their rotation.
        if (mode is StreetVehicleMode.EmptyStanding or StreetVehicleMode.AI)
            Transform.Rotation = Maths.Euler(0, Heading());
        body.frozen = frozen;
        aiController.OrNull()?.Enabled = mode == StreetVehicleMode.AI;
        playerController.OrNull()?.Enabled = isPlayer;
        skateboardAudio.OrNull()?.Enabled = isPlayer;
        skateboardStuckManager.OrNull()?.Enabled = isPlayer;
        if (!isRidden)
            bicycleAnimator.OrNull()?.SetSpeed(0, 0);
    }

    /// <summary>Also of one that lies on its side.</summary>
    float Heading()
    {
        var ahead = Maths.Flat(Transform.Forward);
        // Forward (1, 0, 0) gives Atan2(1, 0), or 90 degrees. When it points almost straight up or
        // down, its flat part is at most 0.01 long and too short to tell a direction, so the Euler
        // angle serves.
        return ahead.LengthSquared() > 1e-4f ? MathF.Atan2(ahead.X, ahead.Z) * Maths.RadiansToDegrees : Transform.EulerAngles.Y;
    }
}
