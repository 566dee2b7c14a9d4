namespace App.Traffic;

/// <summary>Points of a road that is being laid.</summary>
static class Places
{
    /// <summary>Metres within which two points are one. Far from the origin numbers are no finer.</summary>
    const float Same = 0.001f;

    public static bool IsAt(this Vector3 place, Vector3 other) => Vector3.DistanceSquared(place, other) < Same * Same;

    /// <summary>What hangs below it stays where it is.</summary>
    public static void MoveAlone(this Transform transform, Vector3 place)
    {
        var way = place - transform.Position;
        transform.Position = place;
        foreach (var child in transform.Object.Children)
            child.Transform.LocalPosition -= way;
    }
}
