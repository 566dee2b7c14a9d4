using Parameter = App.Player.HumanParameter;

namespace App.Player;

/// <summary>What the steps look and sound like.</summary>
public sealed partial class CharacterControl
{
    const float DampSeconds = 0.1f;

    /// <summary>A kick stamps; its foot is not heard as a step.</summary>
    const float KickSeconds = 0.7f;

    /// <summary>Of the stick; with less one stands, or is about to.</summary>
    const float SlowestPace = 0.07f;

    bool AreStepsHeard => footsSoundActive && m_IsGrounded && IsOnFoot && !kickTimer.InProgress()
        && !animatorHandler.FightMachine.Running && animator.GetState().Tag != "AdvancedFight";

    bool IsResting => animatorHandler.LieDown || animatorHandler.SitDown || animatorHandler.EatSitting;

    void Animate(Vector3 way, bool sprint, float deltaTime)
    {
        animator.SetFloat(Parameter.Forward, sprint ? 2 : forwardAmount, DampSeconds, deltaTime);
        animator.SetFloat(Parameter.Turn, sprint ? 0 : turnAmount, DampSeconds, deltaTime);
        // Whoever is carried by something stands on it, and nobody falls out of his bed.
        animatorHandler.OnGround = m_IsGrounded || Object.Parent.Exists() || IsResting;
        if (!m_IsGrounded)
            animator.SetFloat(Parameter.Jump, body.Velocity.Y);
        if (animatorHandler.Kick && m_IsGrounded && !kickTimer.InProgress())
            kickTimer.Run(KickSeconds);
        if (!optimizedForAI)
            MoveLegs(way);
        if (!IsParalyzed && !IsHeldByBlow)
            animator.speed = m_IsGrounded && way.LengthSquared() > 0 ? m_AnimSpeedMultiplier : 1;
    }

    void MoveLegs(Vector3 way)
    {
        var state = animator.GetState();
        var phase = Maths.Repeat(state.NormalizedTime + m_RunCycleLegOffset, 1);
        if (m_IsGrounded)
            animator.SetFloat(Parameter.JumpLeg, (phase < 0.5f ? 1 : -1) * forwardAmount);
        if (footsteps.Advance(state.NormalizedTime, m_StepInterval) && way.Length() > SlowestPace && AreStepsHeard
            && voice.Exists())
            footsteps.Play(voice);
    }
}
