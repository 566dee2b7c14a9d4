/*
 * Sets the rolling loop's volume and pitch from the board's speed in each frame, and plays single
 * sounds for jumps, landings and crashes through one shared source. Jumps and landings come in
 * from the animation, crashes from the StreetVehicleCrasher's event.
 */
namespace App.Vehicles;

/// <summary>What is heard of a ridden skateboard.</summary>
public sealed class SkateboardAudio : Component
{
    public float maxVolume = 0.7f;

    /// <summary>Metres a second.</summary>
    public float maxVolumeSpeed = 10, minSpeed = 1, maxSpeed = 5;
    public float minPitch = 0.8f, maxPitch = 1.5f;
    public AudioSource? jumpAudioSource, loopSource;
    public AudioClip? jumpSound, landSound;
    public AudioClip[] crashSounds = [];

    Body body = null!;
    PlayerSkateboardController rider = null!;
    StreetVehicleCrasher crasher = null!;

    protected override void OnCreated()
    {
        body = this.GetComponentSafe<Body>()!;
        rider = this.GetComponentSafe<PlayerSkateboardController>()!;
        crasher = this.GetComponentSafe<StreetVehicleCrasher>()!;
        crasher.OnCrash += OnCrash;
        loopSource!.Enabled = false;
    }

    protected override void OnDisabled() => loopSource!.Enabled = false;

    /// <summary>
    /// Paired with OnCreated and not with OnDisabled, so a crash is still heard while this
    /// component is disabled.
    /// </summary>
    protected override void OnDestroyed() => crasher.OnCrash -= OnCrash;

    protected override void OnFrame()
    {
        if (rider.InAir)
        {
            // Only muted, not disabled, so the loop doesn't have to start afresh on landing.
            loopSource!.volume = 0;
            return;
        }
        var speed = body.Velocity.Length();
        loopSource!.Enabled = speed >= minSpeed;
        // Volume and pitch have ranges of their own: 5.5 m/s is halfway from 1 to 10 and gives
        // 0.35, while the pitch is halfway, at 1.15, by 3 m/s.
        loopSource.volume = Maths.Lerp(0, maxVolume, Maths.InverseLerp(minSpeed, maxVolumeSpeed, speed));
        loopSource.pitch = Maths.Lerp(minPitch, maxPitch, Maths.InverseLerp(minSpeed, maxSpeed, speed));
    }

    /// <summary>Called by the board's own movements.</summary>
    public void OnJump() => jumpAudioSource!.PlayOneShot(jumpSound);

    /// <summary>Called by the board's own movements.</summary>
    public void OnLand() => jumpAudioSource!.PlayOneShot(landSound);

    void OnCrash() => jumpAudioSource!.PlayOneShot(crashSounds.GetRandomElement());
}
