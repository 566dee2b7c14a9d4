namespace App.Bosses;

/// <summary>Finds ground near somebody whom the boss cannot reach, from which he sees him.</summary>
public sealed class BossClearRangePositionFinder
{
    /// <summary>The circle around the target has so many directions, of which those behind him are left out.</summary>
    const int TESTED_POSITIONS_COUNT = 9;

    /// <summary>Metres within which there must be ground.</summary>
    const int CLOSEST_NAVMESH_POINT_DISTANCE = 10;

    /// <summary>Times the straight way: he doesn't march around the houses to the back of a shop.</summary>
    const float LongestDetour = 2;

    /// <summary>Metres from the target.</summary>
    static readonly float[] RADIUSES = [20, 40, 60];

    readonly RaycastCondition raycastTester = new();
    Boss owner = null!;
    BossTargetManager targetManager = null!;
    Vector3 lastValidPoint;
    SceneObject? lastTarget;

    /// <summary>To the place found.</summary>
    public NavigationPath Path { get; } = new();

    public void Initialize(Boss owner, BossTargetManager targetManager) => (this.owner, this.targetManager) = (owner, targetManager);

    /// <summary>
    /// The last place is still good, and still near: the target may have flown on. Its way is planned anew from where the boss stands now.
    /// </summary>
    public bool IsValid() => lastValidPoint != default && targetManager.Target.OrNull() is { } target && target == lastTarget
        && Maths.Flat(target.Transform.Position - lastValidPoint).Length() < RADIUSES[^1] + CLOSEST_NAVMESH_POINT_DISTANCE
        && owner.CanReach(lastValidPoint, Path) && raycastTester.DoRaycast(target, lastValidPoint);

    /// <summary>Zero when there is none. Places on the boss's side of the target come first.</summary>
    public Vector3 GetClearPosition()
    {
        if (targetManager.Target.OrNull() is not { } target)
            return default;
        raycastTester.Initialize(owner, null, targetManager, null);
        var (center, own) = (target.Transform.Position, owner.Transform.Position);
        var towardsBoss = MathF.Atan2(own.Z - center.Z, own.X - center.X);
        foreach (var radius in RADIUSES)
            for (var step = 0; step < TESTED_POSITIONS_COUNT / 2; step++)
                for (var side = -1; side <= 1; side += 2)
                {
                    var angle = towardsBoss + side * step * MathF.Tau / TESTED_POSITIONS_COUNT;
                    if (IsClear(new(center.X + radius * MathF.Cos(angle), own.Y, center.Z + radius * MathF.Sin(angle)), target,
                        out var found))
                    {
                        (lastTarget, lastValidPoint) = (target, found);
                        return found;
                    }
                }
        return default;
    }

    bool IsClear(Vector3 candidate, SceneObject target, out Vector3 found)
    {
        found = default;
        // Between houses he would stand in their walls.
        var street = owner.NavMeshAgent.areaMask & ~(1 << GroundKinds.Yard);
        if (!NavigationMesh.SamplePosition(candidate, CLOSEST_NAVMESH_POINT_DISTANCE, street, out var ground))
            return false;
        found = ground.Position;
        return owner.CanReach(found, Path) && Path.Length < LongestDetour * Vector3.Distance(owner.Transform.Position, found)
            && raycastTester.DoRaycast(target, found);
    }
}
