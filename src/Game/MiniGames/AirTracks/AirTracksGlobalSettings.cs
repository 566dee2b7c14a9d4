/*
 * Holds clips as an asset; single ones may be null, while successSounds starts as an empty array.
 */
namespace App.Minigames;

/// <summary>The sounds of the stunt tracks.</summary>
public sealed class AirTracksGlobalSettings : Asset
{
    public AudioClip? checkpointClip;
    public AudioClip? respawnClip;
    public AudioClip? areYouReadyClip;
    public AudioClip? letsGoClip;
    public AudioClip? endClip;
    public AudioClip[] successSounds = [];
}
