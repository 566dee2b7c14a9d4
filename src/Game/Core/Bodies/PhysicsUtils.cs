namespace App.Util;

/// <summary>Questions about free room. Triggers don't count.</summary>
public static class PhysicsUtils
{
    /// <summary>Metres around somebody's chest, and how high that is.</summary>
    const float Girth = 0.4f, Chest = 1;

    static readonly Collider[] colliderHits = new Collider[40];
    static readonly int obstacles = Layers.Mask(Layers.Default, Layers.Climbable, Layers.Impact, Layers.Ground);

    public static bool IsValidPosition(Vector3 position, float radius, int layerMask) =>
        GetNumberOfObjectsInRadius(position, radius, layerMask) == 0;

    /// <summary>Somebody whose feet are here has his chest in a vehicle.</summary>
    public static bool IsInVehicle(Vector3 feet) =>
        !IsValidPosition(feet + Vector3.UnitY * Chest, Girth, Layers.Mask(Layers.Impact));

    /// <summary>Where somebody can stand: the place itself, or beside what is parked there, rather ahead than behind.</summary>
    /// <param name="alsoInTheWay">Further layers; he himself may lie there, so people don't count.</param>
    public static Vector3 RoomToStand(Vector3 feet, Vector3 forward, float farthest, int alsoInTheWay = 0)
    {
        const float turn = 30, step = 0.4f;
        var chest = Vector3.UnitY * Chest;
        return GetValidSpherePosition(
            feet + chest, forward, Girth, startDistance: 0, farthest, turn, obstacles | alsoInTheWay, step) - chest;
    }

    /// <summary>Counts to 40 at most.</summary>
    public static int GetNumberOfObjectsInRadius(Vector3 position, float radius, int layerMask) =>
        PhysicsQuery.OverlapSphere(position, radius, colliderHits, layerMask, Triggers.Ignore);

    public static Vector3 RotatePointAroundPivot(Vector3 point, Vector3 pivot, Vector3 angles) =>
        point.RotateAround(pivot, angles);

    /// <summary>
    /// Looks for room for a sphere in rings around a point, each from straight ahead on; the point itself when there is none.
    /// </summary>
    public static Vector3 GetValidSpherePosition(Vector3 pivot, Vector3 forward, float sphereRadius, float startDistance,
        float maxDistance, float scanAngle, int layerMask, float step = 1, List<Vector3>? checkedPositions = null)
    {
        const float usualAngle = 30;
        if (maxDistance <= 0)
            return pivot;
        var angleStep = scanAngle > 0 ? scanAngle : usualAngle;
        for (var distance = startDistance; distance < maxDistance; distance += step)
            for (var angle = 0f; angle < 360; angle += angleStep)
            {
                var position = RotatePointAroundPivot(pivot + forward * distance, pivot, new(0, angle, 0));
                checkedPositions?.Add(position);
                if (IsValidPosition(position, sphereRadius, layerMask))
                    return position;
            }
        return pivot;
    }
}
