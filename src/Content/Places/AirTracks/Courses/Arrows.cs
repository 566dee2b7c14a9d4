namespace Content.Places.AirTracks.Courses;

/// <summary>Arrows on the road that point the way.</summary>
static class Arrows
{
    /// <summary>Metres: from one arrow to the next, along one, and from its tip to either side.</summary>
    const float Spacing = 20, Length = 2.5f, Reach = 1.6f;

    static readonly Material paint = new() { Name = "Road arrows", decal = true };

    public static MeshRenderer Paint(List<Slice> slices, Color color)
    {
        var builder = new MeshBuilder { Color = color };
        var next = slices[0].Distance + Length;
        for (var i = 0; i < slices.Count; i++)
        {
            // Between neighbours the road is flat; only in tight bends does an arrow span more than two.
            var ahead = slices.FindIndex(i, slice => slice.Distance >= slices[i].Distance + Length);
            if (slices[i].Distance < next || ahead < 0)
                continue;
            next = slices[i].Distance + Spacing;
            Add(builder, slices[i], slices[ahead]);
        }
        return new() { mesh = builder.Build("Arrows"), material = paint, isStatic = true, castsShadow = false };
    }

    static void Add(MeshBuilder builder, Slice back, Slice front)
    {
        builder.Quad(At(-1, 0), At(-1, 0.5f), At(0, 1), At(0, 0.5f));
        builder.Quad(At(0, 0.5f), At(0, 1), At(1, 0.5f), At(1, 0));

        Vector3 At(float side, float along) =>
            Vector3.Lerp(back.At(side * Reach * 2 / back.Width, 0.02f), front.At(side * Reach * 2 / front.Width, 0.02f), along);
    }
}
