namespace Content.Painting;

/// <summary>A part of a texture: 0 to 1 from the left and from the top.</summary>
readonly record struct Swatch(float Left, float Top, float Right, float Bottom)
{
    /// <summary>The pixels at the edge mix with what is painted next to them.</summary>
    const float Edge = 0.75f;

    /// <summary>A piece of it: 0 to 1 from the left and from the bottom.</summary>
    public Swatch Part(float left, float right, float top) => new(
        Maths.Lerp(Left, Right, left), Maths.Lerp(Bottom, Top, top), Maths.Lerp(Left, Right, right), Bottom);

    /// <summary>Shows it to whoever looks along z. The lower edge is in the middle of the origin.</summary>
    public Mesh Panel(float width, float height)
    {
        var (half, builder) = (width / 2, new MeshBuilder());
        builder.Vertex(new(-half, 0, 0), -Vector3.UnitZ, new(Left, Bottom));
        builder.Vertex(new(-half, height, 0), -Vector3.UnitZ, new(Left, Top));
        builder.Vertex(new(half, height, 0), -Vector3.UnitZ, new(Right, Top));
        builder.Vertex(new(half, 0, 0), -Vector3.UnitZ, new(Right, Bottom));
        return builder.Face(0, 1, 2).Face(0, 2, 3).Build("Panel");
    }

    public static Swatch Of(Texture sheet, float left, float top, float width, float height) => new(
        (left + Edge) / sheet.Width, (top + Edge) / sheet.Height, (left + width - Edge) / sheet.Width,
        (top + height - Edge) / sheet.Height);
}
