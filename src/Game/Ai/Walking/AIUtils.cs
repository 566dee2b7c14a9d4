namespace App.AI;

public static class AIUtils
{
    const float SightRadius = 0.2f;

    static readonly int sightMask = Layers.Mask(
        Layers.Default, Layers.Player, Layers.Enemy, Layers.Impact, Layers.Climbable, Layers.Ground);
    static readonly NavigationPath path = new();

    /// <summary>True when the first thing in the way is somebody, or the player's own vehicle, which is told apart.</summary>
    public static bool CanSeePlayer(Vector3 origin, PlayerModel playerModel, float distance, float verticalOffset,
        out bool vehicleHit)
    {
        vehicleHit = false;
        if (!playerModel.Transform.Exists())
            return false;
        var aim = playerModel.Transform.Position + Vector3.UnitY * verticalOffset;
        if (!PhysicsQuery.SphereCast(origin, SightRadius, aim - origin, out var hit, distance, sightMask, Triggers.Ignore))
            return false;
        var seen = WhoIs.Resolve(hit.Collider, WhoIs.Masks.AIScanner);
        if (seen.IsEmpty)
            return false;
        vehicleHit = seen.Compare(WhoIs.Masks.AllVehicles) && VehiclePlayerHelper.IsPlayerInAnyVehicles(seen, playerModel);
        return true;
    }

    /// <summary>The point nearest to a target that can be walked to.</summary>
    public static bool GetSafeNavmeshPosition(Vector3 origin, Vector3 targetPosition, int areaMask, out Vector3 result,
        float maxDistance)
    {
        result = Vector3.Zero;
        if (!NavigationMesh.SamplePosition(targetPosition, maxDistance, areaMask, out var hit)
            || !NavigationMesh.CalculatePath(origin, hit.Position, areaMask, path)
            || path.Status == NavigationPathStatus.Invalid)
            return false;
        result = path.Status == NavigationPathStatus.Complete ? hit.Position : path.Corners[^1];
        return true;
    }
}
