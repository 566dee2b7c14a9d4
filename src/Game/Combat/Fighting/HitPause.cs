namespace App.Fighting;

/// <summary>Holds a body still for the moment in which a blow lands. Whoever is frozen stays so.</summary>
public sealed class HitPause : Component
{
    /// <summary>Not quite zero, so that it trembles rather than freezes.</summary>
    const float Slowness = 0.04f;

    readonly DurationTimer timer = new();
    Animator? animator;
    CharacterControl? legs;
    float speed;
    int begunIn;

    public void Begin(float seconds)
    {
        if (!animator.Exists())
            (animator, legs) = (FindBelow<Animator>(), Find<CharacterControl>());
        if (!animator.Exists() || animator.IsFrozen)
            return;
        if (!timer.Running())
            speed = animator.speed;
        animator.speed = MathF.Min(speed, Slowness);
        legs.OrNull()?.IsHeldByBlow = true;
        timer.Run(seconds);
        begunIn = Time.FrameCount;
        Enabled = true;
    }

    protected override void OnFrame()
    {
        // However long a picture lasts, one of them shows it.
        if (timer.InProgress() || Time.FrameCount <= begunIn + 1)
            return;
        Enabled = false;
    }

    protected override void OnDisabled()
    {
        if (animator.Exists() && timer.Running() && !animator.IsFrozen)
            animator.speed = speed;
        legs.OrNull()?.IsHeldByBlow = false;
        timer.Stop();
    }
}
