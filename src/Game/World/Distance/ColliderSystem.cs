namespace App.Util;

/// <summary>Keeps solid what also belongs to another zone that the camera is still in.</summary>
public static class ColliderSystem
{
    static readonly Kept<List<MasterColliderCuller>> zones = new(static () => []);

    /// <summary>The zones whose colliders are on.</summary>
    public static List<MasterColliderCuller> enabledCullers => zones.Value;

    public static void EnableCuller(MasterColliderCuller zone) => enabledCullers.AddUnique(zone);

    public static void DisableCuller(MasterColliderCuller zone)
    {
        enabledCullers.Remove(zone);
        foreach (var other in enabledCullers)
            other.EnableAllColls();
    }
}
