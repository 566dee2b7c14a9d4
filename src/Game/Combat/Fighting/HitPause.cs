namespace App.Fighting;

/// <summary>Holds a body still for the moment in which a blow lands.</summary>
public sealed class HitPause : Component
{
    /// <summary>Not quite zero, so that it trembles rather than freezes.</summary>
    const float Slowness = 0.04f;

    readonly DurationTimer timer = new();
    Animator? animator;

    public void Begin(float seconds)
    {
        if (!animator.Exists())
            animator = FindBelow<Animator>();
        if (!animator.Exists())
            return;
        animator.speed = Slowness;
        timer.Run(seconds);
        Enabled = true;
    }

    protected override void OnFrame()
    {
        if (timer.InProgress())
            return;
        Enabled = false;
    }

    protected override void OnDisabled()
    {
        if (animator.Exists() && timer.Running())
            animator.speed = 1;
        timer.Stop();
    }
}
