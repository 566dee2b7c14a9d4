namespace App.AI;

public static class AIUtils
{
    /// <summary>True when the first thing in the way is somebody, or the player's own vehicle, which is told apart.</summary>
    public static bool CanSeePlayer(Vector3 origin, PlayerModel playerModel, float distance, float verticalOffset,
        out bool vehicleHit) => vehicleHit = false; // open

    /// <summary>The point nearest to a target that can be walked to.</summary>
    public static bool GetSafeNavmeshPosition(Vector3 origin, Vector3 targetPosition, int areaMask, out Vector3 result,
        float maxDistance)
    {
        result = default; // open
        return false;
    }
}
