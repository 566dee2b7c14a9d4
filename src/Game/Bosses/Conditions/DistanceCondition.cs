namespace App.Bosses;

/// <summary>The target is near, or far away, as the crow flies.</summary>
public sealed class DistanceCondition : AttackConditionBase
{
    public DistanceComparsion mode;

    /// <summary>Metres.</summary>
    public float Distance;

    public override bool ValidateInner(SceneObject? target) => target.Exists() && mode.Holds(
        SpecialManager?.SHARED_Distance ?? Vector3.Distance(Owner.Transform.Position, target.Transform.Position), Distance);
}
