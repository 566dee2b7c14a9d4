namespace Engine.Rendering;

/// <summary>
/// A crown, a trunk or a board makes way for the camera as a whole: its corners know how far it reaches. Of larger things, such as all the
/// small parts of a house, each place does so for itself.
/// </summary>
internal static class WholeThings
{
    /// <summary>Metres from the middle to the sides of a leaning trunk, of the largest crown, and of the longest board or beam.</summary>
    const float Trunk = 0.6f, Largest = 4, Longest = 12;

    /// <summary>Steps to a metre, and what stands for no way at all.</summary>
    const float Steps = 10, None = 128;

    static readonly float[] covers = [Color.Stops, Color.Yields, Color.Opens, Color.Vanishes];

    /// <summary>Half the size of something that is drawn on its own, or 0 if it is too large.</summary>
    public static Vector3 Reach(in Bounds bounds) => Reach(bounds, Longest);

    /// <summary>In the world. Crowns are round: however a tree is turned, it is as broad.</summary>
    public static Bounds? Crown(Mesh mesh, in Matrix4x4 pose) => mesh.Whole is { } crown
        ? Bounds.Around(Vector3.Transform(crown.Center, pose), crown.Size * Vector3.TransformNormal(Vector3.UnitY, pose).Length())
        : null;

    /// <summary>Plain colours need no place on a texture: there they carry the way to the thing's middle, and its reach.</summary>
    public static void Mark(Span<MeshVertex> corners, ReadOnlySpan<Color> colors, Bounds? crown)
    {
        foreach (var cover in covers)
        {
            var bounds = Bounds.Empty;
            for (var i = 0; i < corners.Length; i++)
                if (colors[i].A == cover)
                    bounds = bounds.With(corners[i].Position);
            if (cover == Color.Yields && crown is { } whole)
                bounds = whole;
            var reach = Reach(bounds, cover switch { Color.Vanishes => Trunk, Color.Yields => Largest, _ => Longest });
            for (var i = 0; i < corners.Length && reach != Vector3.Zero; i++)
                if (colors[i].A == cover)
                    corners[i].Uv = new(Pack((bounds.Center - corners[i].Position) * Steps + new Vector3(None)), Pack(reach * Steps));
        }
    }

    static Vector3 Reach(in Bounds bounds, float most)
    {
        var reach = bounds.Extents;
        return MathF.Max(reach.X, reach.Z) < most && reach.Y < Longest ? reach : Vector3.Zero;
    }

    /// <summary>Three bytes in a number that is still exact.</summary>
    static float Pack(Vector3 steps) => MathF.Round(steps.X) + MathF.Round(steps.Y) * 256 + MathF.Round(steps.Z) * 65536;
}
