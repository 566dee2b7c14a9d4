/*
 * Watches the progress of the animation and plays a step each time it passes a half cycle on the
 * ground.
 */
namespace Content.TownSquare.People;

/// <summary>Sounds whenever a foot comes down: all ways of walking touch the ground at their start and middle.</summary>
sealed class Footsteps : Component
{
    public AudioClip clip = null!;

    static readonly NameHash forward = "Forward", onGround = "OnGround", grounded = "Base Layer.Grounded";

    AudioSource source = null!;
    Animator animator = null!;
    int lastStep;

    protected override void OnCreated()
    {
        source = Find<AudioSource>()!;
        animator = Find<Animator>()!;
    }

    protected override void OnLateFrame()
    {
        var state = animator.GetState();
        // Whole cycles count on: 3.6 gives 7, and the next step comes at 4.
        var step = (int)(state.NormalizedTime * 2);
        if (step == lastStep)
            return;
        // Kept even without a sound, so a step in the air is not made up for on landing.
        lastStep = step;
        var speed = animator.GetFloat(forward);
        if (state.PathHash != grounded.Value || speed < 0.2f || !animator.GetBool(onGround))
            return;
        source.pitch = Chance.Range(0.88f, 1.12f);
        // 0.4 at a speed of 0.2, full from 1.4.
        source.PlayOneShot(clip, MathF.Min(1, 0.3f + speed * 0.5f));
    }
}
