/*
 * When the track is created, each clip set in the global settings gets its own audio source below
 * the track, which the run then plays at its start, gates, respawns and end; a missing clip leaves
 * a null that plays nothing.
 */
namespace App.AirTracks;

/// <summary>What a track says to its driver. Each clip has a voice of its own, heard the same everywhere.</summary>
public sealed partial class TrackManager
{
    AudioSource? checkpointSound, respawnSound, areYouReadySound, letsGoSound, endSound;
    AudioSource?[] successSounds = [];

    public void PlayAreYouReadySound() => areYouReadySound.OrNull()?.Play();

    public void PlayRespawnSound() => respawnSound.OrNull()?.Play();

    public void PlayCheckpointSound() => checkpointSound.OrNull()?.Play();

    public void PlaySuccessSound()
    {
        // No index is valid in an empty array. A null entry can still be drawn, and that gate then
        // passes without a success sound.
        if (successSounds.Length > 0)
            successSounds[Chance.Range(0, successSounds.Length)].OrNull()?.Play();
    }

    public void PlayLetsGoSound() => letsGoSound.OrNull()?.Play();

    public void PlayEndSound() => endSound.OrNull()?.Play();

    /// <summary>
    /// OnCreated calls this; a second call would add more child objects and leave the earlier ones
    /// in place.
    /// </summary>
    void PrepareSounds()
    {
        var settings = SettingsManager.AirTracksGlobalSettings;
        (checkpointSound, respawnSound) = (Voice(settings.checkpointClip), Voice(settings.respawnClip));
        (areYouReadySound, letsGoSound, endSound) =
            (Voice(settings.areYouReadyClip), Voice(settings.letsGoClip), Voice(settings.endClip));
        successSounds = [.. settings.successSounds.Select(Voice)];
    }

    AudioSource? Voice(AudioClip? clip)
    {
        if (clip is null)
            return null;
        var voice = new AudioSource { clip = clip };
        Object.Children.Add(new SceneObject(clip.Name) { Components = { voice } });
        return voice;
    }
}
