/*
 * Raises CastingDone when CastingTime has passed since the state was entered, with Enter and Exit
 * around it, each carrying Id so that a listener knows which gesture is meant.
 */
namespace App.Bosses;

/// <summary>Times the gesture before magic, by which the player sees it coming.</summary>
public sealed class BossMagicCastingBehaviour : StateScript
{
    public int Id;

    /// <summary>Seconds.</summary>
    public float CastingTime;

    readonly DurationTimer timer = new();

    public Action<int>? Enter { get; set; }

    public Action<int>? CastingDone { get; set; }

    public Action<int>? Exit { get; set; }

    public override void OnEnter(Animator animator, PlayingState state, int layer)
    {
        Enter?.Invoke(Id);
        timer.Run(CastingTime);
    }

    public override void OnUpdate(Animator animator, PlayingState state, int layer)
    {
        if (timer.TryFinish())
            CastingDone?.Invoke(Id);
    }

    public override void OnExit(Animator animator, PlayingState state, int layer)
    {
        // If the state is left too early, Exit is the only word a listener gets; CastingDone does
        // not follow.
        timer.Stop();
        Exit?.Invoke(Id);
    }
}
