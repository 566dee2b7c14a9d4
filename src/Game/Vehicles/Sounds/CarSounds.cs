namespace App.Vehicles;

/// <summary>A vehicle's single sounds.</summary>
public class CarSounds : Component
{
    /// <summary>Counts for nothing yet.</summary>
    public AudioSource? idleEngine;

    public AudioSource? crash;
    public AudioSource? horn;
    public AudioSource? openDoor;
    public AudioSource? closeDoor;
}
