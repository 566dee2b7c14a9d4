namespace Content.Things;

/// <summary>Glass in one plane that shows what is before it.</summary>
static class Mirrors
{
    /// <param name="pixels">Of the one picture that all panes share.</param>
    /// <param name="half">The size of the area that holds them all, from its middle.</param>
    /// <param name="sight">In metres. From farther away nothing is mirrored.</param>
    /// <param name="panes">Outlines, clockwise for whoever stands before them, on -z.</param>
    public static SceneObject Build((int Width, int Height) pixels, Vector2 half, float sight, params ReadOnlySpan<Vector2[]> panes)
    {
        var picture = new RenderTexture(pixels.Width, pixels.Height);
        var glass = new MeshRenderer
        {
            mesh = Panes(panes), castsShadow = false,
            material = new() { Name = "Mirrors", glow = 1, color = Palette.Haze },
        };
        return new SceneObject("Mirrors")
        {
            Components = { glass, new MirrorRow { halfWidth = half.X, halfHeight = half.Y } },
            Children = { new SceneObject("Eye") { Components = { new Camera { target = picture, farClip = 100 } } } },
        }.SeenUntil(sight, glass);
    }

    /// <summary>Their picture coordinates are metres, which <see cref="MirrorRow"/> turns into places on the picture.</summary>
    static Mesh Panes(ReadOnlySpan<Vector2[]> panes)
    {
        var builder = new MeshBuilder();
        foreach (var pane in panes)
        {
            var first = builder.VertexCount;
            foreach (var corner in pane)
                builder.Vertex(new(corner, 0), -Vector3.UnitZ, corner);
            for (var corner = 2; corner < pane.Length; corner++)
                builder.Face(first, first + corner - 1, first + corner);
        }
        return builder.Build("Mirrors");
    }
}
