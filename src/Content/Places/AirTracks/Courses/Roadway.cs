using static Content.Things.Placing;

namespace Content.Places.AirTracks.Courses;

/// <summary>The road itself: a bright ribbon with striped rails on both sides, smooth for wheels.</summary>
static class Roadway
{
    /// <summary>Metres.</summary>
    public const float Thickness = 0.55f;
    const float RailHeight = 0.75f, RailFoot = 0.16f, RailWidth = 0.5f, Line = 0.4f, StripeLength = 4;

    /// <summary>Metres up to which rails are solid, so that nobody who is thrown against one rolls over it.</summary>
    public const float GuardHeight = 2.5f;

    /// <summary>Cars slide along rails, and on when they have tipped over. Tyres have a grip of their own.</summary>
    public static readonly PhysicsMaterial Slippery = new() { friction = 0.03f, frictionCombine = MaterialCombine.Lower };

    /// <summary>Degrees of a curled road that one flat strip spans.</summary>
    const float StripCurl = 20;

    public static SceneObject Build(Stretch stretch, List<Slice> slices, Color color) =>
        Scenery(stretch.Name, Model(slices, color, stretch.Road)).With(Arrows.Paint(slices, Palette.Chalk));

    /// <summary>
    /// What wheels and feet touch of a road without a gap. All in one, for cars would catch on every seam, and as far as the outside of
    /// the rails, for they would also catch on its edges when they scrape along a rail.
    /// </summary>
    public static SceneObject Surface(List<Slice> slices)
    {
        var strips = Strips(slices);
        var builder = new MeshBuilder();
        Join(builder, slices, strips, (slice, line) => slice.At(line * 2f / strips - 1, 0, line % strips == 0 ? RailWidth : 0));
        return Touched("Surface", builder, Layers.Default);
    }

    /// <summary>What cars feel of the rails beside it. Wheels don't feel them, and so never drive up on them.</summary>
    public static SceneObject Rails(List<Slice> slices, Spline way)
    {
        var builder = new MeshBuilder();
        Join(builder, slices, 1, static (slice, line) => slice.At(-1, line == 0 ? GuardHeight : -Thickness));
        Join(builder, slices, 1, static (slice, line) => slice.At(1, line == 0 ? -Thickness : GuardHeight));
        return Touched("Rails", builder, Layers.IgnoreRaycast).With(new GuideRail { way = way });
    }

    static SceneObject Touched(string name, MeshBuilder skin, int layer) => new(name)
    {
        Layer = layer, Components = { new MeshCollider { mesh = skin.Build(name), material = Slippery } },
    };

    static Mesh Model(List<Slice> slices, Color color, Color road)
    {
        var builder = new MeshBuilder();
        var strips = Strips(slices);
        var below = Color.Lerp(color, Palette.Slate, 0.35f);
        Cap(slices[0], ahead: false);
        for (var i = 1; i < slices.Count; i++)
        {
            var (near, far) = (slices[i - 1], slices[i]);
            var stripe = (int)(near.Distance / StripeLength) % 2 == 0 ? color : Palette.Chalk;
            Strip(stripe, slice => slice.At(-1, RailHeight, RailWidth), slice => slice.At(-1, RailHeight, RailFoot));
            Strip(stripe, slice => slice.At(-1, RailHeight, RailFoot), slice => slice.At(-1));
            Strip(Palette.Chalk, slice => slice.At(-1), slice => slice.At(-1, 0, -Line));
            for (var strip = 0; strip < strips; strip++)
                Strip(road, slice => Inside(slice, strip), slice => Inside(slice, strip + 1));
            Strip(Palette.Chalk, slice => slice.At(1, 0, -Line), slice => slice.At(1));
            Strip(stripe, slice => slice.At(1), slice => slice.At(1, RailHeight, RailFoot));
            Strip(stripe, slice => slice.At(1, RailHeight, RailFoot), slice => slice.At(1, RailHeight, RailWidth));
            Strip(color, slice => slice.At(1, RailHeight, RailWidth), slice => slice.At(1, -Thickness, RailWidth));
            for (var strip = strips; strip > 0; strip--)
                Strip(below, slice => Underneath(slice, strip), slice => Underneath(slice, strip - 1));
            Strip(color, slice => slice.At(-1, -Thickness, RailWidth), slice => slice.At(-1, RailHeight, RailWidth));

            void Strip(Color paint, Func<Slice, Vector3> left, Func<Slice, Vector3> right)
            {
                builder.Color = paint;
                builder.Quad(left(near), left(far), right(far), right(near));
            }
        }
        Cap(slices[^1], ahead: true);
        return builder.Build("Road").Smoothed(25);

        // The outermost corners make room for the lines, or reach out under the rails.
        Vector3 Inside(Slice slice, int strip) =>
            slice.At(strip * 2f / strips - 1, 0, strip % strips == 0 ? -Line : 0);

        Vector3 Underneath(Slice slice, int strip) =>
            slice.At(strip * 2f / strips - 1, -Thickness, strip % strips == 0 ? RailWidth : 0);

        // Seen where the road ends before a gap.
        void Cap(Slice slice, bool ahead)
        {
            builder.Color = color;
            for (var strip = 0; strip < strips; strip++)
            {
                var (left, right) = (strip * 2f / strips - 1, (strip + 1) * 2f / strips - 1);
                var (a, b, c, d) = (slice.At(left, -Thickness), slice.At(left), slice.At(right), slice.At(right, -Thickness));
                if (ahead)
                    builder.Quad(d, c, b, a);
                else
                    builder.Quad(a, b, c, d);
            }
        }
    }

    /// <summary>Faces share their corners: the simulation takes an edge with a face on one side only for one to run into.</summary>
    static void Join(MeshBuilder builder, List<Slice> slices, int strips, Func<Slice, int, Vector3> place)
    {
        var first = builder.VertexCount;
        foreach (var slice in slices)
            for (var line = 0; line <= strips; line++)
                builder.Vertex(place(slice, line), slice.Up);
        for (var i = 1; i < slices.Count; i++)
            for (var strip = 0; strip < strips; strip++)
            {
                var near = first + (i - 1) * (strips + 1) + strip;
                var far = near + strips + 1;
                builder.Face(near, far, far + 1).Face(near, far + 1, near + 1);
            }
    }

    static int Strips(List<Slice> slices) => Math.Max(1, (int)MathF.Ceiling(slices.Max(slice => slice.Curl) / StripCurl));
}
