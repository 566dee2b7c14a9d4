/*
 * Opens or closes the door through a bool of its animator, which also serves as the door's state:
 * asking for the state it already has does nothing, not even a sound.
 */
namespace App.Minigames;

/// <summary>A door that its animator moves.</summary>
public sealed class SlidingDoor : Component
{
    public const string OPEN = "open";

    static readonly NameHash isOpen = OPEN;

    public AudioClip? openSound, closeSound;

    public void InteractWithDoor(bool open)
    {
        var animator = Find<Animator>()!;
        if (animator.GetBool(isOpen) == open)
            return;
        animator.SetBool(isOpen, open);
        if ((open ? openSound : closeSound) is { } sound)
            AudioSource.PlayAtPoint(sound, Transform.Position);
    }
}
