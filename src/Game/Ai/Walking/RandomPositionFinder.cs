namespace App.AI;

/// <summary>Where people go next: onto the pavement if they can, else anywhere.</summary>
public sealed class RandomPositionFinder : Component
{
    const float ExtraDistance = 35;
    const int Pavement = 1 << NavigationAreas.Walkable;

    /// <summary>How often a stroll leads through the player's picture; from so many metres away it always does.</summary>
    const float SeenShare = 0.6f, ReturnDistance = 40;

    /// <summary>Metres from a point in the picture to the pavement, and of the shortest stroll.</summary>
    const float Roundabout = 8, ShortestWay = 10;

    HumanSpawner? humanSpawner;

    /// <summary>Zero when there is no place.</summary>
    public Vector3 GetRandomTargetPoint(Transform origin)
    {
        if (!humanSpawner.Exists())
            humanSpawner = ServiceLocator.Get<HumanSpawner>();
        return TryFind(origin, Pavement, out var position) || TryFind(origin, NavigationAreas.All, out position)
            ? position : Vector3.Zero;
    }

    /// <summary>For those with time: they stay around the player, and pass before his eyes.</summary>
    public Vector3 GetStrollTarget(Transform origin)
    {
        var isFar = ServiceLocator.GetPlayerModel().Transform.OrNull() is { } player
            && Vector3.Distance(player.Position, origin.Position) > ReturnDistance;
        return (isFar || Chance.Value < SeenShare) && PlayerView.TryPick(out var point)
            && NavigationMesh.SamplePosition(point with { Y = origin.Position.Y }, Roundabout, Pavement, out var ground)
            && Vector3.Distance(ground.Position, origin.Position) > ShortestWay
                ? ground.Position : GetRandomTargetPoint(origin);
    }

    bool TryFind(Transform origin, int areas, out Vector3 position)
    {
        if (humanSpawner.Exists())
            return humanSpawner.TryFindPosition(out position, origin, areas, ExtraDistance, useMinimalDistance: false,
                skipCollisionTest: true);
        // A small place, where everybody is out already.
        var isFound = NavigationMesh.SamplePosition(origin.Position + Chance.InsideSphere() * ExtraDistance, ExtraDistance, areas,
            out var ground);
        position = ground.Position;
        return isFound;
    }
}
