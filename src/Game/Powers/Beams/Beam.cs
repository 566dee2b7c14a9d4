namespace App.Powers;

/// <summary>The ray itself: its object feels whatever is in it, and is there only while the ray is on.</summary>
public abstract class Beam : BaseBehaviour
{
    /// <summary>Whom it has hurt in this physics step.</summary>
    protected readonly HashSet<Transform> struck = [];

    AudioSource? _audio;

    /// <summary>Hit points in each physics step, for whoever stays in it.</summary>
    [Authored]
    public float Damage { get; set; }

    /// <summary>Metres.</summary>
    public float Range { get; set; }

    public bool IsActive { get; private set; }

    public Agent? Owner { get; private set; }

    public void Initialize(Agent? owner, AudioSource? audio)
    {
        Owner = owner;
        _audio = audio.OrNull() ?? FindBelow<AudioSource>(includeInactive: true);
        OnInitialize();
    }

    public void Activate()
    {
        IsActive = true;
        Object.Active = true;
        PlayAudio();
        OnActivate();
    }

    public void Deactivate()
    {
        IsActive = false;
        Object.Active = false;
        StopAudio();
        OnDeactivate();
    }

    public void PlayAudio() => _audio.OrNull()?.Play();

    public void StopAudio() => _audio.OrNull()?.Stop();

    protected override void OnPhysicsStep() => struck.Clear();

    protected virtual void OnInitialize() { }

    protected virtual void OnActivate() { }

    protected virtual void OnDeactivate() { }
}
