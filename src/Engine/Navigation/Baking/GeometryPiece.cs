namespace Engine.Navigation.Baking;

/// <summary>A convex solid, or one triangle of a surface. No padding: the bytes are hashed.</summary>
internal readonly record struct GeometryPiece(int First, int Count, int Area, int SolidFlag)
{
    public GeometryPiece(int first, int count, byte area, bool solid)
        : this(first, count, area, solid ? 1 : 0)
    {
    }

    public bool IsSolid => SolidFlag != 0;
}
