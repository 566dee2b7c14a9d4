namespace App.Fighting;

/// <summary>Two hidden figures that act out a grab for the two real ones, who copy them.</summary>
public sealed class AnimationSimulator : Component
{
    /// <summary>The attacker's figure.</summary>
    public Animator? animator;
    public Animator? victimAnimator;

    /// <summary>The frame in which a grab's room is tested.</summary>
    public Transform? cameraAnchor;

    public bool IsRunning => false; // open

    public void RunSimulation(int state) { } // open

    public void RunVictimSimulation(int state) { } // open

    public void StopSimulation() { } // open

    public void StopVictimSimulation() { } // open
}
