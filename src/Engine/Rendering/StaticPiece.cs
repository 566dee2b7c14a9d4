namespace Engine.Rendering;

/// <summary>
/// Neighbours inside a merged block that look more or less the same way, so that only those in view need to be drawn.
/// </summary>
/// <param name="Start">Of their indices in the block.</param>
/// <param name="Normals">Holds the directions in which the triangles look.</param>
internal readonly record struct StaticPiece(int Start, int Count, Bounds Bounds, Bounds Normals)
{
    /// <summary>From there one would see nothing but backs, which are never drawn.</summary>
    public bool LooksAwayFrom(Vector3 eye)
    {
        var (a, b) = (eye - Bounds.Min, eye - Bounds.Max);
        var most = Vector3.Max(
            Vector3.Max(Normals.Min * a, Normals.Min * b), Vector3.Max(Normals.Max * a, Normals.Max * b));
        return most.X + most.Y + most.Z < 0;
    }
}
