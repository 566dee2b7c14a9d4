using Content.Animators;
using Content.Clips;

namespace Content.Places.Club;

/// <summary>Keeps somebody in time with the tune, and has a new dance for every few bars.</summary>
sealed class Dancer : BeatFollower
{
    /// <summary>The kinds of dances that go with a calm and with a wild tune.</summary>
    public int calm, wild;

    /// <summary>Beats until the next dance.</summary>
    public int patience = 16;

    /// <summary>How much faster or slower one moves to come back into time.</summary>
    const float Hurry = 0.3f;

    static readonly NameHash rhythm = "CurrentRhytm", dance = "CurrentDanceID";

    Animator animator = null!;
    int phrase = -1;

    protected override void OnCreated()
    {
        animator = Find<Animator>()!;
        animator.rootMotion = false;
        animator.SetBool("OnGround", true);
    }

    protected override void OnFrame()
    {
        if ((int)Beat.Count / patience != phrase)
            Change((int)Beat.Count / patience);
        KeepTime();
    }

    void Change(int next)
    {
        phrase = next;
        var kind = Beat.Mood < 0.45f ? calm : wild;
        animator.SetInt(rhythm, kind);
        animator.SetInt(dance, Chance.Range(0, DanceStates.Count(kind)));
    }

    /// <summary>Every dance begins on a beat, so only the share of the present beat has to agree.</summary>
    void KeepTime()
    {
        var state = animator.IsInTransition() ? animator.GetNextState() : animator.GetState();
        var danced = state.NormalizedTime * state.Length * Dancing.Tempo / 60;
        var behind = Maths.Repeat(Beat.Count - danced + 0.5f, 1) - 0.5f;
        animator.speed = Beat.tempo / Dancing.Tempo * (1 + Math.Clamp(behind * 2, -Hurry, Hurry));
    }
}
