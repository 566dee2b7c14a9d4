namespace Engine.Navigation.Baking;

/// <summary>A turned box that marks ground. No padding: the bytes are hashed.</summary>
internal readonly record struct AreaBox(Vector3 Center, Vector3 Half, Quaternion ToBox, int Area)
{
    public bool Contains(Vector3 point)
    {
        var inside = Vector3.Abs(Vector3.Transform(point - Center, ToBox));
        return inside.X <= Half.X && inside.Y <= Half.Y && inside.Z <= Half.Z;
    }

    /// <summary>Half the size of the upright box around it.</summary>
    public Vector3 Reach()
    {
        var back = Quaternion.Conjugate(ToBox);
        return Vector3.Abs(Vector3.Transform(Vector3.UnitX * Half.X, back))
            + Vector3.Abs(Vector3.Transform(Vector3.UnitY * Half.Y, back))
            + Vector3.Abs(Vector3.Transform(Vector3.UnitZ * Half.Z, back));
    }
}
