namespace App.Util;

/// <summary>Plays single sounds in the world on a few sources that are used again and again.</summary>
[CreationOrder(WakeOrder.Pools)]
public sealed class AudioManager : Component
{
    /// <summary>Copied for every source, and the first source itself.</summary>
    public SceneObject template = null!;
    public int initialAmount = 5;
    public int increaseAmount = 2;
    public float CheckInterval = 0.2f;

    readonly List<Audio> audioList = new(12);
    readonly DurationTimer timer = new();

    /// <summary>Heard from a place; the exact origin of the world means everywhere. Distances are metres.</summary>
    public Audio? Play(AudioClip? clip, Vector3 position, float minDistance, float maxDistance)
    {
        if (clip is null)
            return null;
        var audio = GetFree();
        audio.Play(clip, position, minDistance, maxDistance);
        return audio;
    }

    protected override void OnCreated()
    {
        Add(template);
        Grow(initialAmount);
        timer.Run(CheckInterval);
    }

    protected override void OnFrame()
    {
        if (!timer.Done())
            return;
        foreach (var audio in audioList)
            audio.FreeWhenDone();
        timer.Run(CheckInterval);
    }

    Audio GetFree()
    {
        foreach (var audio in audioList)
            if (!audio.IsActive)
                return audio;
        Grow(increaseAmount);
        return audioList[^1];
    }

    void Grow(int amount)
    {
        for (var i = 0; i < amount; i++)
            Add(template.Instantiate(default, Quaternion.Identity, Object));
    }

    void Add(SceneObject source)
    {
        source.Name = $"Audio_{audioList.Count}";
        source.Active = false;
        audioList.Add(new Audio(source.Find<AudioSource>()!));
    }

    /// <summary>One source of the pool, free while its object is switched off.</summary>
    public sealed class Audio(AudioSource audioSource)
    {
        float finishTime;

        public bool IsActive => audioSource.Object.Active;

        public void Stop()
        {
            audioSource.Stop();
            audioSource.Object.Active = false;
            finishTime = 0;
        }

        internal void Play(AudioClip clip, Vector3 position, float minDistance, float maxDistance)
        {
            audioSource.Object.Active = true;
            (audioSource.minDistance, audioSource.maxDistance) = (minDistance, maxDistance);
            audioSource.spatialBlend = position == Vector3.Zero ? 0 : 1;
            audioSource.Transform.Position = position;
            audioSource.PlayOneShot(clip);
            finishTime = Time.SinceSceneLoaded + clip.Length;
        }

        internal void FreeWhenDone()
        {
            if (IsActive && finishTime != 0 && finishTime < Time.SinceSceneLoaded)
                Stop();
        }
    }

    /// <summary>A sound that a designer gives to something, with how far it carries in metres.</summary>
    public sealed class AudioData
    {
        public AudioClip? Clip;
        public FloatRange Distance = new(10, 100);
    }
}
