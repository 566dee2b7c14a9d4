namespace Engine.Rendering;

/// <summary>
/// A box that nobody can look through: what stands wholly behind it is not drawn. Put it inside the walls of large things; it
/// may fill them, but must not reach out of them.
/// </summary>
[Scenery]
public sealed class Occluder : Component
{
    readonly Vector3[] corners = new Vector3[8];
    int knownVersion = -1;

    public Vector3 center;
    public Vector3 size = Vector3.One;

    internal Bounds Bounds { get; private set; }

    /// <summary>In the world, by the signs of x, y and z in bits 0, 1 and 2.</summary>
    internal ReadOnlySpan<Vector3> Corners => corners;

    protected override void OnEnabled() => RenderWorld.Occluders.Add(this);

    protected override void OnDisabled() => RenderWorld.Occluders.Remove(this);

    /// <summary>Follows its object.</summary>
    internal void Update()
    {
        if (knownVersion == Transform.Version)
            return;
        var toWorld = Transform.LocalToWorld;
        knownVersion = Transform.Version;
        for (var i = 0; i < corners.Length; i++)
            corners[i] = Vector3.Transform(center + size * new Vector3((i & 1) - 0.5f, (i >> 1 & 1) - 0.5f, (i >> 2) - 0.5f),
                toWorld);
        Bounds = Bounds.Of(corners);
    }
}
