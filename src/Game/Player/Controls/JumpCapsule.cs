namespace App.Player;

/// <summary>Draws the hero's capsule up with his legs while he jumps, so that he clears what he seems to clear.</summary>
sealed class JumpCapsule(CapsuleCollider capsule, PlayerAnimatorHandler animator)
{
    const float JumpSeconds = 0.5f, FlipSeconds = 1.3f;

    /// <summary>The ground is still under him in the first frames.</summary>
    const int FramesToLeave = 3;

    readonly DurationTimer timer = new();
    readonly Vector3 center = capsule.center;
    bool isJumping;
    int frames;

    public void Begin() => isJumping = true;

    public void Update()
    {
        if (!isJumping)
            return;
        var flips = animator.FrontFlipState.Running;
        if (flips || animator.AirborneState.Running)
        {
            frames++;
            if (animator.JumpHeight > center.Y)
                capsule.center = center with { Y = animator.JumpHeight };
            if (!timer.Running())
                timer.Run(flips ? FlipSeconds : JumpSeconds);
            if (timer.Done())
                End();
        }
        // Nothing may come of it: he takes off, or stands again at once.
        else if (animator.OnGround && frames > FramesToLeave || timer.Done())
            End();
    }

    void End()
    {
        isJumping = false;
        frames = 0;
        timer.Stop();
        capsule.center = center;
    }
}
