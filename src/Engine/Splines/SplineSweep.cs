namespace Engine.Splines;

/// <summary>
/// A mesh made by drawing a profile along a spline: tracks, kerbs, rails. It goes to the object's mesh renderer and mesh
/// collider, when the object is created and whenever it is rebuilt.
/// </summary>
public sealed class SplineSweep : Component
{
    public Spline? spline;

    /// <summary>Seen in the direction of the spline: x to the right, y up. It runs clockwise around what is solid.</summary>
    public Vector2[] profile = [];

    /// <summary>The profile's last corner joins its first.</summary>
    public bool closedProfile;

    /// <summary>Metres between two rings of corners.</summary>
    public float step = 2;

    /// <summary>The texture repeats after so many metres along the spline.</summary>
    public float textureLength = 4;

    public void Rebuild()
    {
        var mesh = Build();
        if (TryFind(out MeshRenderer? renderer))
            renderer.mesh = mesh;
        if (TryFind(out MeshCollider? collider))
            collider.mesh = mesh;
    }

    protected override void OnCreated() => Rebuild();

    Mesh Build()
    {
        if (!spline.Exists() || profile.Length < 2)
            throw new InvalidOperationException($"The sweep '{Object.Name}' needs a spline and a profile of at least two corners.");
        var rings = Math.Max(1, (int)MathF.Ceiling(spline.Length / step));
        var edges = closedProfile ? profile.Length : profile.Length - 1;
        var outline = profile.Append(profile[0]).Zip(profile.Skip(1).Append(profile[0]), Vector2.Distance).Take(edges).ToArray();
        var builder = new MeshBuilder();
        for (var ring = 0; ring <= rings; ring++)
            AddRing(builder, spline.Length * ring / rings, outline);
        for (var ring = 0; ring < rings; ring++)
            for (var edge = 0; edge < edges; edge++)
            {
                var (near, far) = ((ring * edges + edge) * 2, ((ring + 1) * edges + edge) * 2);
                builder.Face(near, far, far + 1).Face(near, far + 1, near + 1);
            }
        return builder.Build($"{Object.Name} sweep");
    }

    /// <summary>Each edge of the profile has two corners of its own, so that edges stay sharp.</summary>
    void AddRing(MeshBuilder builder, float distance, ReadOnlySpan<float> outline)
    {
        var (position, rotation) = (spline!.PositionAt(distance), spline.RotationAt(distance));
        var along = 0f;
        for (var edge = 0; edge < outline.Length; edge++)
        {
            var (from, to) = (profile[edge], profile[(edge + 1) % profile.Length]);
            var normal = Vector3.Transform(Maths.SafeNormalize(new(from.Y - to.Y, to.X - from.X, 0)), rotation);
            AddCorner(from, normal, along);
            AddCorner(to, normal, along += outline[edge]);
        }

        void AddCorner(Vector2 corner, Vector3 normal, float across) => builder.Vertex(
            Transform.InverseTransformPoint(position + Vector3.Transform(new(corner, 0), rotation)),
            Transform.InverseTransformDirection(normal),
            new(across / textureLength, distance / textureLength));
    }
}
