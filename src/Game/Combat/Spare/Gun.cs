namespace App.Weapons;

/// <summary>The sound of a gun that is only a model.</summary>
public sealed class Gun : Component
{
    public GunType gunType;
    public AudioClip? fireClip;

    AudioSource? audioSource;

    public void Fire()
    {
        if (!audioSource.Exists())
            return;
        audioSource.clip = fireClip;
        audioSource.Play();
    }

    protected override void OnFirstFrame() => audioSource = this.GetComponentSafe<AudioSource>();
}
