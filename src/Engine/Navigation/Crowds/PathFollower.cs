using Engine.Navigation.Ground;

namespace Engine.Navigation.Crowds;

/// <summary>Leads from corner to corner, also for someone who is pushed off the straight line between them.</summary>
internal sealed class PathFollower
{
    const float CornerReach = 0.15f;

    /// <summary>From here on it is worth asking whether the corner can be cut.</summary>
    const float CornerInSight = 1.5f;

    const float LookEvery = 0.3f;
    const float SameFloor = 1;

    float untilLook;
    int corner;

    public NavigationPath Path { get; } = new();

    public bool HasPath => Path.Corners.Count > 0;

    public Vector3 NextCorner => Path.Corners[corner];

    public bool IsLastCorner => corner == Path.Corners.Count - 1;

    /// <summary>Since the path was found.</summary>
    bool HasGroundChanged => Path.MeshVersion != NavigationMesh.Current!.Version;

    /// <summary>No complete path could be found then, but may be now.</summary>
    bool HasNewHope => Path.Status == NavigationPathStatus.Partial && HasGroundChanged;

    public void Follow(NavigationPath path)
    {
        Path.CopyFrom(path);
        (corner, untilLook) = (Math.Min(1, path.Corners.Count - 1), 0);
    }

    public void Clear() => Path.Clear();

    /// <summary>Passes the corners that are done with; false if it is time for a new path.</summary>
    public bool Advance(GroundPlace place, int areaMask, float stride)
    {
        while (!IsLastCorner && FlatDistance(place.Position, NextCorner) < MathF.Max(CornerReach, stride))
        {
            if (Sees(place, Path.Corners[corner + 1], areaMask))
                corner++;
            // Something may have come to stand behind the corner since.
            else if (HasGroundChanged)
                return false;
            else
                break;
        }
        untilLook -= Time.Delta;
        if (untilLook > 0)
            return true;
        untilLook = LookEvery;
        if (!IsLastCorner
            && FlatDistance(place.Position, NextCorner) < CornerInSight
            && Sees(place, Path.Corners[corner + 1], areaMask))
            corner++;
        return Sees(place, NextCorner, areaMask) && !HasNewHope;
    }

    /// <summary>Along the path to its end.</summary>
    public float Remaining(Vector3 position)
    {
        var distance = Vector3.Distance(position, NextCorner);
        for (var i = corner + 1; i < Path.Corners.Count; i++)
            distance += Vector3.Distance(Path.Corners[i - 1], Path.Corners[i]);
        return distance;
    }

    static bool Sees(GroundPlace place, Vector3 to, int areaMask)
    {
        var (mesh, polygon, from) = (NavigationMesh.Current!, place.Polygon, place.Position);
        Footstep.IsBlocked(mesh, ref polygon, new(from.X, from.Z), new(to.X, to.Z), areaMask, out var end, out _);
        return Vector2.Distance(end, new(to.X, to.Z)) < CornerReach
            && MathF.Abs(mesh.OnGround(polygon, end).Y - to.Y) < SameFloor;
    }

    static float FlatDistance(Vector3 a, Vector3 b) => Vector2.Distance(new(a.X, a.Z), new(b.X, b.Z));
}
