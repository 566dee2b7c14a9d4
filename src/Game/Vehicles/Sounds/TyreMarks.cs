namespace App.Vehicles;

/// <summary>Smoke and marks of the tyres that slide on a car that the player drives.</summary>
public sealed class TyreMarks : Component
{
    /// <summary>Slip from which a tyre marks the road, and below which it stops to.</summary>
    public float markingSlip = 0.3f, cleanSlip = 0.2f;

    /// <summary>Metres a second.</summary>
    const float SlowestSlide = 2;

    CarController car = null!;
    VehicleModesHandler modes = null!;
    Body body = null!;
    bool isWatching;

    protected override void OnCreated()
    {
        car = this.GetComponentSafe<CarController>()!;
        modes = this.GetComponentSafe<VehicleModesHandler>()!;
        body = this.GetComponentSafe<Body>()!;
    }

    protected override void OnFrame()
    {
        var isDriven = modes.Mode == VehicleMode.Player;
        if (!isDriven && !isWatching)
            return;
        isWatching = isDriven;
        var isFast = isDriven && body.Velocity.Length() > SlowestSlide;
        for (var i = 0; i < car.m_WheelColliders.Length; i++)
        {
            var (wheel, effects) = (car.m_WheelColliders[i], car.m_WheelEffects[i]);
            if (isFast && wheel.IsGrounded && wheel.Ground.Slip > (effects.skidding ? cleanSlip : markingSlip))
            {
                if (!effects.skidding)
                    effects.EmitTyreSmoke();
            }
            else
                effects.EndSkidTrail();
        }
    }
}
