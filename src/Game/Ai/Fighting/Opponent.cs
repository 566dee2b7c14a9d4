namespace App.AI;

/// <summary>What a fighter has to know of the one he fights.</summary>
sealed class Opponent(SceneObject fighter)
{
    readonly RagdollHelper? ragdollHelper = fighter.FindBelow<RagdollHelper>(includeInactive: true);
    readonly AdvancedFightController? fightController = fighter.FindBelow<AdvancedFightController>(includeInactive: true);
    readonly HitHandler? hitHandler = fighter.FindBelow<HitHandler>(includeInactive: true);

    public SceneObject Object { get; } = fighter;
    public Transform Transform { get; } = fighter.Transform;
    public Health? Health { get; } = fighter.FindBelow<Health>(includeInactive: true);

    /// <summary>Where he lies, when he was thrown there.</summary>
    public Vector3 Place => ragdollHelper.Exists() ? ragdollHelper.Whereabouts : Transform.Position;

    public bool IsDown => ragdollHelper.Exists() && ragdollHelper.Ragdolled;

    /// <summary>Nobody strikes who lies, is about to, or has somebody in his grip.</summary>
    public bool CanBeAttacked =>
        !IsDown && !(hitHandler.Exists() && hitHandler.WillRagdoll) && !(fightController.Exists() && fightController.RunningCustomMovement);
}
