namespace App.Vehicles;

/// <summary>The crash of a hit, as loud as the vehicle was fast. It is also heard when nobody drives.</summary>
public sealed class CrashSound : Component
{
    /// <summary>Metres a second of the loudest crash.</summary>
    const float LoudestCrash = 10;

    /// <summary>Metres a second. Whoever only brushes against a parked one is no crash.</summary>
    const float Standing = 0.5f;

    VehicleComponents vehicle = null!;
    AudioSource? crash;
    Body? body;

    /// <summary>Metres a second before the step: a hit takes most of it.</summary>
    float speed;

    protected override void OnCreated() =>
        (vehicle, crash, body) = (Find<VehicleComponents>()!, FindBelow<CarSounds>().OrNull()?.crash, FindBelow<Body>());

    protected override void OnPhysicsStep() => speed = body.OrNull()?.Velocity.Length() ?? 0;

    protected override void OnCollisionEnter(Collision collision)
    {
        if (!crash.Exists() || crash.IsPlaying || speed < Standing && !vehicle.Driver.Exists())
            return;
        crash.volume = Math.Clamp(speed / LoudestCrash, 0.1f, 1);
        crash.Play();
    }
}
