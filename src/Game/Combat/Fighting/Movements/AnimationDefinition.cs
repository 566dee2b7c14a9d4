namespace App.Fighting;

/// <summary>One state of the fight machine as a part of a movement.</summary>
public sealed class AnimationDefinition
{
    int hash;

    /// <summary>Within the fight machine.</summary>
    public string name = "";

    /// <summary>The movement may end when no more than these seconds are left of the state.</summary>
    public float maxRemainExitTime;

    /// <summary>Metres to the other one's middle from which the blow ends on him.</summary>
    public float distance;

    /// <summary>The attacker hardly turns after its target any more.</summary>
    public bool preventYRotation;

    /// <summary>A simulated figure leads the body, so that two bodies move as one.</summary>
    public bool kinematic;
    public bool useCustomTransition;

    /// <summary>As a share of the length of the state before.</summary>
    public float customTransitionDuration;

    /// <summary>Of the full path; worked out once for all fighters.</summary>
    public int Hash => hash != 0 ? hash : hash = Animator.Hash(FightMovementHandler.AnimationStatesPrefix + name);
}
