namespace App.Vehicles;

/// <summary>What is heard of the tyres in a vehicle that the player drives: the ground under
/// them, and their squeal when they slide.</summary>
public sealed class TyreSounds : Component
{
    /// <summary>Metres a second at which the rolling is loudest.</summary>
    public float loudestSpeed = 25;
    public float rollVolume = 0.5f, squealVolume = 0.6f;

    /// <summary>Slip at which the squeal begins and is loudest.</summary>
    public float quietSlip = 0.16f, loudSlip = 0.5f;

    public Wheel[] wheels = [];
    public AudioSource? roll, squeal;

    /// <summary>Heard on grass and sand, which have the material.</summary>
    public AudioClip? softSound;
    public PhysicsMaterial? softGround;

    AudioClip? road;
    VehicleModesHandler modes = null!;
    Body body = null!;

    protected override void OnCreated()
    {
        modes = this.GetComponentSafe<VehicleModesHandler>()!;
        body = this.GetComponentSafe<Body>()!;
        road = roll.OrNull()?.clip;
    }

    protected override void OnFrame()
    {
        if (modes.Mode == VehicleMode.Player)
            Play();
        else if (roll!.IsPlaying || squeal!.IsPlaying)
            Silence();
    }

    void Play()
    {
        var (slip, grounded, onRoad) = (0f, false, true);
        foreach (var wheel in wheels)
            if (wheel.IsGrounded)
            {
                var ground = wheel.Ground;
                grounded = true;
                slip = MathF.Max(slip, ground.Slip);
                onRoad &= softGround is null || ground.Collider!.material != softGround;
            }
        // 1 at the loudest speed.
        var haste = grounded ? body.Velocity.Length() / loudestSpeed : 0;
        Set(roll!, onRoad ? road : softSound, Math.Clamp(haste, 0, 1) * rollVolume, 0.7f + haste * 0.5f);
        var slide = onRoad ? Maths.InverseLerp(quietSlip, loudSlip, slip) * Math.Clamp(haste * 4, 0, 1) : 0;
        Set(squeal!, squeal!.clip, slide * squealVolume, 0.85f + slide * 0.25f);
    }

    static void Set(AudioSource source, AudioClip? clip, float volume, float pitch)
    {
        if (source.clip != clip)
            source.clip = clip;
        (source.volume, source.pitch) = (volume, pitch);
        if (!source.IsPlaying)
            source.Play();
    }

    void Silence()
    {
        roll!.Stop();
        squeal!.Stop();
    }
}
