namespace App.AI;

/// <summary>Where people go next: onto the pavement if they can, else anywhere.</summary>
public sealed class RandomPositionFinder : Component
{
    const float ExtraDistance = 35;
    const int Pavement = 1 << NavigationAreas.Walkable;

    HumanSpawner? humanSpawner;

    /// <summary>Zero when there is no place.</summary>
    public Vector3 GetRandomTargetPoint(Transform origin)
    {
        if (!humanSpawner.Exists())
            humanSpawner = ServiceLocator.Get<HumanSpawner>(showError: true);
        return TryFind(origin, Pavement, out var position) || TryFind(origin, NavigationAreas.All, out position)
            ? position : Vector3.Zero;
    }

    bool TryFind(Transform origin, int areas, out Vector3 position)
    {
        position = default;
        return humanSpawner.Exists() && humanSpawner.TryFindPosition(out position, origin, areas, ExtraDistance,
            useMinimalDistance: false, skipCollisionTest: true);
    }
}
