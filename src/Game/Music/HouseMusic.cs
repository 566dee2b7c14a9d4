namespace App.Core;

/// <summary>Music that belongs to a place. The player's own rests as long as one hears it.</summary>
public sealed class HouseMusic : Component
{
    /// <summary>One dances to it: it plays also for those who want no music.</summary>
    public bool isNeeded;

    AudioSource band = null!;
    MusicPlayer? guest;

    /// <param name="sound">Brings the song, and tells from where it is heard.</param>
    public static SceneObject Build(string name, AudioSource sound, bool isNeeded = false)
    {
        (sound.loop, sound.playOnEnable, sound.ignoresListenerVolume) = (true, true, true);
        return new(name) { Components = { sound, new MusicVolumeAudioSource(), new HouseMusic { isNeeded = isNeeded } } };
    }

    protected override void OnFirstFrame()
    {
        band = Find<AudioSource>()!;
        guest = World.Find<MusicPlayer>();
        guest.OrNull()?.IsOutplayed = true;
    }

    protected override void OnFrame() => guest.OrNull()?.Hush(band, isNeeded);

    protected override void OnDestroyed() => guest.OrNull()?.IsOutplayed = false;
}
