namespace Engine.Physics;

/// <summary>What a ray or a sweep ran into.</summary>
public readonly record struct RayHit(Collider Collider, Vector3 Point, Vector3 Normal, float Distance)
{
    /// <summary>Null for something static.</summary>
    public Body? Body => Collider.Body;

    /// <summary>The texture coordinates at the point, where a mesh was hit that has some.</summary>
    public Vector2 Uv => Collider is MeshCollider mesh ? mesh.UvAt(Point) : default;
}
