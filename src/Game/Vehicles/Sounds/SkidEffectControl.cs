/*
 * Decides when a car of the city skids, and starts or ends its wheel effects and its noise
 * together. EffectEnabled has OnFrame test the car every CheckInterval, while EffectForced skips
 * the test and keeps the skid on. Either setter wakes the component, which switches itself off in
 * OnFrame once both are false. Outside the AI mode both are cleared.
 */
namespace App.Vehicles;

/// <summary>Smoke, marks and noise of tyres on cars of the city that brake hard.</summary>
public sealed class SkidEffectControl : Component
{
    const float CheckInterval = 0.5f;

    /// <summary>Metres a second.</summary>
    const float SlowestSkid = 0.3f;

    public AudioSource? audioSource;

    /// <summary>Counts for nothing yet.</summary>
    public bool isBike;

    readonly DurationTimer checkTimer = new();
    readonly List<WheelEffects> wheelEffects = [];
    Wheel[] wheels = [];
    VehicleModesHandler modes = null!;
    IHandbrakeVehicle vehicle = null!;
    Body body = null!;
    bool effectForced, skidActive;

    /// <summary>Looks twice a second whether the car skids.</summary>
    public bool EffectEnabled
    {
        get => checkTimer.Running();
        set
        {
            if (value)
            {
                checkTimer.FakeDone(CheckInterval);
                Enabled = true;
                return;
            }
            checkTimer.Stop();
            EndSkid();
        }
    }

    /// <summary>Shows and sounds a skid whatever the car does.</summary>
    public bool EffectForced
    {
        get => effectForced;
        set
        {
            effectForced = value;
            if (value)
                Enabled = true;
            else if (!EffectEnabled)
                EndSkid();
        }
    }

    protected override void OnCreated()
    {
        modes = this.GetComponentSafe<VehicleModesHandler>()!;
        body = this.GetComponentInChildrenSafe<Body>()!;
        vehicle = this.GetComponentSafe<IHandbrakeVehicle>()!;
        // A motorbike skids by its back wheel alone. Any other vehicle gets no wheels, so Skids is
        // false for it and only EffectForced can show a skid.
        wheels = vehicle switch
        {
            CarController car => car.m_WheelColliders,
            MotorbikeControl motorbike => [motorbike.backWheel!],
            _ => [],
        };
        if (vehicle is CarController { m_WheelEffects: var effects })
            wheelEffects.AddRange(effects);
        else
            FindAllBelow(wheelEffects);
    }

    protected override void OnFrame()
    {
        // When the mode is no longer AI, the assignment below runs from right to left:
        // EffectForced is cleared first, then EffectEnabled, whose setter ends the skid.
        if (!EffectEnabled && !effectForced)
            Enabled = false;
        else if (modes.Mode != VehicleMode.AI)
            EffectEnabled = EffectForced = false;
        else if (effectForced)
            StartSkid();
        else if (checkTimer.Done())
        {
            checkTimer.Run(CheckInterval);
            if (Skids())
                StartSkid();
            else
                EndSkid();
        }
    }

    bool Skids() => vehicle.HandbreakInput > 0.5f && body.Velocity.Length() > SlowestSkid
        && Array.Exists(wheels, static wheel => wheel.IsGrounded);

    /// <summary>
    /// Called every frame while forced; skidActive lets smoke and noise begin only once per skid.
    /// </summary>
    void StartSkid()
    {
        if (skidActive)
            return;
        skidActive = true;
        foreach (var wheel in wheelEffects)
            wheel.EmitTyreSmoke();
        audioSource.OrNull()?.Play();
    }

    void EndSkid()
    {
        if (!skidActive)
            return;
        skidActive = false;
        foreach (var wheel in wheelEffects)
            wheel.EndSkidTrail();
        audioSource.OrNull()?.Stop();
    }
}
