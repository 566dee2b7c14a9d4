namespace App.AI.Monitor;

/// <summary>Knows where dead bodies lie: first those that can be revived, then what is left of others.</summary>
public sealed class DeathEnemiesMonitor() : TroubleMonitor<DeathTarget>(checkInterval: 5)
{
    /// <summary>A body that can be revived; empty when there is none that near. They come first, so the first one tells.</summary>
    public DeathTarget FindHealthTarget(Vector3 origin, float maxDistance) =>
        FindAnyTarget(origin, maxDistance) is { HasHealth: true } target ? target : default;

    public DeathTarget FindAnyTarget(Vector3 origin, float maxDistance)
    {
        foreach (var target in Troubles)
            if (target.IsValid && Vector3.Distance(target.TargetTransform!.Position, origin) <= maxDistance)
                return target;
        return default;
    }

    protected override void LookRound()
    {
        // Whoever hangs on something is being carried.
        foreach (var person in AllWith(Tags.Enemy))
            if (!person.Parent.Exists() && person.TryFind(out Health? health) && health.Dead())
                Troubles.Add(new(health));
        foreach (var remains in AllWith(Tags.Skeleton))
            Troubles.Add(new(remains));
    }
}
