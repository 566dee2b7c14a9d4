namespace App.Util;

/// <summary>Answers for all waters of the scene.</summary>
public static class WaterManager
{
    public static bool IsInsideWater(Vector3 point) => throw new NotImplementedException(); // open

    /// <summary>Dry although it lies below the surface.</summary>
    public static bool IsInsideUnderwaterBlocker(Vector3 point) => throw new NotImplementedException(); // open
}
