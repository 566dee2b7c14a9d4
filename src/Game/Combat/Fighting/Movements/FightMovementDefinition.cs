namespace App.Fighting;

/// <summary>A few states of the fighter's animator, with strikes in their clips.</summary>
public sealed class FightMovementDefinition
{
    public string tid = "";

    /// <summary>In playing order.</summary>
    public List<AnimationDefinition> animations = [new()];

    /// <summary>By the number that the clip's strike event passes.</summary>
    public List<FightHitDefinition> hits = [new()];

    /// <summary>A grab: the victim plays a reaction of its own and both are placed together.</summary>
    public bool useCustomHit;
    public string customHitTid = "";

    /// <summary>A grab only starts where the capsule is free.</summary>
    public bool testSpace;
    public CapsuleDefinition testSpaceCapsule = new();

    /// <summary>Seconds into a reaction's state after which a victim that has to drop does so.</summary>
    public float ragdollTime;

    /// <summary>The victim always drops, not only when it is dead.</summary>
    public bool alwaysRagdollize;

    /// <summary>It drops with <see cref="ragdollSpeed"/>, not with the speed of the movement.</summary>
    public bool useCustomRagdollSpeed;

    /// <summary>In metres a second, as the victim sees it.</summary>
    public Vector3 ragdollSpeed;

    /// <summary>Metres by which the two of a grab come closer than one metre.</summary>
    public float positionZoffset;

    /// <summary>The level of combat moves from which a grab can be used; the higher, the harder it hits.</summary>
    public int unlockedAtSkillLevel;
}
