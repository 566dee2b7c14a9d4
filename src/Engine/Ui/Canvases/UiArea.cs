namespace Engine.Ui;

/// <summary>An upright rectangle, y up.</summary>
public readonly record struct UiArea(Vector2 Min, Vector2 Max)
{
    public Vector2 Size => Max - Min;

    public Vector2 Center => (Min + Max) / 2;

    public bool Contains(Vector2 point) =>
        point.X >= Min.X && point.Y >= Min.Y && point.X < Max.X && point.Y < Max.Y;

    public UiArea Grown(float by) => new(Min - new Vector2(by), Max + new Vector2(by));

    /// <summary>The corner or any other point, from (0, 0) bottom left to (1, 1) top right.</summary>
    public Vector2 At(float x, float y) => Min + Size * new Vector2(x, y);
}
