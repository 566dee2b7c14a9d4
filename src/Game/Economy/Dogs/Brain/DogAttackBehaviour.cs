/*
 * Turns the attack animation into three callbacks, which the dog's controller sets at spawn: Enter
 * at its start, Attack once attackTime has run out, and Exit at its end.
 */
namespace App.Dogs;

/// <summary>Times the bite within its movement.</summary>
public sealed class DogAttackBehaviour : StateScript
{
    /// <summary>Seconds until the teeth meet.</summary>
    public float attackTime = 0.11f;

    readonly DurationTimer timer = new();

    public Action? Enter { get; set; }

    public Action? Exit { get; set; }

    public Action? Attack { get; set; }

    public override void OnEnter(Animator animator, PlayingState state, int layer)
    {
        Enter?.Invoke();
        timer.Run(attackTime);
    }

    public override void OnUpdate(Animator animator, PlayingState state, int layer)
    {
        if (timer.TryFinish())
            Attack?.Invoke();
    }

    public override void OnExit(Animator animator, PlayingState state, int layer)
    {
        // Leaving before the teeth meet cancels the bite, so that no hit follows Exit.
        timer.Stop();
        Exit?.Invoke();
    }
}
