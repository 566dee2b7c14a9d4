namespace App.Core;

/// <summary>The radio of vehicles. While it plays, the player's own music is silent. It rests with the world when the game does.</summary>
public sealed class RadioPlayer : Component
{
    const int NoStation = -1;

    public Station[] stations = [];

    readonly List<AudioClip> stationClips = [];
    readonly DurationTimer startTimer = new();
    MusicPlayer? musicPlayer;
    AudioVolumeManager? volumes;
    AudioSource audio = null!;
    int stationIndex = NoStation;
    bool isResting;

    /// <summary>Another station, or switched on or off.</summary>
    public event Action? Changed;

    public string Name => IsStopped || stationIndex == NoStation ? "OFF" : stations[stationIndex].Name;

    public float Volume
    {
        get => audio.volume;
        set => audio.volume = value;
    }

    public bool IsStopped { get; private set; } = true;

    /// <summary>Switches on after some seconds, with the station of last time or any.</summary>
    public void StarRadio(float delay, bool randomStation)
    {
        if (stations.Length == 0)
            return;
        if (randomStation)
            stationIndex = NoStation;
        startTimer.Run(delay);
    }

    public void Stop()
    {
        startTimer.Stop();
        audio.Stop();
        IsStopped = true;
        if (musicPlayer.Exists())
            musicPlayer.IsAutoplay = true;
        Changed?.Invoke();
    }

    public void SetNextStation() => SetStation(1);

    public void SetPreviousStation() => SetStation(-1);

    protected override void OnFirstFrame()
    {
        musicPlayer = ServiceLocator.Get<MusicPlayer>(showError: true);
        volumes = ServiceLocator.Get<AudioVolumeManager>();
        audio = this.GetComponentSafe<AudioSource>()!;
        audio.loop = false;
        Volume = ServiceLocator.Get<SaveEntities>(showError: true).OrNull()?.SettingsSave.musicVolume ?? Volume;
        // It stays behind with the car, and where he goes his own music plays.
        ServiceLocator.SubscribeMessage(MessageID.Game.SceneLoadingStarted, this, () =>
        {
            if (!IsStopped || startTimer.Running())
                Stop();
        });
    }

    protected override void OnFrame()
    {
        if (startTimer.Done())
            Begin();
        if (volumes.OrNull()?.IsPaused == true || musicPlayer.OrNull()?.IsHeard == true)
        {
            audio.Pause();
            isResting = true;
            return;
        }
        if (isResting)
            GoOn();
        if (!IsStopped && !audio.IsPlaying && stationClips.Count > 0)
        {
            audio.clip = stationClips.GetRandomElement(allowRepeat: false);
            audio.Play();
        }
    }

    void Begin()
    {
        startTimer.Stop();
        if (stationIndex == NoStation)
            stationIndex = Chance.Range(0, stations.Length);
        if (!TuneIn(stationIndex))
            stationIndex = FindStation(1);
        if (stationIndex != NoStation)
            Play();
    }

    /// <summary>Meanwhile the player may have taken songs off, even all of this station.</summary>
    void GoOn()
    {
        isResting = false;
        audio.Resume();
        if (IsStopped)
            return;
        if (!TuneIn(stationIndex))
            SetStation(1);
        else if (audio.clip is { } song && !stationClips.Contains(song))
            audio.Stop();
    }

    void SetStation(int direction)
    {
        startTimer.Stop();
        stationIndex = FindStation(direction);
        if (stationIndex == NoStation)
            Stop();
        else
            Play();
        Changed?.Invoke();
    }

    void Play()
    {
        audio.Stop();
        IsStopped = false;
        musicPlayer.OrNull()?.Stop();
        Changed?.Invoke();
    }

    /// <summary>The next one in that direction with a song that the player likes; else the present one, if it has any.</summary>
    int FindStation(int direction)
    {
        var candidate = stationIndex;
        for (var tried = 0; tried < stations.Length; tried++)
        {
            candidate += direction;
            if (candidate >= stations.Length)
                candidate = 0;
            else if (candidate < 0)
                candidate = stations.Length - 1;
            if (candidate == stationIndex)
                break;
            if (TuneIn(candidate))
                return candidate;
        }
        return stationIndex != NoStation && TuneIn(stationIndex) ? stationIndex : NoStation;
    }

    bool TuneIn(int station)
    {
        stationClips.Clear();
        foreach (var clip in stations[station].Clips)
            if (!(musicPlayer.Exists() && musicPlayer.IsIgnoredClip(clip)))
                stationClips.Add(clip);
        return stationClips.Count > 0;
    }

    public sealed class Station
    {
        public string Name = "";
        public AudioClip[] Clips = [];
    }
}
