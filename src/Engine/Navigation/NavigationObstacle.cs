using Engine.Navigation.Carving;
using Engine.Navigation.Crowds;

namespace Engine.Navigation;

/// <summary>Something that agents walk around. It can cut a hole into the mesh, so that paths avoid it from afar.</summary>
public sealed class NavigationObstacle : Component
{
    const float StillDistance = 0.1f;

    public NavigationObstacleShape shape = NavigationObstacleShape.Box;
    public Vector3 center;

    /// <summary>Of a box, in the object's own axes.</summary>
    public Vector3 size = Vector3.One;

    /// <summary>Of a capsule, which always stands upright.</summary>
    public float radius = 0.5f;
    public float height = 2;

    /// <summary>Cut the mesh while it stands still.</summary>
    [Authored] public bool carves { get; set { field = value; Mend(); } }

    /// <summary>Seconds without movement until it counts as standing still.</summary>
    public float secondsUntilStill = 0.5f;

    readonly CrowdBody body;
    Carver? cutInto;
    Vector3 stillAt;
    Quaternion stillTurn;
    float stillFor;

    public NavigationObstacle() => body = new CrowdBody(this);

    Vector3 Middle => Transform.TransformPoint(center);

    protected override void OnEnabled()
    {
        (stillAt, stillTurn, stillFor) = (Transform.Position, Transform.Rotation, 0);
        NavigationWorld.Add(this);
        NavigationWorld.Crowd.Add(body);
    }

    protected override void OnDisabled()
    {
        NavigationWorld.Remove(this);
        NavigationWorld.Crowd.Remove(body);
        Mend();
    }

    /// <summary>Once a frame: shows others where it is, and cuts or mends the mesh.</summary>
    internal void Follow()
    {
        var middle = Middle;
        var (forward, half) = (Forward(), HalfSize());
        var position = new Vector2(middle.X, middle.Z);
        body.Velocity = Time.Delta > 0 && stillFor == 0 ? (position - body.Position) / Time.Delta : Vector2.Zero;
        (body.Position, body.Height) = (position, middle.Y - half.Y);
        var isLong = half.Z > half.X;
        body.Radius = MathF.Min(half.X, half.Z);
        body.Length = (isLong ? forward : new Vector2(forward.Y, -forward.X)) * MathF.Abs(half.Z - half.X);

        if (Vector3.Distance(Transform.Position, stillAt) > StillDistance || Maths.Angle(Transform.Rotation, stillTurn) > 5)
        {
            (stillAt, stillTurn, stillFor) = (Transform.Position, Transform.Rotation, 0);
            Mend();
            return;
        }
        stillFor += Time.Delta;
        if (carves && stillFor >= secondsUntilStill && cutInto != NavigationMesh.Current!.Carver)
            Cut(middle, forward, half);
        // Paths lead around the hole. Making way for it as well would drive people back from its corners.
        if (cutInto is not null)
            (body.Radius, body.Length) = (0, default);
    }

    void Cut(Vector3 middle, Vector2 forward, Vector3 half)
    {
        var mesh = NavigationMesh.Current!;
        var room = mesh.Settings.AgentRadius;
        Mend();
        cutInto = mesh.Carver;
        cutInto.Add(this, shape == NavigationObstacleShape.Box
            ? CarveShape.Box(middle, forward, half, room)
            : CarveShape.Round(middle, half.X, half.Y * 2, room));
    }

    void Mend()
    {
        cutInto?.Remove(this);
        cutInto = null;
    }

    Vector2 Forward()
    {
        var forward = Transform.Forward;
        var flat = new Vector2(forward.X, forward.Z);
        return flat.LengthSquared() < 1e-6f ? Vector2.UnitY : Vector2.Normalize(flat);
    }

    Vector3 HalfSize()
    {
        var scale = Vector3.Abs(Transform.WorldScale);
        return shape == NavigationObstacleShape.Box
            ? size * scale / 2
            : new Vector3(radius * MathF.Max(scale.X, scale.Z), height * scale.Y / 2, radius * MathF.Max(scale.X, scale.Z));
    }
}

public enum NavigationObstacleShape
{
    Box,
    Capsule,
}
