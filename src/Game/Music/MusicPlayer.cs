namespace App.Core;

/// <summary>
/// Plays the player's songs one after the other, through all scenes. The places of songs in <see cref="Clips"/> are stored, so
/// new ones belong at the end.
/// </summary>
[CreationOrder(WakeOrder.Saves + 1)]
public sealed class MusicPlayer : Component
{
    /// <summary>With less, the city stays quiet. In megabytes.</summary>
    const int LeastMemory = 1600;

    static readonly Kept<MusicPlayer?> instance = new(() => null);

    public AudioClip[] Clips = [];

    /// <summary>The place in the playlist with which the city greets.</summary>
    public int StartIndex = 11;

    readonly List<AudioClip> playlist = [];
    AudioSource audio = null!;
    SettingsSaveEntity settingsSave = null!;
    int trackIndex = -1;
    bool isPaused, isOutplayed, isAutoPlay;

    /// <summary>All songs but those that the player took off.</summary>
    public List<AudioClip> Playlist => playlist;

    /// <summary>Song follows song. It cannot be switched on where the player wants no music.</summary>
    public bool IsAutoplay
    {
        get => isAutoPlay;
        set
        {
            isAutoPlay = value && settingsSave.musicEnabled;
            if (isAutoPlay)
                ReplaceUnlistedSong();
            Rest();
        }
    }

    public bool IsPaused
    {
        get => isPaused;
        set
        {
            isPaused = value;
            Rest();
        }
    }

    /// <summary>The place has music of its own. The player's waits, whoever pauses the game and goes on meanwhile.</summary>
    public bool IsOutplayed
    {
        get => isOutplayed;
        set
        {
            isOutplayed = value;
            Rest();
        }
    }

    bool Rests => isPaused || isOutplayed;

    public void Play() => IsAutoplay = true;

    /// <summary>To listen into a song; the playlist stays where it is.</summary>
    public void Play(AudioClip clip)
    {
        audio.clip = clip;
        audio.Play();
    }

    public void Stop()
    {
        isAutoPlay = false;
        audio.Stop();
    }

    public bool IsHeard => audio.IsPlaying;

    /// <summary>Other music makes way while one listens into a song, or wants none. For every frame.</summary>
    public void Hush(AudioSource other, bool isNeeded)
    {
        if (IsHeard || !isNeeded && !settingsSave.musicEnabled)
            other.Pause();
        else
            other.Resume();
    }

    public bool IsPlaying(AudioClip clip) => IsHeard && audio.clip == clip;

    /// <summary>The player has taken the song off the playlist.</summary>
    public bool IsIgnoredClip(AudioClip clip) =>
        Array.IndexOf(Clips, clip) is >= 0 and var index && settingsSave.disabledSongIndexes.Contains(index);

    /// <param name="index">Its place in <see cref="Clips"/>.</param>
    public void RemoveFromPlaylist(int index)
    {
        playlist.Remove(Clips[index]);
        settingsSave.disabledSongIndexes = [.. settingsSave.disabledSongIndexes, index];
        settingsSave.Save();
    }

    /// <param name="index">Its place in <see cref="Clips"/>.</param>
    public void AddToPlaylist(int index)
    {
        playlist.Add(Clips[index]);
        var disabled = settingsSave.disabledSongIndexes.ToList();
        disabled.Remove(index);
        settingsSave.disabledSongIndexes = [.. disabled];
        settingsSave.Save();
    }

    protected override void OnCreated()
    {
        if (instance.Value.Exists())
        {
            Object.Destroy();
            return;
        }
        instance.Value = this;
        Object.KeepAcrossScenes();
        audio = this.GetComponentSafe<AudioSource>()!;
        BindSettings();
        for (var index = 0; index < Clips.Length; index++)
            if (!settingsSave.disabledSongIndexes.Contains(index))
                playlist.Add(Clips[index]);
    }

    protected override void OnEnabled() => SceneLoader.SceneLoaded += OnSceneLoaded;

    protected override void OnFrame()
    {
        if (Rests || !isAutoPlay || audio.IsPlaying)
            return;
        if (trackIndex + 1 >= playlist.Count)
        {
            playlist.Shuffle();
            trackIndex = -1;
        }
        PlayTrack(trackIndex + 1);
    }

    protected override void OnDisabled() => SceneLoader.SceneLoaded -= OnSceneLoaded;

    void Rest()
    {
        if (Rests)
            audio.Pause();
        else
            audio.Resume();
    }

    /// <summary>Every scene has settings of its own, so the player moves on with them.</summary>
    void BindSettings() => settingsSave = ServiceLocator.Get<SaveEntities>(showError: true)!.SettingsSave;

    void OnSceneLoaded(SceneInfo scene)
    {
        if (instance.Value != this || !ServiceLocator.Get<SaveEntities>().Exists())
            return;
        BindSettings();
        if (scene.Name != SceneNames.GameScene || settingsSave.memoryRam < LeastMemory)
            return;
        IsAutoplay = true;
        if (isAutoPlay && !audio.IsPlaying)
            PlayTrack(StartIndex);
    }

    void ReplaceUnlistedSong()
    {
        if (audio.clip is null || playlist.Contains(audio.clip))
            return;
        audio.Stop();
        PlayTrack(Chance.Range(0, playlist.Count));
    }

    void PlayTrack(int index)
    {
        if (playlist.Count == 0)
            return;
        trackIndex = Math.Clamp(index, 0, playlist.Count - 1);
        Play(playlist[trackIndex]);
    }
}
