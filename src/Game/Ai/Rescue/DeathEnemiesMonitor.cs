namespace App.AI.Monitor;

/// <summary>Knows where dead bodies lie: first those that can be revived, then what is left of others.</summary>
public sealed class DeathEnemiesMonitor : Component
{
    /// <summary>Seconds.</summary>
    const float CheckInterval = 5;

    readonly DurationTimer checkTimer = new();
    readonly List<DeathTarget> deathTargets = new(16);
    readonly List<SceneObject> found = new(256);

    protected override void OnFirstFrame() => checkTimer.Run(CheckInterval);

    protected override void OnFrame()
    {
        if (!checkTimer.Done())
            return;
        checkTimer.Run(CheckInterval);
        Rebuild();
    }

    /// <summary>A body that can be revived; empty when there is none that near.</summary>
    public DeathTarget FindHealthTarget(Vector3 origin, float maxDistance)
    {
        foreach (var target in deathTargets)
            if (!target.HasHealth)
                return default;
            else if (IsNear(target, origin, maxDistance))
                return target;
        return default;
    }

    public DeathTarget FindAnyTarget(Vector3 origin, float maxDistance)
    {
        foreach (var target in deathTargets)
            if (IsNear(target, origin, maxDistance))
                return target;
        return default;
    }

    static bool IsNear(DeathTarget target, Vector3 origin, float maxDistance) =>
        target.IsValid && Vector3.Distance(target.TargetTransform!.Position, origin) <= maxDistance;

    void Rebuild()
    {
        deathTargets.Clear();
        World.FindAllByTag(Tags.Enemy, found);
        foreach (var person in found)
            if (!person.Parent.Exists() && person.TryFind(out Health? health) && health.Dead())
                deathTargets.Add(new(health));
        World.FindAllByTag(Tags.Skeleton, found);
        foreach (var remains in found)
            deathTargets.Add(new(remains));
    }
}
