/*
 * Passes the player's buttons on to the GarbageTruckManager in each physics step, but only while
 * the vehicle's mode is Player. The manager does the lifting and dumping, and the properties here
 * only pass on or combine its state. A change of mode switches the capacity gauge once. While the
 * box is not down and no pedal is pressed, the truck is also braked to a halt.
 */
namespace App.Vehicles;

/// <summary>Works the fork and the box with the player's buttons.</summary>
public sealed class PlayerGarbageTruckControl : Component
{
    VehicleModesHandler? vehicleModesHandler;
    GarbageTruckManager garbageTruckManager = null!;
    CarController? car;
    Body? body;
    bool wasDriven;

    public bool CanLift => garbageTruckManager.CanLift;
    public bool CanPitchforkUp => garbageTruckManager.CanPitchforkUp;
    public bool CanPitchforkDown => garbageTruckManager.CanPitchforkDown;
    public bool CanDumpStart => garbageTruckManager.CanDumpStart;
    public bool CanDumpEnd => garbageTruckManager.CanDumpEnd;
    public bool IsAtDumpster => garbageTruckManager.InDumpsterArea;

    /// <summary>His fork has something to do there.</summary>
    public bool IsForkWanted => garbageTruckManager.IsBeforeDumpster;

    /// <summary>Tail first, as it has to be.</summary>
    public bool IsAtLandfill => garbageTruckManager.InLandfill && !garbageTruckManager.InFront;
    public bool IsWrongWayRound => garbageTruckManager.InLandfill && garbageTruckManager.InFront;

    protected override void OnCreated()
    {
        vehicleModesHandler = Find<VehicleModesHandler>();
        garbageTruckManager = this.GetComponentSafe<GarbageTruckManager>()!;
        (car, body) = (Find<CarController>(), Find<Body>());
    }

    protected override void OnPhysicsStep()
    {
        // Without a handler this compares null with Player, so the truck counts as not driven.
        var isDriven = vehicleModesHandler.OrNull()?.Mode == VehicleMode.Player;
        if (isDriven != wasDriven)
            ShowGauge(isDriven);
        if (!isDriven)
            return;
        if (InputUtils.DumpStart.IsPressed)
            garbageTruckManager.StartDump();
        if (InputUtils.DumpEnd.IsPressed)
            garbageTruckManager.EndDump();
        if (InputUtils.PitchforkUp.IsPressed)
            garbageTruckManager.LiftUp();
        if (InputUtils.PitchforkDown.IsPressed)
            garbageTruckManager.LiftDown();
        if (InputUtils.LiftContainer.IsPressed)
            garbageTruckManager.Collect();
        if (!garbageTruckManager.CargoIsDown && VehicleInputsHelper.GetVerticalInput() == 0)
            StandStill();
    }

    /// <summary>Whoever tips the box while he still rolls would lose the load behind the place for it.</summary>
    void StandStill()
    {
        const float firmly = 8;
        // Without a car the comparison meets null, which is not true either, so nothing brakes.
        if (!body.Exists() || car.OrNull()?.m_WheelColliders[0].IsGrounded != true)
            return;
        var speed = Vector3.Dot(body.Velocity, Transform.Forward);
        // Speed divided by the step's length ends the motion in one step without pushing the truck
        // into reverse. With steps of 0.02 s, 0.1 m/s asks for 5 and is gone at once, while 1 m/s
        // asks for 50, is cut to 8 and loses 0.16 a step.
        body.AddForce(-Transform.Forward * Math.Clamp(speed / Time.PhysicsStep, -firmly, firmly), ForceMode.Acceleration);
    }

    void ShowGauge(bool isShown)
    {
        wasDriven = isShown;
        if (isShown)
            GarbageCapacity.Instance.Activate();
        else
            GarbageCapacity.Instance.Deactivate();
    }
}
