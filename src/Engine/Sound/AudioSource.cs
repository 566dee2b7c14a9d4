namespace Engine.Sound;

/// <summary>
/// Plays a clip, and one-shots beside it, from where its object is. Sound runs on real time: a frozen world goes on sounding, except
/// what <see cref="restsWithWorld"/>.
/// </summary>
[Scenery]
public sealed class AudioSource : Component
{
    /// <summary>Assigning another clip ends the running one.</summary>
    [Authored]
    public AudioClip? clip
    {
        get;
        set
        {
            if (field == value)
                return;
            EndClip();
            field = value;
        }
    }

    public float volume = 1;
    /// <summary>Speed and pitch together; 2 is an octave up.</summary>
    public float pitch = 1;
    public bool loop;
    public bool mute;
    public bool playOnEnable;

    /// <summary>0 is heard the same everywhere, 1 comes from the object's place.</summary>
    public float spatialBlend;
    /// <summary>Metres up to which it is heard at full loudness.</summary>
    public float minDistance = 1;
    /// <summary>Metres from which it is not heard at all.</summary>
    public float maxDistance = 500;
    public Rolloff rolloff;
    /// <summary>How much speed bends the pitch; 1 is true to life, 0 is off.</summary>
    public float doppler;
    /// <summary>Who is heard when too many sound at once; lower goes first.</summary>
    public int priority = 128;

    /// <summary>Music keeps its own loudness when the master volume is turned down.</summary>
    public bool ignoresListenerVolume;
    public bool ignoresListenerPause;

    /// <summary>Of what moves: held while the world stands still, then goes on.</summary>
    public bool restsWithWorld;

    Voice? main;
    bool paused;
    float startTime;

    /// <summary>Clip or one-shots, delayed ones included; false in the frame in which the last one ends.</summary>
    public bool IsPlaying => Voices > 0 && !paused;

    /// <summary>Seconds into the clip. Written while it stands still, the next play starts there.</summary>
    public float Time
    {
        get => main is null ? startTime : (float)(main.Position / main.Clip.Rate);
        set
        {
            if (clip is null)
                return;
            var goal = Math.Clamp(value, 0, clip.Length);
            if (main is null)
                startTime = goal;
            else
            {
                EndClip();
                main = SoundWorld.Start(this, clip, oneShot: false, from: goal);
            }
        }
    }

    /// <summary>Where it is heard, if not where its object is.</summary>
    public Func<Vector3>? Place { get; set; }

    internal int Voices { get; set; }
    internal bool IsPaused => paused || !ignoresListenerPause && AudioListener.Paused;
    internal bool VanishesWhenDone { get; private set; }
    internal Placement Placement { get; } = new();

    /// <summary>Starts the clip from its beginning, or goes on where it was paused.</summary>
    public void Play() => PlayDelayed(0);

    public void PlayDelayed(float seconds)
    {
        if (paused && main is not null)
        {
            paused = false;
            return;
        }
        paused = false;
        EndClip();
        if (clip is not null && IsActiveAndEnabled)
            main = SoundWorld.Start(this, clip, oneShot: false, from: startTime, delay: seconds);
        startTime = 0;
    }

    /// <summary>Plays beside everything that runs already.</summary>
    public void PlayOneShot(AudioClip? shot, float loudness = 1)
    {
        if (shot is not null && IsActiveAndEnabled)
            SoundWorld.Start(this, shot, oneShot: true, loudness);
    }

    /// <summary>A sound in the world that needs no object of its own.</summary>
    /// <param name="minDistance">Metres within which it is loudest.</param>
    public static AudioSource PlayAtPoint(AudioClip shot, Vector3 position, float volume = 1, float minDistance = 6)
    {
        var source = new AudioSource
            { clip = shot, volume = volume, spatialBlend = 1, minDistance = minDistance, VanishesWhenDone = true };
        World.Place(new SceneObject(shot.Name) { Transform = { LocalPosition = position }, Components = { source } });
        source.Play();
        return source;
    }

    public void Pause() => paused = Voices > 0;

    public void Resume() => paused = false;

    /// <summary>Ends the clip and all one-shots.</summary>
    public void Stop()
    {
        SoundWorld.Release(this);
        main = null;
        paused = false;
        startTime = 0;
    }

    /// <summary>The decoded sound around the play position, or some seconds ahead of it, heard or not.</summary>
    public void ReadSamples(Span<float> into, float ahead = 0)
    {
        if (main is null)
            into.Clear();
        else
            main.Clip.Read((int)(main.Position + ahead * main.Clip.Rate), into);
    }

    protected override void OnEnabled()
    {
        if (playOnEnable)
            Play();
    }

    protected override void OnDisabled() => Stop();

    internal void Forget(Voice voice)
    {
        Voices--;
        if (voice == main)
            main = null;
    }

    void EndClip()
    {
        if (main is not null)
            SoundWorld.Release(main);
    }
}
