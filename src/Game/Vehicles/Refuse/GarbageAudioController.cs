namespace App.Vehicles;

/// <summary>The sounds of a truck that has a fork and a box.</summary>
public sealed class GarbageAudioController : CarSounds
{
    /// <summary>Rubbish that falls into the box.</summary>
    public AudioSource? recycle;
    public AudioSource? pitchforkUp, pitchforkDown, cargoUp, cargoDown;
}
