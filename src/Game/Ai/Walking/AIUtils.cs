namespace App.AI;

/// <summary>What everybody who hunts the player asks about sight and ground.</summary>
public static class AIUtils
{
    const float SightRadius = 0.2f, Inwards = 0.01f;

    static readonly NavigationPath path = new();

    /// <summary>What can be seen, or be in the way.</summary>
    internal static int SightMask { get; } = Layers.Mask(
        Layers.Default, Layers.Player, Layers.Enemy, Layers.Impact, Layers.Climbable, Layers.Ground);

    /// <summary>True when the first thing in the way is somebody, or the player's own vehicle, which is told apart.</summary>
    /// <param name="viewer">Whose own hull hides nobody, and is nobody to be seen.</param>
    public static bool CanSeePlayer(Vector3 origin, PlayerModel playerModel, float distance, float verticalOffset,
        out bool vehicleHit, SceneObject? viewer = null)
    {
        vehicleHit = false;
        if (!playerModel.Transform.Exists())
            return false;
        var aim = PointOn(playerModel.Transform, verticalOffset);
        var way = Maths.SafeNormalize(aim - origin);
        while (PhysicsQuery.SphereCast(origin, SightRadius, way, out var hit, distance, SightMask, Triggers.Ignore))
        {
            if (!viewer.Exists() || !hit.Collider.Object.IsBelow(viewer))
                return IsWorthALook(hit.Collider, playerModel, out vehicleHit);
            // From within it the next look leaves it out.
            origin += way * (hit.Distance + Inwards);
            distance -= hit.Distance + Inwards;
        }
        return false;
    }

    /// <summary>Metres above somebody's feet, which are uppermost in a car that lies on its roof.</summary>
    internal static Vector3 PointOn(Transform person, float above) =>
        person.Position + (person.FindAbove<VehicleComponents>().Exists() ? person.Up : Vector3.UnitY) * above;

    /// <summary>Somebody or a vehicle, of which a window is a part, and not a wall or a passer-by.</summary>
    internal static bool IsWorthALook(Collider seen, PlayerModel player, out bool isPlayersVehicle)
    {
        var found = WhoIs.Resolve(seen, WhoIs.Masks.AIScanner);
        if (found.IsEmpty && seen.FindAbove<VehicleComponents>().OrNull() is { } vehicle)
            found = WhoIs.ResolveGameObject(vehicle.Object, WhoIs.Masks.AllVehicles);
        isPlayersVehicle = !found.IsEmpty && found.Compare(WhoIs.Masks.AllVehicles)
            && VehiclePlayerHelper.IsPlayerInAnyVehicles(found, player);
        return !found.IsEmpty;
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
