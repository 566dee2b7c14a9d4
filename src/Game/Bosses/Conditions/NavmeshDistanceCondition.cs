namespace App.Bosses;

/// <summary>The way to the target is short, or long. False when there is none.</summary>
public sealed class NavmeshDistanceCondition : AttackConditionBase
{
    public DistanceComparsion mode;

    /// <summary>Metres.</summary>
    public float Distance;

    readonly NavigationPath testPath = new();

    public override bool ValidateInner(SceneObject? target)
    {
        if (!target.Exists())
            return false;
        if (SpecialManager is { } shared)
            return shared.SHARED_NavmeshDistance != 0 && mode.Holds(shared.SHARED_NavmeshDistance, Distance);
        return Owner.CanReach(target.Transform.Position, testPath) && mode.Holds(GetPathLength(), Distance);
    }

    public float GetPathLength() => testPath.Length;
}
