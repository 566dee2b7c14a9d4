/*
 * Raises Roar a set time after the state begins, so that the sound can meet the movement, and
 * reports entering and leaving with the same Id.
 */
namespace App.Bosses;

/// <summary>Times a roar.</summary>
public sealed class BossRoarBehaviour : StateScript
{
    public int Id;

    /// <summary>Seconds until it is heard.</summary>
    public float roarTime = 2.4f;

    readonly DurationTimer timer = new();

    public Action<int>? Enter { get; set; }

    public Action<int>? Exit { get; set; }

    public Action<int>? Roar { get; set; }

    public override void OnEnter(Animator animator, PlayingState state, int layer)
    {
        Enter?.Invoke(Id);
        timer.Run(roarTime);
    }

    public override void OnUpdate(Animator animator, PlayingState state, int layer)
    {
        // The timer is only asked here, so the roar comes with the first update after roarTime,
        // not exactly at 2.4 s.
        if (timer.TryFinish())
            Roar?.Invoke(Id);
    }

    public override void OnExit(Animator animator, PlayingState state, int layer)
    {
        timer.Stop();
        Exit?.Invoke(Id);
    }
}
