namespace App.AI;

/// <summary>
/// Lets the steps of a walker be heard. Every movement on foot sets the left foot down at its start and the right one halfway.
/// </summary>
public sealed class StepSounds : Component
{
    /// <summary>Of the stick; with less one stands, or is about to.</summary>
    const float SlowestPace = 0.07f;

    static readonly NameHash forward = "Forward", onGround = "OnGround", grounded = "Base Layer.Grounded";

    Animator animator = null!;
    RandomSoundsScript sounds = null!;
    int steps;

    protected override void OnCreated() => (animator, sounds) = (Find<Animator>()!, Find<RandomSoundsScript>()!);

    protected override void OnLateFrame()
    {
        var state = animator.GetState();
        var now = (int)(state.NormalizedTime * 2);
        if (now != steps && state.PathHash == grounded.Value && IsWalking)
            sounds.Play();
        steps = now;
    }

    bool IsWalking => animator.GetBool(onGround) && animator.GetFloat(forward) > SlowestPace;
}
