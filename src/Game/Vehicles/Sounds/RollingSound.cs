namespace App.Vehicles;

/// <summary>What is heard of a vehicle without an engine: louder and higher the faster it rolls, and nothing while it stands.</summary>
public sealed class RollingSound : Component
{
    public AudioSource? source;
    public float maxVolume = 0.5f;

    /// <summary>Metres a second.</summary>
    public float minSpeed = 0.5f, maxVolumeSpeed = 8;
    public float minPitch = 0.7f, maxPitch = 1.6f;

    Body body = null!;

    protected override void OnCreated() => body = this.GetComponentSafe<Body>()!;

    protected override void OnFrame()
    {
        var speed = body.Velocity.Length();
        if (speed < minSpeed)
        {
            if (source!.IsPlaying)
                source.Stop();
            return;
        }
        var share = Maths.InverseLerp(minSpeed, maxVolumeSpeed, speed);
        (source!.volume, source.pitch) = (share * maxVolume, Maths.Lerp(minPitch, maxPitch, share));
        if (!source.IsPlaying)
            source.Play();
    }
}
