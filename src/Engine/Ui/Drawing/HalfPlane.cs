namespace Engine.Ui;

/// <summary>One straight edge; what lies to its left is inside.</summary>
internal readonly record struct HalfPlane(Vector2 Inwards, float Offset)
{
    public static HalfPlane Along(Vector2 from, Vector2 to)
    {
        var inwards = new Vector2(from.Y - to.Y, to.X - from.X);
        return new(inwards, -Vector2.Dot(inwards, from));
    }

    /// <summary>Above 0 inside.</summary>
    public float Side(Vector3 point) => Inwards.X * point.X + Inwards.Y * point.Y + Offset;
}
