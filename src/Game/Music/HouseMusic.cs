namespace App.Core;

/// <summary>Music that belongs to a place. The player's own rests as long as one hears it.</summary>
public sealed class HouseMusic : Component
{
    MusicPlayer? silenced;

    /// <param name="sound">Brings the song, and tells from where it is heard.</param>
    public static SceneObject Build(string name, AudioSource sound)
    {
        (sound.loop, sound.playOnEnable, sound.ignoresListenerVolume) = (true, true, true);
        return new(name) { Components = { sound, new MusicVolumeAudioSource(), new HouseMusic() } };
    }

    protected override void OnFirstFrame()
    {
        var player = World.Find<MusicPlayer>();
        if (player.Exists() && !player.IsPaused)
            (silenced = player).IsPaused = true;
    }

    protected override void OnDestroyed()
    {
        if (silenced.Exists())
            silenced.IsPaused = false;
    }
}
