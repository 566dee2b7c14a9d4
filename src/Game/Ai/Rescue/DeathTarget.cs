namespace App.AI.Monitor;

/// <summary>A dead body, or what is left of one, that somebody attends to.</summary>
public readonly struct DeathTarget
{
    public DeathTarget(Health health) =>
        (HasHealth, Health, TargetObject, TargetTransform) = (true, health, health.Object, health.GetTargetBone());

    public DeathTarget(SceneObject remains) => (TargetObject, TargetTransform) = (remains, remains.Transform);

    public bool HasHealth { get; }
    public Health? Health { get; }
    public SceneObject? TargetObject { get; }

    /// <summary>Where to walk to.</summary>
    public Transform? TargetTransform { get; }

    /// <summary>A body that is carried, alive again or gone is none.</summary>
    public bool IsValid =>
        TargetObject.Exists() && TargetTransform.Exists() && TargetObject.ActiveInHierarchy
        && (!HasHealth || (!TargetObject.Parent.Exists() && Health.Exists() && Health.Dead()));
}
