using Content.Clips;

namespace Content.Places.Club;

/// <summary>Keeps a dancer in time with the tune, whatever he dances.</summary>
sealed class InTime : BeatFollower
{
    /// <summary>It is the hero, who comes into the scene by himself.</summary>
    public bool isForHero;

    /// <summary>How much faster or slower one moves to come back into time.</summary>
    const float Hurry = 0.3f;

    Animator animator = null!;

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        animator = (isForHero ? World.FindByTag(Tags.Player)! : Object).Find<Animator>()!;
        animator.rootMotion = false;
        animator.SetBool("OnGround", true);
    }

    /// <summary>Every dance begins on a beat, so only the share of the present beat has to agree.</summary>
    protected override void OnFrame()
    {
        var state = animator.IsInTransition() ? animator.GetNextState() : animator.GetState();
        var danced = state.NormalizedTime * state.Length * Dancing.Tempo / 60;
        var behind = Maths.Repeat(Beat.Count - danced + 0.5f, 1) - 0.5f;
        animator.speed = Beat.Tempo / Dancing.Tempo * (1 + Math.Clamp(behind * 2, -Hurry, Hurry));
    }
}
