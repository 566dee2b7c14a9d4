namespace App.Vehicles;

/// <summary>Shuts a vehicle down while it is under water, and lets the water brake it.</summary>
public class VehicleUnderwater : CustomWaterUpforce
{
    /// <summary>Speeds are divided by it in every physics step.</summary>
    public float RigidbodyXZdrag = 1.04f;

    /// <summary>Share of its lift that is left when it has filled up: then it lies on the bed of the sea.</summary>
    const float Full = 0.25f;

    /// <summary>Metres below the surface, and seconds out of the water after which it obeys again.</summary>
    const float Skin = 0.05f, Drying = 0.3f;

    /// <summary>Speeds are divided by it in every physics step in which only the wheels are in the water.</summary>
    const float ShallowDrag = 1.007f;

    /// <summary>
    /// Metres a second from which the wheels throw up spray, and with which it would be highest; and seconds from one burst to the next.
    /// </summary>
    const float Spraying = 3, Fastest = 120, Spray = 0.2f;

    readonly List<Component> driving = [], steering = [];
    CarController? carController;
    bool hasDried = true;
    float wetAt, sprayedAt;

    public VehicleUnderwater() => curve = new() { { 0, 1 }, { 1, Full } };

    protected override void OnInitialize()
    {
        base.OnInitialize();
        carController = Find<CarController>();
        Component?[] ways = [Find<VehicleAnimatorController>(), carController, Find<MotorbikeControl>(), Find<MotorbikeAnimator>()];
        driving.AddRange(ways.OfType<Component>());
        Component?[] hands = [Find<PlayerCarControl>(), Find<PlayerMotorbikeController>()];
        steering.AddRange(hands.OfType<Component>());
    }

    protected override void OnUnderwaterOn()
    {
        base.OnUnderwaterOn();
        SwitchOff();
        SwitchSound(false);
        if (!carController.Exists())
            return;
        foreach (var wheel in carController.m_WheelColliders)
            wheel.motorTorque = wheel.brakeTorque = 0;
    }

    /// <summary>The player's hands come back with the next driver, or when the vehicle has dried.</summary>
    protected override void OnUnderwaterOff()
    {
        base.OnUnderwaterOff();
        foreach (var component in driving)
            component.Enabled = true;
        SwitchSound(true);
    }

    protected override void OnUpdate()
    {
        base.OnUpdate();
        if (IsUnderWater)
            SwitchOff();
        else if (!hasDried && Time.Now > wetAt + Drying)
            TakeTheWheelAgain();
    }

    /// <summary>The basin of a fountain is higher than a car whose nose is over its edge.</summary>
    protected override bool IsBelowSurface(Water water, Vector3 middle) => base.IsBelowSurface(water, middle)
        && WaterManager.IsInsideWater(middle with { Y = water.WaterSurfaceYpos - Skin });

    protected override void OnPhysicsStep()
    {
        base.OnPhysicsStep();
        if (!Rigidbody.Exists())
            return;
        if (IsUnderWater)
            Rigidbody.Velocity /= RigidbodyXZdrag;
        else if (ActiveWater.OrNull()?.IsInsideWater(Transform.Position + Vector3.UnitY * Skin) == true)
            Wade(ActiveWater!, Rigidbody);
    }

    void Wade(Water water, Body body)
    {
        body.Velocity /= ShallowDrag;
        var speed = body.Velocity.Length();
        if (speed < Spraying || Time.PhysicsNow < sprayedAt + Spray)
            return;
        sprayedAt = Time.PhysicsNow;
        water.ManualSplash(Transform.Position, speed / Fastest);
    }

    /// <summary>Whoever drove through a pond too fast still sits in it.</summary>
    void TakeTheWheelAgain()
    {
        hasDried = true;
        if (Find<VehicleModesHandler>().OrNull() is { Mode: VehicleMode.Player })
            foreach (var component in steering)
                component.Enabled = true;
    }

    void SwitchOff()
    {
        (hasDried, wetAt) = (false, Time.Now);
        foreach (var component in driving)
            component.Enabled = false;
        foreach (var component in steering)
            component.Enabled = false;
    }

    void SwitchSound(bool isOn)
    {
        if (TryFind(out CarAudio? sound))
            sound.Enabled = isOn && Find<VehicleModesHandler>().OrNull() is not { Mode: VehicleMode.Empty };
    }
}
