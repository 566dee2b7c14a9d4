namespace App.Scenery;

/// <summary>Knocks when it is hit, the faster the louder.</summary>
public sealed class KnockSound : Component
{
    public AudioClip? clip;

    /// <summary>Metres a second: below the one it is silent, from the other on as loud as it gets.</summary>
    public float softest = 0.8f;
    public float hardest = 8;

    /// <summary>Metres within which it is loudest.</summary>
    public float reach = 6;

    protected override void OnCollisionEnter(Collision collision)
    {
        var loudness = Maths.InverseLerp(softest, hardest, collision.RelativeVelocity.Length());
        if (loudness > 0)
            AudioSource.PlayAtPoint(clip!, Transform.Position, loudness, reach);
    }
}
