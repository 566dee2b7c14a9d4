namespace App.Core;

/// <summary>One state of an animator's layer, by its full path: the layer's name, a point and the state's.</summary>
public sealed class AnimatorState(string name, Animator animator, int layerIndex = 0)
{
    readonly int hash = Animator.Hash(name);

    public bool Running => animator.GetState(layerIndex).PathHash == hash;

    /// <summary>A transition is leading there.</summary>
    public bool RunningNext => animator.GetNextState(layerIndex).PathHash == hash;

    public bool RunningNowOrNext => Running || RunningNext;

    public void RunPrompt() => animator.Play(hash, layerIndex);

    /// <summary>Fades into the state over a share of the present one's length.</summary>
    public void RunCross(float share) => animator.CrossFade(hash, share, layerIndex);

    public void RunCrossFixed(float seconds) => animator.CrossFadeSeconds(hash, seconds, layerIndex);
}
