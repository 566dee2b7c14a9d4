/*
 * Keeps the waters that are enabled at the moment and answers for a point by asking them in turn.
 * Water adds itself in OnEnabled and leaves in OnDisabled, so one that is switched off counts
 * nowhere here.
 */
namespace App.Util;

/// <summary>Answers for all waters of the scene.</summary>
public static class WaterManager
{
    static readonly List<Water> waters = [];

    public static bool IsInsideWater(Vector3 point) => At(point).Exists();

    /// <summary>
    /// Where waters overlap, the one that was enabled first answers.
    /// </summary>
    public static Water? At(Vector3 point)
    {
        foreach (var water in waters)
            if (water.IsInsideWater(point))
                return water;
        return null;
    }

    /// <summary>Dry although it lies below the surface.</summary>
    public static bool IsInsideUnderwaterBlocker(Vector3 point)
    {
        foreach (var water in waters)
            if (water.IsUnderwaterBlocked(point))
                return true;
        return false;
    }

    internal static void Add(Water water) => waters.Add(water);

    internal static void Remove(Water water) => waters.Remove(water);
}
