using Engine.Navigation.Routes;

namespace Engine.Navigation;

/// <summary>A way over the navigation mesh. Keep one and have it filled again and again.</summary>
public sealed class NavigationPath
{
    /// <summary>Enough for the ways that people walk in a city.</summary>
    const int UsualCorners = 32, UsualGates = 128;

    readonly List<Vector3> corners = new(UsualCorners);

    public NavigationPathStatus Status { get; internal set; } = NavigationPathStatus.Invalid;

    /// <summary>From the start over every turn to the end; empty while the path is invalid.</summary>
    public IReadOnlyList<Vector3> Corners => corners;

    public float Length
    {
        get
        {
            var length = 0f;
            for (var i = 1; i < corners.Count; i++)
                length += Vector3.Distance(corners[i - 1], corners[i]);
            return length;
        }
    }

    /// <summary>The polygon in which the path starts.</summary>
    internal int Start { get; set; }

    internal List<Gate> Gates { get; } = new(UsualGates);

    internal List<Vector3> CornerList => corners;

    /// <summary>The version of the mesh for which it was found.</summary>
    internal int MeshVersion { get; set; }

    public void Clear()
    {
        Status = NavigationPathStatus.Invalid;
        corners.Clear();
        Gates.Clear();
    }

    internal void CopyFrom(NavigationPath other)
    {
        Clear();
        (Status, Start, MeshVersion) = (other.Status, other.Start, other.MeshVersion);
        corners.AddRange(other.corners);
        Gates.AddRange(other.Gates);
    }
}
