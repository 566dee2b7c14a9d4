using Engine.Navigation.Ground;

namespace Engine.Navigation.Crowds;

/// <summary>Where on the mesh someone stands, kept up while he moves, is moved, or the ground changes under him.</summary>
internal sealed class GroundPlace
{
    /// <summary>Who is moved further off the mesh than this has left it.</summary>
    public const float Snap = 2;

    const float Slip = 0.3f;

    WalkMesh? mesh;
    int polygon = WalkMesh.None;
    int version;

    public Vector3 Position { get; private set; }

    public int Polygon => polygon;

    public bool IsOnMesh => polygon != WalkMesh.None && mesh == NavigationMesh.Current;

    public bool Place(Vector3 point, float radius, int areaMask)
    {
        (mesh, polygon) = (NavigationMesh.Current, WalkMesh.None);
        if (mesh is null || !NearestGround.TryFind(mesh, point, radius, areaMask, out polygon, out var position))
            return false;
        (Position, version) = (position, mesh.Version);
        return true;
    }

    public void Leave() => polygon = WalkMesh.None;

    /// <summary>Finds the ground again after an obstacle has cut or freed it.</summary>
    public void Refresh(int areaMask)
    {
        if (IsOnMesh && version != mesh!.Version)
        {
            if (mesh.Tile(polygon).ChangedIn > version)
                Place(Position, float.MaxValue, areaMask);
            version = mesh.Version;
        }
    }

    /// <summary>Walks along the ground and slides along its edge.</summary>
    public void Walk(Vector2 by, int areaMask)
    {
        var from = new Vector2(Position.X, Position.Z);
        var end = Footstep.Move(mesh!, ref polygon, from, from + by, areaMask);
        Position = mesh!.OnGround(polygon, end);
    }

    /// <summary>Takes over where someone was put by others; leaves the mesh if there is none.</summary>
    public void MoveTo(Vector3 point, int areaMask)
    {
        if (IsOnMesh && Vector3.DistanceSquared(point, Position) < Snap * Snap)
        {
            Walk(new(point.X - Position.X, point.Z - Position.Z), areaMask);
            if (Vector2.Distance(new(point.X, point.Z), new(Position.X, Position.Z)) < Slip)
                return;
        }
        Place(point, Snap, areaMask);
    }
}
