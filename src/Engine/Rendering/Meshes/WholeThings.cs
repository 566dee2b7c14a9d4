namespace Engine.Rendering;

/// <summary>
/// A crown, a trunk or a board makes way for the camera as a whole: its corners know how far it reaches. Of larger things, such as all the
/// small parts of a house, each place does so for itself.
/// </summary>
internal static class WholeThings
{
    /// <summary>Metres from the middle to the sides of a leaning trunk, of the largest crown or board, and of the longest beam.</summary>
    const float Trunk = 0.6f, Largest = 4.3f, Longest = 12;

    /// <summary>Steps to a metre, and what stands for no way at all.</summary>
    const float Steps = 10, None = 128;

    /// <summary>Added to the reach upwards in the corners of a trunk or post, which go with the crown or board above it.</summary>
    const float Carries = 128;

    /// <summary>Half the size of something that is drawn on its own, or 0 if it is too large.</summary>
    public static Vector3 Reach(in Bounds bounds) => Reach(bounds, Longest);

    /// <summary>In the world. Crowns are round: however a tree is turned, it is as broad.</summary>
    public static Bounds? Crown(Mesh mesh, in Matrix4x4 pose) => mesh.Whole is { } crown
        ? Bounds.Around(Vector3.Transform(crown.Center, pose), crown.Size * Vector3.TransformNormal(Vector3.UnitY, pose).Length())
        : null;

    /// <summary>Plain colours need no place on a texture: there they carry the way to the thing's middle, and its reach.</summary>
    public static void Mark(Span<MeshVertex> corners, ReadOnlySpan<Color> colors, Bounds? crown)
    {
        var (above, beam, post) = (crown ?? Find(Color.Yields, corners, colors), Find(Color.Opens, corners, colors),
            Find(Color.Vanishes, corners, colors));
        var (wide, thin) = (Reach(above, Largest), Reach(post, Trunk));
        if (wide != Vector3.Zero && thin != Vector3.Zero)
            (post, thin) = (above, wide + Vector3.UnitY * (Carries / Steps));
        for (var i = 0; i < corners.Length; i++)
        {
            var (bounds, reach) = colors[i].A switch
            {
                Color.Yields => (above, wide),
                Color.Opens => (beam, Reach(beam, Longest)),
                Color.Vanishes => (post, thin),
                _ => default,
            };
            if (reach != Vector3.Zero)
                corners[i].Uv = new(Pack((bounds.Center - corners[i].Position) * Steps + new Vector3(None)), Pack(reach * Steps));
        }
    }

    static Bounds Find(float cover, Span<MeshVertex> corners, ReadOnlySpan<Color> colors)
    {
        var bounds = Bounds.Empty;
        for (var i = 0; i < corners.Length; i++)
            if (colors[i].A == cover)
                bounds = bounds.With(corners[i].Position);
        return bounds;
    }

    static Vector3 Reach(in Bounds bounds, float most)
    {
        var reach = bounds.Extents;
        return !bounds.IsEmpty && MathF.Max(reach.X, reach.Z) < most && reach.Y < Longest ? reach : Vector3.Zero;
    }

    /// <summary>Three bytes in a number that is still exact.</summary>
    static float Pack(Vector3 steps) => MathF.Round(steps.X) + MathF.Round(steps.Y) * 256 + MathF.Round(steps.Z) * 65536;
}
