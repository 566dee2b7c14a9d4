namespace App.Fighting;

/// <summary>The victim's side of a strike: takes or refuses it, and reacts.</summary>
public sealed class HitHandler : Component
{
    /// <summary>A reaction plays or is about to.</summary>
    public bool Running => false; // open

    public bool RunningKinematic => false; // open

    /// <summary>The reaction will end on the ground.</summary>
    public bool WillRagdoll => false; // open

    /// <summary>The reaction has played far enough to be left.</summary>
    public bool MustExit => false; // open

    /// <summary>False when the strike is refused; then it does no damage either.</summary>
    public bool HandleHit(FightHitDefinition hit, Transform aggressor) => true; // open

    public void Clear() { } // open

    public void Interrupt() { } // open

    /// <summary>Starts the victim's side of a grab.</summary>
    public void RunCustomMovement(string id) { } // open

    public bool IsInjuryBlocked(float damage) => false; // open
}
