namespace App.Scenery;

/// <summary>
/// A door that opens for whatever comes into its trigger, and closes behind the first that leaves. Its names are Czech: a door, and
/// open.
/// </summary>
public sealed class Dvere : Component
{
    public AudioClip? openDoorClip, closeDoorClip;

    static readonly NameHash isOpen = "otevreno";

    Animator animator = null!;
    AudioSource audioSource = null!;
    bool otevreno;

    /// <summary>Whether it is open.</summary>
    public bool Otevreno
    {
        get => otevreno;
        set
        {
            if (value != otevreno)
                audioSource.PlayOneShot(value ? openDoorClip : closeDoorClip);
            otevreno = value;
            animator.SetBool(isOpen, value);
        }
    }

    protected override void OnCreated() => (animator, audioSource) = (Find<Animator>()!, Find<AudioSource>()!);

    protected override void OnTriggerEnter(Contact contact) => Otevreno = true;

    protected override void OnTriggerExit(Contact contact) => Otevreno = false;
}
