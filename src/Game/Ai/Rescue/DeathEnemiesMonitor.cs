namespace App.AI.Monitor;

/// <summary>Knows where dead bodies lie: first those that can be revived, then what is left of others.</summary>
public sealed class DeathEnemiesMonitor() : TroubleMonitor<DeathTarget>(checkInterval: 5)
{
    /// <summary>A body that can be revived; empty when there is none that near. They come first, so the first one tells.</summary>
    /// <param name="isReachable">Whether help gets to a place; null for everywhere.</param>
    public DeathTarget FindHealthTarget(Vector3 origin, float maxDistance, Predicate<Vector3>? isReachable = null) =>
        FindAnyTarget(origin, maxDistance, isReachable) is { HasHealth: true } target ? target : default;

    public DeathTarget FindAnyTarget(Vector3 origin, float maxDistance, Predicate<Vector3>? isReachable = null)
    {
        foreach (var target in Troubles)
            if (target.IsValid && target.TargetTransform!.Position is var place && Vector3.Distance(place, origin) <= maxDistance
                && isReachable?.Invoke(place) != false)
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
