namespace Content.Strolling;

/// <summary>
/// Lets the steps of a walker be heard. Every movement on foot sets the left foot down at its start and the right one halfway.
/// </summary>
sealed class StepSounds : Component
{
    /// <summary>Metres a second; slower feet only shuffle.</summary>
    const float SlowestSpeed = 0.8f;

    Animator animator = null!;
    Body body = null!;
    RandomSoundsScript sounds = null!;
    int steps;

    protected override void OnCreated() =>
        (animator, body, sounds) = (Find<Animator>()!, Find<Body>()!, Find<RandomSoundsScript>()!);

    protected override void OnLateFrame()
    {
        var now = (int)(animator.GetState().NormalizedTime * 2);
        if (now != steps && animator.GetBool("OnGround") && Maths.Flat(body.Velocity).Length() > SlowestSpeed)
            sounds.Play();
        steps = now;
    }
}
